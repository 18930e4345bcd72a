namespace Pao.Rooms.Garden;

/// <summary>Opens and closes like an umbrella.</summary>
public sealed class MushroomBlackController : Component
{
    Animator animator = null!;
    AudioSource audioSource = null!;
    bool isOpen;

    public void OnTouchStart()
    {
        animator.Trigger(isOpen ? "Close" : "Open");
        isOpen = true;
        audioSource.Play();
    }

    /// <summary>Its animation has closed it.</summary>
    public void ResetMushroom() => isOpen = false;

    protected override void Awake()
    {
        animator = Need<Animator>();
        animator.KeepsState = true;
        audioSource = Need<AudioSource>();
    }
}

/// <summary>A lamp with a switch, and with glowing dust while it is on.</summary>
public sealed class MushroomWhiteController : Component
{
    public required ParticleSystem particles;
    public required GameObject mushroomLight;
    public Clip? open, close;

    AudioSource audioSource = null!;
    bool isLit;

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
        audioSource.Clip = isLit ? open : close;
        audioSource.Play();
    }

    protected override void Awake() => audioSource = Need<AudioSource>();

    protected override void OnDisable()
    {
        if (!isLit) return;
        particles.Pause();
        audioSource.Stop();
        mushroomLight.IsActive = false;
        isLit = false;
    }
}
