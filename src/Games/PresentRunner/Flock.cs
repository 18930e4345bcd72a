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
        return pools.Add<PresentManager>(m =>
        {
            m.Player = player;
            m.Canvas = hud.Canvas;
            m.PresentCounter = hud.Counter;
            m.ScoreLerper = hud.Popup;
            (m.DespawnRange, m.SpawnTimerMax) = (DespawnBehind, BetweenFlocks);
            m.BluePresentPools = AddPools("green", Present.PresentColor.Green);
            m.RedPresentPools = AddPools("red", Present.PresentColor.Red);
            m.YellowPresentPools = AddPools("yellow", Present.PresentColor.Yellow);
        });

        List<PresentPool> AddPools(string color, Present.PresentColor kind) => [.. Enumerable.Range(1, Shapes).Select(shape =>
            scene.Add($"{color} {shape}", pools).Add<PresentPool>(p => (p._objectPrefab, p._objectAmount, p._shouldGrow) =
                (AddTemplate(scene, presents.Piece($"{color}-{shape}"), presents, templates, kind), OfEach, true)))];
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
        visible.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (Reach, true));
        visible.Add<PresentCollectible>(c => (c._lerpCurve, c._lerpTime, c._scoreAmont) = (Ease.InQuad, ToLid, 1));
        whole.Add<ParticleSystem>(p =>
        {
            p.Sprite = presents.Piece("spark").Need<SpriteRenderer>().Sprite;
            p.Rate = 0;
            p.Burst = 9;
            p.Duration = 0.3f;
            p.Loops = false;
            p.PlaysByItself = false;
            p.SortingOrder = Village.Front;
            p.Lifetime = (0.3f, 0.6f);
            p.Speed = (2, 5);
            p.Direction = (0, 360);
            p.Drag = 3;
            p.Size = (0.2f, 0.45f);
            p.SizeOverLife = [1, 0.8f, 0];
        });
        Present present = whole.Add<Present>(p => p.Color = color);
        whole.Need<AudioSource>().Clip = scene.Sound("catch");
        return present;
    }
}
