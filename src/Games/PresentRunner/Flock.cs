namespace Pao.Games.PresentRunner;

/// <summary>The presents: three colours, and three shapes of each.</summary>
static class Flock
{
    const float DespawnBehind = 12, BetweenFlocks = 1.5f, Reach = 0.7f, ToLid = 0.28f;

    const int Shapes = 3, OfEach = 2, Order = 15;

    public static PresentManager Build(SceneBuilder scene, Artwork presents, GameObject world, GameObject player, Hud hud)
    {
        GameObject templates = scene.Add("present templates", world);
        templates.IsActive = false;
        GameObject pools = scene.Add("presents", world);
        return pools.Add(new PresentManager
        {
            Player = player,
            Canvas = hud.Canvas,
            PresentCounter = hud.Counter,
            ScoreLerper = hud.Popup,
            DespawnRange = DespawnBehind,
            SpawnTimerMax = BetweenFlocks,
            BluePresentPools = AddPools("green", Present.PresentColor.Green),
            RedPresentPools = AddPools("red", Present.PresentColor.Red),
            YellowPresentPools = AddPools("yellow", Present.PresentColor.Yellow),
        });

        List<PresentPool> AddPools(string color, Present.PresentColor kind) => [.. Enumerable.Range(1, Shapes).Select(shape =>
            scene.Add($"{color} {shape}", pools).Add(new PresentPool
            {
                _objectPrefab = AddTemplate(scene, presents.Piece($"{color}-{shape}"), presents, templates, kind),
                _objectAmount = OfEach,
                _shouldGrow = true,
            }))];
    }

    /// <summary>Flaps its bow, as everything that flies here does.</summary>
    public static void Flap(GameObject picture)
    {
        string name = picture.Name;
        picture.Add<AnimationPlayer>(p => p.Add(new Animation("flap")
            .Rotate(name + "-left", (0, -26), (0.11f, 30), (0.22f, -26)).Rotate(name + "-right", (0, 26), (0.11f, -30), (0.22f, 26))
            .Move("", Axis.Y, (0, 0), (0.55f, 0.14f), (1.1f, 0)).Rotate("", (0, -4), (0.55f, 4), (1.1f, -4)).Loop()));
    }

    static Present AddTemplate(SceneBuilder scene, GameObject picture, Artwork presents, GameObject templates, Present.PresentColor color)
    {
        GameObject whole = scene.Add("present", templates), visible = scene.Add("visible", whole);
        picture.BringOut(Order).SetParent(visible);
        picture.LocalPosition = Vector3.Zero;
        Flap(picture);
        visible.Add(new CircleCollider2D { Radius = Reach, IsTrigger = true });
        visible.Add(new PresentCollectible { _lerpCurve = Ease.InQuad, _lerpTime = ToLid, _scoreAmont = 1 });
        whole.Add(new ParticleSystem
        {
            Sprite = presents.Piece("spark").Need<SpriteRenderer>().Sprite,
            SingleBurst = 9,
            Duration = 0.3f,
            PlaysByItself = false,
            SortingOrder = Village.Front,
            Lifetime = (0.3f, 0.6f),
            Speed = (2, 5),
            Direction = (0, 360),
            Drag = 3,
            Size = (0.2f, 0.45f),
            SizeOverLife = [1, 0.8f, 0],
        });
        Present present = whole.Add(new Present { Color = color });
        AudioSource chime = whole.Need<AudioSource>();
        (chime.Clip, chime.RingsOut) = (scene.Sound("catch"), true);
        return present;
    }
}
