/*
 * Drives a glove that punches in an endless loop: wait, shake as a warning, fly out, hold, wind
 * back. Box keeps the length and hands it to Stretch, which places the hand and scales the spring
 * to match; Push hits whatever the glove overlaps during the flight out. The objects and the glove
 * must be set before Start.
 */
namespace Pao.Goos;

/// <summary>A boxing glove on a spring. It winds up, which is when to pass; whoever waits in front of it gets a free ride.</summary>
public sealed class PunchScript : Component
{
    const float Warning = 0.7f, Hold = 0.25f, Swing = 1.5f;

    /// <summary>How long its spring is drawn.</summary>
    const float DrawnLength = 250 / LevelPlan.Unit;

    /// <summary>
    /// The solid layers with the wall's bit cleared, so the glove doesn't try to punch walls.
    /// </summary>
    static readonly uint light = GooLayers.Solid & ~(1u << GooLayers.Wall);

    public GameObject Hand = null!, spring = null!, calm = null!, punching = null!;
    public Collider2D glove = null!;
    public Clip? boing;

    /// <summary>How far the glove flies.</summary>
    public float reach;

    /// <summary>Seconds between two punches.</summary>
    public float offsetTime = 2.6f;

    public float punchSpeed = 18, rewindSpeed = 5;

    readonly List<Collider2D> hit = [];

    protected override void Start()
    {
        Stretch(Hand.LocalPosition.Y);
        StartRoutine(Box());
    }

    IEnumerator<Wait> Box()
    {
        float rest = Hand.LocalPosition.Y, at = rest;
        while (true)
        {
            // The pause counts from the glove being back at rest and includes the warning: 2.6 is
            // 1.9 of quiet and 0.7 of shaking. So offsetTime should not be below Warning.
            yield return Wait.Seconds(offsetTime - Warning);
            Hand.ShakePosition(new Vector3(0.12f, 0.06f, 0), Warning);
            yield return Wait.Seconds(Warning);
            Look(true);
            Sound.Play(boing);
            for (; at < reach; at += punchSpeed * Time.FixedStep)
            {
                Stretch(at);
                Push();
                yield return Wait.FixedStep;
            }
            yield return Wait.Seconds(Hold);
            Look(false);
            for (; at > rest; at -= rewindSpeed * Time.FixedStep)
            {
                Stretch(at);
                yield return Wait.FixedStep;
            }
            // The last step back rarely lands on rest, so it is set exactly and no error builds up
            // from punch to punch.
            Stretch(at = rest);
        }
    }

    void Look(bool isPunching) => (punching.IsActive, calm.IsActive) = (isPunching, !isPunching);

    void Stretch(float length)
    {
        // Zero for X also clears away what the shaking left.
        Hand.LocalPosition = new Vector3(0, length, 0);
        spring.LocalScale = new Vector3(1, length / DrawnLength, 1);
    }

    void Push()
    {
        glove.OverlapAll(hit, light);
        Vector2 way = Vector2.Normalize((Hand.Position - Position).ToVector2());
        foreach (Collider2D goo in hit)
        {
            goo.GameObject.Send(Messages.LoseTouch, required: false);
            // Set, not added, so being hit in several steps doesn't pile up. 18 * 1.5 = 27 is
            // faster than the glove, so the goo flies ahead of it.
            if (goo.Body is { } body) body.Velocity = way * punchSpeed * Swing;
        }
    }
}
