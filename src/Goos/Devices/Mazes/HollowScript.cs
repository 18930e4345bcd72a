namespace Pao.Goos;

/// <summary>A hollow in a picture that a goo fits into. It glows as soon as that one has lain in it.</summary>
public sealed class HollowScript : Component, ISignals
{
    /// <summary>Null is any.</summary>
    public string? goo;

    public required GameObject glow, target;
    public required Clip sound, misfit;

    public bool IsFilled { get; private set; }

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate)];

    public bool Fits(GameObject who) => goo is null || who.Name == goo;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsFilled || other.GameObject.Tag != "Goo") return;
        if (!Fits(other.GameObject))
        {
            Sound.Play(misfit);
            return;
        }
        IsFilled = glow.IsActive = true;
        Sound.Play(sound);
        glow.PunchScale(0.3f, 0.7f);
        target.Send(Messages.Activate);
    }
}
