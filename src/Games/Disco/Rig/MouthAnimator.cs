namespace Pao.Games.Disco;

/// <summary>
/// A mouth of a sheet's pictures: a row for each expression, a column for each frame of its talk. It talks while its object sounds.
/// </summary>
[Requires(typeof(Animator))]
public sealed class MouthAnimator : AudioMeasureCS
{
    /// <summary>From which pitch and from which level on it is speech.</summary>
    const float High = 1.3f, Loud = -50;

    public int MouthExpression = 1, OldExpression = 1;

    /// <summary>The frame, which an animation moves.</summary>
    public float MouthAnimation = 1;

    public required GameObject Mouth;
    public int divX = 5, divY = 5;
    public float smoothVelocity = 1, smoothSpeed = 3;

    Sheet lips = null!;

    public float SmoothNormalizedAudio { get; private set; }

    /// <param name="mouthExpression">0 is the one before.</param>
    public void AnimatedMouthExpressionEvent(int mouthExpression) =>
        MouthExpression = mouthExpression == 0 ? OldExpression : mouthExpression;

    protected override void Awake() => lips = new Sheet(Mouth);

    protected override void Update()
    {
        base.Update();
        SmoothNormalizedAudio = Damping.Towards(PitchValue, 0, ref smoothVelocity, smoothSpeed, Time.Delta) - 1;
        Need<Animator>().Set("Speaking", SmoothNormalizedAudio > High || DbValue >= Loud);
        int frame = Math.Clamp((int)(MouthAnimation + 0.5f), 1, divX);
        lips.Turn(new Vector2((frame - 1f) / divX, (1f - MouthExpression) / divY));
    }
}
