namespace Pao.Goos;

/// <summary>A hollow in a picture that a goo fits into. It glows as soon as that one has lain in it.</summary>
public sealed class HollowScript : Component, ISignals
{
    /// <summary>Null is any.</summary>
    public string? goo;

    public required GameObject glow, target;
    public required Clip sound, misfit;

    /// <summary>Who has filled it, and who lies in it now.</summary>
    GameObject? guest, present;

    public bool IsFilled { get; private set; }

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate)];

    /// <summary>The picture is whole: who lies in here moves to its middle, or who had only left it for outside comes back.</summary>
    public void Activate()
    {
        if (present == null && World.Scenes.FindAll<HollowScript>().Any(other => other.present == guest)) return;
        (present ?? guest)?.Need<MoveToScript>().MoveTo(Position, near: 0.2f);
    }

    /// <summary>It stays whole.</summary>
    public void Deactivate() { }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        bool fits = goo is null || other.GameObject.Name == goo;
        if (fits) present = other.GameObject;
        if (IsFilled) return;
        if (!fits)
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

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject == present) present = null;
    }
}
