namespace Pao.Games.Letters;

/// <summary>A jar that fills with the paint of every letter that has been traced.</summary>
public sealed class Progress : Component
{
    const float LvlupStepAnimationTime = 1.5f, StartDelay = 0.2f;

    public required GameObject progressImage;
    public required Clip ProgressSFX;

    /// <summary>Rides on the paint while it rises.</summary>
    public required ParticleSystem Particle;

    public SceneEvent OnAnimationComplete { get; } = new();

    /// <summary>The jar of a drawing.</summary>
    public static Progress Build(SceneBuilder scene, Artwork drawing, GameKit kit)
    {
        GameObject jar = drawing.Piece("jar").Tickles(scene.Sound("jar"), 5);
        ParticleSystem sparks = Sparks.Build(scene, "jar-sparks", kit);
        (sparks.Duration, sparks.StartDelay, sparks.Rate) = (LvlupStepAnimationTime, StartDelay, 26);
        (sparks.Direction, sparks.Area) = ((40, 140), new Vector2(1.2f, 0.1f));
        return jar.Add(new Progress
        {
            progressImage = drawing.Piece("jar-paint"),
            ProgressSFX = scene.Sound("jar"),
            Particle = sparks,
        });
    }

    public void SetProgress(int value, bool animate)
    {
        // Even an empty jar has a drop at its bottom.
        float height = Math.Max(0.02f, (float)value / Alphabet.Letters.Length);
        if (!animate)
        {
            progressImage.LocalScale = new Vector3(1, height, 1);
            return;
        }
        AudioSources.PlayOneShotAt2(ProgressSFX);
        Particle.Position = SurfaceAt(progressImage.LocalScale.Y) + Vector3.Up * 0.2f;
        Particle.GameObject.MoveTo(SurfaceAt(height) + Vector3.Up * 0.1f, LvlupStepAnimationTime, Ease.Linear).Delay(StartDelay);
        Particle.Play();
        GameObject.PunchRotation(5, StartDelay + LvlupStepAnimationTime);
        progressImage.ScaleTo(Axis.Y, height, LvlupStepAnimationTime, Ease.OutBounce).Delay(StartDelay)
            .Then(this, nameof(AnimationComplete));
    }

    Vector3 SurfaceAt(float height) => progressImage.Position + Vector3.Up * progressImage.Need<SpriteRenderer>().Area.Far * height;

    public void AnimationComplete() => OnAnimationComplete.Invoke();
}
