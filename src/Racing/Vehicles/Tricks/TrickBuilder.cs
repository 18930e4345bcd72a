namespace Pao.Racing;

/// <summary>Teaches a vehicle its tricks.</summary>
sealed class TrickBuilder
{
    /// <summary>Long enough to reach the jar.</summary>
    const float CandyLife = 4;

    readonly GameObject candy;
    readonly CollectibleTricksProperties[] records;

    public TrickBuilder(SceneBuilder scene)
    {
        candy = scene.Add("trick candy");
        candy.IsActive = false;
        candy.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder) = (scene.Sprite("Race/tricks.svg", "lollipop"), PaintOrders.Candy));
        candy.Add<CollectibleItemBehaviour>(c => c.myType = CandyType.TrickCandy);
        candy.Add<SuicidalBehaviour>(s => s.lifeTime = CandyLife);
        records = [.. Enum.GetValues<Trick>().Select(trick => scene.Add(trick.ToString())
            .Add<CollectibleTricksProperties>(r => r.myTrickIndex = (int)trick))];
    }

    public void Teach(GameObject vehicle, GameObject stars)
    {
        var tricks = vehicle.Add<VehicleTricksController>(t => (t.trickEffectPrefab, t.trickCandyPrefab, t.records) =
            (stars, candy, records));
        vehicle.GetInChildren<VehicleJumperBehaviour>(includeInactive: true)!.GameObject.Add<FlightMeasure>(m => m.tricks = tricks);
        if (vehicle.FindAnywhere("tray") is { } tray) AddPinch(tray, vehicle, tricks);
    }

    /// <summary>At the front edge of the high chair's tray.</summary>
    static void AddPinch(GameObject tray, GameObject vehicle, VehicleTricksController tricks)
    {
        var bar = new GameObject("safety bar", vehicle) { Layer = VehicleBuilder.Layer };
        bar.Position = tray.Position + new Vector3(1.1f, 0, 0);
        bar.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger, c.Density) = (0.25f, true, 0));
        bar.Add<SafetyBarEasterEggBehaviour>(b => b.myTricksController = tricks);
    }
}
