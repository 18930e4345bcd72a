namespace Pao.Racing;

public enum CandyType { RedCandy, CharacterCandy, TrickCandy, SpecialCandy, DiamondCandy }

/// <summary>A candy: driven through or tapped, it counts and flies to the jar.</summary>
public sealed class CollectibleItemBehaviour : ScreenPart, IReusable
{
    const float FlightTime = 0.55f, SizeAtEnd = 0.4f;

    public CandyType myType;
    public int myScore = 1;

    /// <summary>A template of what flies up where it was.</summary>
    public GameObject? myCollectEffect;

    public bool doesNotGiveScore;

    public bool isCollected { get; private set; }

    public void CollectThisItem()
    {
        isCollected = true;
        if (Race is not { } race)
        {
            Log.Warning($"COLLECTIBLE: Warning, GameController/CollectibleTarget not found! Unable to collect {GameObject.Name}.");
            return;
        }
        if (!doesNotGiveScore) race.AddCollectible(this);
        race.Need<CandyChime>().Ring();
        ShowEffect(myCollectEffect, Position);
        StartRoutine(Fly(race.jar));
    }

    /// <summary>Nothing else can collect it meanwhile.</summary>
    public void CollectThisItemDelayed(float delay)
    {
        if (isCollected) return;
        isCollected = true;
        CallLater(nameof(CollectThisItem), delay);
    }

    public void Reset()
    {
        isCollected = false;
        CancelCalls();
    }

    /// <summary>A reduced build has none.</summary>
    protected override void OnEnable() => GameObject.IsActive = !GeneralSettings.disableExtras;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (isCollected || !other.IsPlayer()) return;
        Log.Info("COLLECTIBLE: Collected!");
        CollectThisItem();
    }

    IEnumerator<Wait> Fly(CollectibleTargetBehaviour attractionTarget)
    {
        Vector3 size = LocalScale, startDifference = Position - attractionTarget.PlaceInRace;
        for (float left = 1; left > 0; left -= Time.Delta / FlightTime)
        {
            Position = attractionTarget.PlaceInRace + startDifference * left * left;
            LocalScale = size * float.Lerp(SizeAtEnd, 1, left);
            yield return Wait.Frame;
        }
        LocalScale = Vector3.Zero;
    }
}
