using System.Globalization;

namespace Pao.Racing;

/// <summary>The tricks that count. The order is that of their pictures.</summary>
public enum Trick { FlyHigh, FlyLong, Wheelie, Somersault }

/// <summary>
/// Notices what a vehicle does well, mostly by accident: it flies high or far, rides on one wheel, turns over in the air. Each gives a
/// candy, a picture, and cheers from the seats. A hard bump gives screams.
/// </summary>
public sealed class VehicleTricksController : ScreenPart
{
    const float UpsideDown = 0.9f, CheerDelay = 1, CandyDelay = 1, CandyRises = 1.5f;

    /// <summary>How long each is locked after it happened.</summary>
    public float sommersaultRecoverDelay = 2, collisionRecoverDelay = 2, flyHighRecoverDelay = 4, flyLongRecoverDelay = 4,
        wheelieRecoverDelay = 4;

    public float effectMinimumForce = 7, flyHighMinimum = 1.2f, flyLongMinimum = 4, wheelieTimeMinimum = 0.6f;
    public required GameObject trickEffectPrefab, trickCandyPrefab, easterEggCandyPrefab;

    /// <summary>One record for each <see cref="Trick"/>.</summary>
    public required CollectibleTricksProperties[] records;

    readonly HashSet<Trick> locked = [];
    VehicleJumperBehaviour myJumpController = null!;
    VehicleFlipperBehaviour myFlipController = null!;
    float currentWheelieTime;
    bool hasLandedAfterSomersault = true, hasJustCollided;

    VehicleAirController AirController => field ??= Need<VehicleAirController>();

    /// <param name="elevation">Of the highest point, above the ground.</param>
    public void CheckFlyHighTrick(float elevation)
    {
        if (elevation >= flyHighMinimum) Award(Trick.FlyHigh, flyHighRecoverDelay, "FLYHIGH", elevation / 2);
    }

    /// <param name="distance">From where the vehicle last touched the ground.</param>
    public void CheckFlyLongTrick(float distance)
    {
        if (distance >= flyLongMinimum) Award(Trick.FlyLong, flyLongRecoverDelay, "FLYLONG", distance / 2);
    }

    /// <summary>Porridge everywhere.</summary>
    public void PerformEasterEgg()
    {
        if (Race is not { IsRunning: true }) return;
        Log.Info("--EASTER EGG AWARDED--");
        for (int i = 0; i < 3; i++) Reward(Trick.Somersault);
        ThrowCandy(easterEggCandyPrefab);
    }

    public void RandomCheer() => Need<PassengerReactionsController>().RandomCheer();

    /// <summary>To one decimal; halves go to the even one.</summary>
    internal static float Round(float value) => MathF.Round(value * 10) / 10;

    protected override void Start()
    {
        myJumpController = GameObject.GetInChildren<VehicleJumperBehaviour>()!;
        myFlipController = GameObject.GetInChildren<VehicleFlipperBehaviour>()!;
    }

    protected override void FixedUpdate()
    {
        CheckSomersault();
        hasLandedAfterSomersault |= AirController.IsVehicleOnGround();
        CheckWheelie();
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (hasJustCollided || MathF.Abs(Vector2.Dot(collision.RelativeVelocity, collision.Normal)) <= effectMinimumForce) return;
        hasJustCollided = true;
        CallLater(nameof(RecoverFromCollision), collisionRecoverDelay);
        Need<PassengerReactionsController>().RandomScared();
    }

    void CheckSomersault()
    {
        if (!hasLandedAfterSomersault || myJumpController.isOnGround || AirController.IsVehicleOnGround()) return;
        if (Vector3.Transform(Vector3.UnitY, GameObject.Rotation).Y >= -UpsideDown) return;
        if (Award(Trick.Somersault, sommersaultRecoverDelay, "SOMERSAULT")) hasLandedAfterSomersault = false;
    }

    void CheckWheelie()
    {
        if (AirController.amountGroundedWheels == 1 && !myFlipController.isUpsideDown
            && !Need<BreakableVehicleController>().isVehicleBroken)
        {
            currentWheelieTime += Time.FixedStep;
            return;
        }
        if (currentWheelieTime > wheelieTimeMinimum) Award(Trick.Wheelie, wheelieRecoverDelay, "WHEELIE", currentWheelieTime);
        currentWheelieTime = 0;
    }

    bool Award(Trick trick, float pause, string name, float measure = 0)
    {
        if (Race is not { IsRunning: true } race || !locked.Add(trick)) return false;
        Log.Info($"--{name} AWARDED--");
        StartRoutine(Unlock(trick, pause));
        Reward(trick);
        if (GeneralSettings.disableExtras) return true;
        Announce(race.tricks, trick, Round(measure).ToString(CultureInfo.InvariantCulture));
        ThrowCandy(trickCandyPrefab);
        return true;
    }

    static void Announce(TrickInfoController info, Trick trick, string measure)
    {
        switch (trick)
        {
            case Trick.FlyHigh: info.ShowJumpHeight(measure); break;
            case Trick.FlyLong: info.ShowJumpDistance(measure); break;
            case Trick.Wheelie: info.ShowWheelieDuration(measure + " s"); break;
            case Trick.Somersault: info.ShowSomersault(); break;
        }
    }

    void Reward(Trick trick)
    {
        GeneralSettings.collectedTricks.Add(records[(int)trick]);
        GeneralSettings.playerExperience++;
        if (!IsCallPending(nameof(RandomCheer))) CallLater(nameof(RandomCheer), CheerDelay);
    }

    void ThrowCandy(GameObject? template)
    {
        if (GeneralSettings.disableExtras) return;
        // On the camera: the vehicle would leave them behind.
        GameObject view = Camera.Main!.GameObject;
        ShowEffect(trickEffectPrefab, Position, view);
        if (template == null) return;
        GameObject candy = template.Copy(view, Position + new Vector3(0, CandyRises, 0));
        screen!.TakeIn(candy);
        candy.IsActive = true;
        candy.ScaleFrom(0, 0.5f, Ease.OutBack);
        candy.Need<CollectibleItemBehaviour>().CollectThisItemDelayed(CandyDelay);
    }

    IEnumerator<Wait> Unlock(Trick trick, float pause)
    {
        yield return Wait.Seconds(pause);
        locked.Remove(trick);
    }

    void RecoverFromCollision() => hasJustCollided = false;
}
