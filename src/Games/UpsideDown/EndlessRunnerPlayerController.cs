using Microsoft.Xna.Framework.Input;

namespace Pao.Games.UpsideDown;

/// <summary>Falls to the ceiling and back, and stands wherever he has fallen to. His first child is what is seen of him.</summary>
[Requires(typeof(AudioSource))]
public sealed class EndlessRunnerPlayerController : Component
{
    public static EndlessRunnerPlayerController instance = null!;

    const float MusicFades = 4;

    /// <summary>The way out: first to this height, as exactly as this, then so far to the right.</summary>
    const float Height = -0.3f, Exactness = 0.35f, Away = 30, Enough = 10;

    const float RiseTime = 0.7f, LeaveTime = 1.3f;

    /// <summary>The first is his main body.</summary>
    public required Rigidbody2D[] rigidbodies;

    public bool flipped;
    public float xPosFromViewportLeft = 4;
    public required GameObject powerUpGraphics;
    public required Clip[] flipSounds, hitSounds, pickupSounds;

    /// <summary>Opens the last scene.</summary>
    public required SceneFadeInOut fade;

    /// <summary>He has all lamps, and leaves for the last scene.</summary>
    public SceneEvent OnEnding { get; } = new();

    GameObject Graphic => GameObject.Children[0];

    public void FlipGravity()
    {
        TurnGravity();
        AudioSource source = Need<AudioSource>();
        if (source.IsPlaying) return;
        source.Clip = flipSounds[flipped ? 0 : 1];
        source.Play();
    }

    public void FlipGraphics()
    {
        Graphic.LocalScale *= new Vector3(1, -1, 1);
        flipped = !flipped;
    }

    public Clip PickRandomSound(Clip[] arr) => Chance.Pick(arr);

    public IEnumerator<Wait> Ending()
    {
        StartRoutine(AudioFade.FadeOut(Camera.Main!.Need<AudioSource>(), MusicFades));
        foreach (Rigidbody2D part in rigidbodies)
        {
            part.Velocity = Vector2.Zero;
            foreach (Collider2D collider in part.GameObject.GetAllInChildren<Collider2D>()) collider.Enabled = false;
            part.Kind = BodyKind.Kinematic;
        }
        GameObject body = rigidbodies[0].GameObject;
        rigidbodies[0].GravityScale = 0;
        OnEnding.Invoke();

        Vector3 speed = Vector3.Zero;
        while (MathF.Abs(body.Position.Y) > Exactness)
        {
            Glide(body.Position.X, RiseTime);
            yield return Wait.Frame;
        }
        for (float target = body.Position.X + Away; body.Position.X <= target - Enough;)
        {
            Glide(target, LeaveTime);
            yield return Wait.Frame;
        }
        StartRoutine(fade.FadeAndLoadScene(SceneFadeInOut.FadeDirection.In, "JouluRunnerOutro"));
        Log.Info("complete");

        void Glide(float x, float time) =>
            body.Position = Damping.Towards(new Vector3(x, Height, body.Position.Z), body.Position, ref speed, time, Time.Delta);
    }

    protected override void Awake() => instance = this;

    protected override void Start()
    {
        Vector3 edge = Camera.Main!.ScreenToWorld(new Vector2(0, Screen.Height / 2), -Camera.Main.Position.Z);
        Position = new Vector3(edge.X + xPosFromViewportLeft, edge.Y, 0);
    }

    protected override void Update()
    {
        if (Input.IsPressed(Keys.Space)) TurnGravity();
    }

    protected override void FixedUpdate()
    {
        if (Graphic.LocalPosition.Y < 0 == flipped && Graphic.LocalPosition.Y != 0) FlipGraphics();
    }

    void TurnGravity()
    {
        foreach (Rigidbody2D part in rigidbodies)
        {
            part.GravityScale = -part.GravityScale;
            part.WakeUp();
        }
    }
}
