/*
 * Flies endlessly along its waypoints: Fly moves the object itself, while Update only circles its
 * look around it, so the two motions add up.
 */
namespace Pao.Goos;

/// <summary>A glow-worm that flies the way, rests at its end, and flies it again for whoever didn't see it.</summary>
public sealed class FireFlyScript : Component
{
    const float Speed = 4.2f, Flutter = 0.25f;

    public Vector3[] waypoints = [];
    public float pause = 2;
    public GameObject look = null!;
    public Clip? hum;

    protected override void Start() => StartRoutine(Fly());

    protected override void Update()
    {
        (float sin, float cos) = MathF.SinCos((float)(Time.Now * 9 % MathF.Tau));
        look.LocalPosition = new Vector3(cos * Flutter, sin * Flutter, 0);
    }

    IEnumerator<Wait> Fly()
    {
        // Adds up the legs so that the average speed is the same however long the way is: 8.4
        // units take 2 seconds.
        float length = waypoints.Zip(waypoints.Skip(1), Vector3.Distance).Sum();
        while (true)
        {
            Position = waypoints[0];
            look.ScaleTo(LevelPlan.Scale, 0.3f);
            Sound.Play(hum);
            yield return Wait.For(GameObject.MoveAlong(waypoints, length / Speed, Ease.InOutSine));
            yield return Wait.Seconds(pause);
            // Shrinking takes 0.3 seconds and the wait 0.5, so it is tiny before it jumps back to
            // the start.
            look.ScaleTo(0.01f, 0.3f);
            yield return Wait.Seconds(0.5f);
        }
    }
}
