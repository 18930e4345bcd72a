namespace Pao.Racing;

/// <summary>The tray of the high chair: whoever falls on the nose is thanked with porridge.</summary>
public sealed class SafetyBarEasterEggBehaviour : Component
{
    const float OpenTime = 2;

    public float pinchSaveDelay = 0.5f;
    public required VehicleTricksController myTricksController;

    bool isTriggered;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (isTriggered || !Ground.Is(other)) return;
        Log.Info("SAFETY BAR: in a pinch - easter egg found!");
        isTriggered = true;
        CallLater(nameof(Thank), pinchSaveDelay);
    }

    /// <summary>The bar feels nothing for a while, so that it can get free.</summary>
    void Thank()
    {
        isTriggered = Need<Collider2D>().Enabled = false;
        myTricksController.PerformEasterEgg();
        CallLater(nameof(Recover), OpenTime);
    }

    void Recover() => Need<Collider2D>().Enabled = true;
}
