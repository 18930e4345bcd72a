namespace Pao.Goos;

/// <summary>Whoever comes by takes it along, and whatever it fits opens at a touch.</summary>
public sealed class KeyScript : Component, ISignals
{
    const float Above = 1.7f, Late = 0.16f;

    /// <summary>How near it comes to the upper edge of the screen.</summary>
    const float FromEdge = 0.8f;

    public List<KeyLock> targets = [];
    public required Clip pickupSound, unlockSound;

    public GameObject? Carrier { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets.Select(l => l.door));

    public void PlaySound(Clip? clip) => Play(clip, this);

    internal static void Play(Clip? clip, Component key)
    {
        if (clip is null) Log.Error("Can't play audio, source or clip missing.", key);
        else Sound.Play(clip);
    }

    internal void Open(KeyLock opened)
    {
        if (!targets.Remove(opened)) return;
        opened.door.Send(Messages.Activate);
        opened.shackle?.RotateTo(KeyLock.Open, 0.4f, Ease.OutBack);
        PlaySound(unlockSound);
        if (targets.Count > 0) return;
        GameObject.ScaleTo(0, 0.4f, Ease.InBack); // it has done its work
        CallLater(nameof(Melt), 0.4f);
    }

    void Melt() => GameObject.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (Carrier is not null || other.GameObject.Tag != "Goo") return;
        Carrier = other.GameObject;
        PlaySound(pickupSound);
        Carrier.Send(Messages.PlaySound, "Collectable");
        GameObject.PunchScale(0.4f, 0.5f);
    }

    protected override void Update()
    {
        if (Carrier is null) return;
        Vector3 place = Carrier.Position + new Vector3(0, Above, 0);
        place.Y = MathF.Min(place.Y, Camera.Main!.Position.Y + Camera.Main.OrthographicSize - FromEdge);
        Position = Vector3.Lerp(Position, place, Late);
    }
}

/// <summary>A keyhole: opens its door for whoever carries the key.</summary>
public sealed class KeyLock : Component
{
    internal const float Open = -40;

    public required KeyScript key;
    public required GameObject door;

    /// <summary>The bow of a padlock. Null where the door itself is the lock.</summary>
    public GameObject? shackle;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject == key.Carrier) key.Open(this);
    }
}
