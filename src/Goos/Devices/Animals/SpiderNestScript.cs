namespace Pao.Goos;

/// <summary>A spider's hole. A stone that rolls into it shuts it for good.</summary>
public sealed class SpiderNestScript : Component
{
    public required Clip boulderSound;

    /// <summary>It is open.</summary>
    public bool isActive { get; private set; } = true;

    public void PlayBoulderSound() => Sound.Play(boulderSound);

    public void Shut() => isActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Boulder") Shut();
    }
}
