namespace Pao.Games.AdventCalendar;

/// <summary>A part of the bear that tells when something that belongs there is over it.</summary>
public abstract class CollisionZone : Component
{
    public ControllerClothesDragging controller = null!;
    public Clip? audioItem;
    public AudioSource audioSource = null!;

    public void PlayItemAudio() => audioSource.PlayOneShot(audioItem);

    protected override void OnTriggerEnter2D(Collider2D other) => Tell(other, isOn: true);

    protected override void OnTriggerStay2D(Collider2D other) => Tell(other, isOn: true);

    protected override void OnTriggerExit2D(Collider2D other) => Tell(other, isOn: false);

    void Tell(Collider2D other, bool isOn)
    {
        if (controller.CollisionChecker(other.GameObject, GameObject)) controller.IsItemOn(other.GameObject, isOn);
    }
}

public sealed class CollisionClothes : CollisionZone;

public sealed class CollisionHats : CollisionZone;

public sealed class CollisionShoes : CollisionZone;

public sealed class CollisionAccessories : CollisionZone;
