namespace Pao.Racing;

/// <summary>Teaches a vehicle its tricks.</summary>
sealed class TrickBuilder
{
    /// <summary>Long enough to reach the jar.</summary>
    const float CandyLife = 4;

    readonly GameObject candy, porridge;
    readonly CollectibleTricksProperties[] records;

    public TrickBuilder(SceneBuilder scene)
    {
        candy = MakeCandy("trick candy", "Race/tricks.svg", "lollipop");
        porridge = MakeCandy("porridge", "Vehicles/high-chair.svg", "firm-bowl");
        records = [.. Enum.GetValues<Trick>().Select(trick => scene.Add(trick.ToString())
            .Add<CollectibleTricksProperties>(r => (r.myTrickIndex, r.myIconPrefab) = ((int)trick, MakeIcon(trick))))];

        GameObject MakeCandy(string name, string drawing, string piece)
        {
            GameObject made = scene.Add(name);
            made.IsActive = false;
            made.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder) = (scene.Sprite(drawing, piece), PaintOrders.Candy));
            made.Add<CollectibleItemBehaviour>(c => c.myType = CandyType.TrickCandy);
            made.Add<SuicidalBehaviour>(s => s.lifeTime = CandyLife);
            return made;
        }

        GameObject MakeIcon(Trick trick)
        {
            GameObject icon = scene.Add($"{trick} icon");
            icon.IsActive = false;
            icon.Add<SpriteRenderer>(r => r.Sprite = scene.Sprite("Race/tricks.svg", $"trick-{(int)trick + 1}"));
            return icon;
        }
    }

    public void Teach(GameObject vehicle, GameObject stars)
    {
        var tricks = vehicle.Add<VehicleTricksController>(t =>
        {
            t.trickEffectPrefab = stars;
            t.trickCandyPrefab = candy;
            t.easterEggCandyPrefab = porridge;
            t.records = records;
        });
        vehicle.GetInChildren<VehicleJumperBehaviour>(includeInactive: true)!.GameObject.Add<FlightMeasure>(m => m.myTrickster = tricks);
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
