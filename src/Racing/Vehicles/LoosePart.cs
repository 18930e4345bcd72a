namespace Pao.Racing;

/// <summary>What a lost part does on its own: it hops after the others, sprays, sneezes.</summary>
public sealed class LoosePart : Component
{
    const float Ahead = 0.5f, Reach = 0.35f, StrokeTime = 0.45f;

    const int Strokes = 3;

    /// <summary>Runs on beside the road.</summary>
    public ParticleSystem? spray;

    /// <summary>Speed of each hop, and seconds from one to the next; 0 lies still.</summary>
    public float hop, pause = 0.7f;

    public Clip? noise;

    /// <summary>A slice of bread is buttered before it hops on.</summary>
    public GameObject? butter, knife;

    public Clip? spreading;

    public void Begin()
    {
        if (spray != null) spray.Play();
        if (hop > 0) StartRoutine(HopOn());
    }

    IEnumerator<Wait> HopOn()
    {
        if (butter is not null) yield return Wait.For(Spread());
        Rigidbody2D body = Need<Rigidbody2D>();
        while (true)
        {
            yield return Wait.Seconds(pause);
            if (Spawners.IsInView(Position)) Sound.Play(noise, 0.5f); // It may be far away by now.
            GameObject.PunchScale(new Vector3(0.2f, -0.3f, 0), pause / 2);
            body.AddImpulse(new Vector2(hop * Ahead, hop) * body.Mass);
        }
    }

    IEnumerator<Wait> Spread()
    {
        butter!.IsActive = knife!.IsActive = true;
        for (int stroke = 1; stroke <= Strokes; stroke++)
        {
            Sound.Play(spreading);
            float side = stroke % 2 == 0 ? -Reach : Reach;
            butter.ScaleTo(new Vector3((float)stroke / Strokes, 1, 1), StrokeTime);
            yield return Wait.For(knife.MoveTo(Axis.X, side, StrokeTime, space: Space.Local));
        }
        knife.IsActive = false;
    }
}
