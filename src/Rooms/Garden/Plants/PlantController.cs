namespace Pao.Rooms.Garden;

/// <summary>A plant with an act of its own, once it has grown.</summary>
public sealed class PlantController : Component
{
    public required FlowerPot_canvas flowerPot;

    Animator? anim;
    AudioSource? audio;
    bool isAnimating;

    public void OnPlantTouchStart()
    {
        if (flowerPot.isAnimating || isAnimating) return;
        isAnimating = true;
        if (anim == null) return;
        anim.Trigger("Animate");
        if (audio != null) audio.Play();
    }

    /// <summary>Its animation has ended.</summary>
    public void ResetPlant() => isAnimating = false;

    protected override void Start()
    {
        anim = Get<Animator>();
        audio = Get<AudioSource>();
    }

    protected override void OnDisable() => isAnimating = false;
}
