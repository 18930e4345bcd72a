namespace Pao.Rooms.Garden;

/// <summary>A vase whose fish jumps.</summary>
public sealed class FishVaseController : Component
{
    public required GameObject fish;

    Animator fishAnimator = null!;

    public void OnFishTap()
    {
        Log.Info("FishTapRegistered");
        fishAnimator.Trigger("Jump");
    }

    protected override void Start() => fishAnimator = fish.Need<Animator>();
}
