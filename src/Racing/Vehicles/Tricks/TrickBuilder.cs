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
            .Add(new CollectibleTricksProperties { myTrickIndex = (int)trick, myIconPrefab = MakeIcon(trick) }))];

        GameObject MakeCandy(string name, string drawing, string piece)
        {
            GameObject made = scene.Add(name);
            made.IsActive = false;
            made.Add(new SpriteRenderer { Sprite = scene.Sprite(drawing, piece), SortingOrder = PaintOrders.Candy });
            made.Add(new CollectibleItemBehaviour { myType = CandyType.TrickCandy });
            made.Add(new SuicidalBehaviour { lifeTime = CandyLife });
            return made;
        }

        GameObject MakeIcon(Trick trick)
        {
            GameObject icon = scene.Add($"{trick} icon");
            icon.IsActive = false;
            icon.Add(new SpriteRenderer { Sprite = scene.Sprite("Race/tricks.svg", $"trick-{(int)trick + 1}") });
            return icon;
        }
    }

    public void Teach(GameObject vehicle, GameObject stars)
    {
        var tricks = vehicle.Add(new VehicleTricksController
        {
            trickEffectPrefab = stars,
            trickCandyPrefab = candy,
            easterEggCandyPrefab = porridge,
            records = records,
        });
        vehicle.GetInChildren<VehicleJumperBehaviour>(includeInactive: true)!.GameObject.Add(new FlightMeasure { myTrickster = tricks });
        if (vehicle.FindAnywhere("tray") is { } tray) AddPinch(tray, vehicle, tricks);
    }

    /// <summary>At the front edge of the high chair's tray.</summary>
    static void AddPinch(GameObject tray, GameObject vehicle, VehicleTricksController tricks)
    {
        var bar = new GameObject("safety bar", vehicle) { Layer = VehicleBuilder.Layer };
        bar.Position = tray.Position + new Vector3(1.1f, 0, 0);
        bar.Add(new CircleCollider2D { Radius = 0.25f, IsTrigger = true, Density = 0 });
        bar.Add(new SafetyBarEasterEggBehaviour { myTricksController = tricks });
    }
}
