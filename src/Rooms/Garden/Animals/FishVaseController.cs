namespace Pao.Rooms.Garden;

/// <summary>A vase whose fish jumps.</summary>
public sealed class FishVaseController : Component
{
    public required GameObject fish;

    Animator FishAnimator => field ??= fish.Need<Animator>();

    public void OnFishTap()
    {
        Log.Info("FishTapRegistered");
        FishAnimator.Trigger("Jump");
    }
}
