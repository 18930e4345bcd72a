namespace Pao.Games.Letters;

/// <summary>A jar that fills with the paint of every letter that has been traced.</summary>
public sealed class Progress : Component
{
    const float LvlupStepAnimationTime = 1.5f, StartDelay = 0.2f;

    public GameObject paint = null!;
    public AudioSource sound = null!;

    public SceneEvent OnAnimationComplete { get; } = new();

    /// <summary>The jar of a drawing.</summary>
    public static Progress Build(SceneBuilder scene, Artwork drawing) => drawing.Piece("jar").Add<Progress>(jar =>
    {
        jar.paint = drawing.Piece("jar-paint");
        jar.sound = jar.GameObject.AddSound(scene.Sound("jar"));
    });

    public void SetProgress(int value, bool animate)
    {
        // Even an empty jar has a drop at its bottom.
        float height = Math.Max(0.02f, (float)value / Alphabet.Letters.Length);
        if (!animate)
        {
            paint.LocalScale = new Vector3(1, height, 1);
            return;
        }
        sound.PlayDelayed(StartDelay);
        GameObject.PunchRotation(5, StartDelay + LvlupStepAnimationTime);
        paint.ScaleTo(Axis.Y, height, LvlupStepAnimationTime, Ease.OutBounce).Delay(StartDelay).Then(this, nameof(AnimationComplete));
    }

    public void AnimationComplete() => OnAnimationComplete.Invoke();
}
