/*
 * Two mushrooms that answer a touch with a sound. The black one fires animator triggers and counts
 * as open until ResetMushroom is called, while the white one derives light, particles and clip
 * from isLit.
 */
namespace Pao.Rooms.Garden;

/// <summary>Opens and closes like an umbrella.</summary>
public sealed class MushroomBlackController : Component
{
    bool isOpen;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnTouchStart()
    {
        Animator.Trigger(isOpen ? "Close" : "Open");
        // Set on a closing touch too, since ResetMushroom alone clears it. Touches before then
        // trigger "Close" again.
        isOpen = true;
        Audio.Play();
    }

    /// <summary>Its animation has closed it.</summary>
    public void ResetMushroom() => isOpen = false;

    protected override void Awake() => Animator.KeepsState = true;
}

/// <summary>A lamp with a switch, and with glowing dust while it is on.</summary>
public sealed class MushroomWhiteController : Component
{
    public required ParticleSystem particles;
    public required GameObject mushroomLight;
    public required Clip open, close;

    bool isLit;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnTouchStart()
    {
        isLit = !isLit;
        mushroomLight.IsActive = isLit;
        if (isLit) particles.Play();
        else
        {
            particles.Stop();
            particles.Clear();
        }
        Audio.Clip = isLit ? open : close;
        Audio.Play();
    }

    protected override void OnDisable()
    {
        // A lit mushroom is put out here, so after being enabled again its first touch lights it.
        if (!isLit) return;
        particles.Pause();
        Audio.Stop();
        mushroomLight.IsActive = false;
        isLit = false;
    }
}
