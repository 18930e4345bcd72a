namespace Pao.Racing;

/// <summary>What a lost part does on its own: it hops after the others, sprays, sneezes.</summary>
public sealed class LoosePart : Component
{
    const float Ahead = 0.5f;

    /// <summary>Runs on beside the road.</summary>
    public ParticleSystem? spray;

    /// <summary>Speed of each hop, and seconds from one to the next; 0 lies still.</summary>
    public float hop, pause = 0.7f;

    public Clip? noise;

    public void Begin()
    {
        if (spray != null) spray.Play();
        if (hop > 0) StartRoutine(HopOn());
    }

    IEnumerator<Wait> HopOn()
    {
        Rigidbody2D body = Get<Rigidbody2D>()!;
        while (true)
        {
            yield return Wait.Seconds(pause);
            Sound.Play(noise, 0.5f);
            GameObject.PunchScale(new Vector3(0.2f, -0.3f, 0), pause / 2);
            body.AddImpulse(new Vector2(hop * Ahead, hop) * body.Mass);
        }
    }
}
