namespace Pao.Goos;

/// <summary>A hollow in a picture that a goo fits into. It glows as soon as that one has lain in it.</summary>
public sealed class HollowScript : Component, ISignals
{
    /// <summary>Null is any.</summary>
    public string? goo;

    public required GameObject glow, target;
    public required Clip sound, misfit;

    GameObject? guest;

    public bool IsFilled { get; private set; }

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate)];

    /// <summary>The picture is whole: who fits in here moves to its middle.</summary>
    public void Activate() => guest?.Need<MoveToScript>().MoveTo(Position, near: 0.2f);

    /// <summary>It stays whole.</summary>
    public void Deactivate() { }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsFilled || other.GameObject.Tag != "Goo") return;
        if (goo is not null && other.GameObject.Name != goo)
        {
            Sound.Play(misfit);
            return;
        }
        IsFilled = glow.IsActive = true;
        guest = other.GameObject;
        Sound.Play(sound);
        glow.PunchScale(0.3f, 0.7f);
        target.Send(Messages.Activate);
    }
}
