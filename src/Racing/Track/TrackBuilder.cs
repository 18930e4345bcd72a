namespace Pao.Racing;

/// <summary>Puts the country of one track into the screen of its race.</summary>
public static class TrackBuilder
{
    /// <summary>Where vehicles start; the road begins at 0 and the garage lies behind them.</summary>
    public const float StartX = -6;

    const float YardStart = -24, GarageX = -17.5f;

    static readonly Animation flutter = new Animation("flutter").Scale("start-flag", Axis.X, (0, 1), (0.5f, 0.9f), (1, 1))
        .Rotate("start-flag", (0, -3), (0.5f, 4), (1, -3)).Loop();

    /// <param name="screen">Stands at the world's middle.</param>
    /// <returns>Where the templates are of all that stands on the road.</returns>
    public static GameObject Build(SceneBuilder scene, GameObject screen, Land land)
    {
        string drawing = $"Track/{land.Name}.svg";
        var things = new ThingBuilder(scene);
        var common = new CommonThings(things);
        screen.Add(new CandyChime { notes = [.. Enumerable.Range(1, 8).Select(i => things.Sound($"candy-{i}"))] });
        FarLayer.AddSky(screen, scene.Pattern(drawing, "sky", isSeenLater: true));
        FarLayer.Add(screen, scene.Pattern(drawing, "far", isSeenLater: true), top: 2.4f, nearness: 0.1f, PaintOrders.Sky + 1);
        FarLayer.Add(screen, scene.Pattern(drawing, "near", isSeenLater: true), top: 1, nearness: 0.3f, PaintOrders.Sky + 2);

        var settings = new Settings
        {
            Rules = land.Ground(),
            PrefabRules = TrackThings.Rules(things, common, land),
            RaceFinishPrefab = common.Goal,
            Front = { Height = 12, Picture = scene.Pattern(drawing, "road", isSeenLater: true), SortingOrder = PaintOrders.Road },
            Detail = { Height = 1, Raised = 0.25f, Picture = scene.Pattern(drawing, "hem", isSeenLater: true),
                SortingOrder = PaintOrders.Road + 1 },
        };
        if (settings.Rules.Exists(rule => rule.IsTunnel))
        {
            Tunnel.Line(settings, scene, drawing);
            (settings.TunnelEntryPrefab, settings.TunnelExitPrefab) = (Tunnel.MakeEntrance(things), Tunnel.MakeExit(things));
        }
        AddMusic(scene, screen, land);
        screen.Add(new TunnelLightingController { glow = scene.Sprite("Track/common.svg", "glow") });
        Vector2[] yard = [new(YardStart, 6), new(YardStart, 0), new(0, 0)];
        GameObject road = scene.Add("track", screen);
        SoundShelf.Fill(scene, road, "Track/sounds");
        road.Add(new TerrainDisplayer { settings = settings });
        scene.Add("MeshPiece", screen).Add(new EdgeCollider2D { Points = yard, Material = settings.FrontColliderMaterial });
        Lay(settings.Front);
        Lay(settings.Detail);
        TouchableObjectBehaviour garage = Stand("garage", GarageX, PaintOrders.Backdrop);
        AudioSource mouth = garage.Need<AudioSource>();
        (garage.useShake, mouth.Volume) = (true, 0.6f);
        mouth.Clip = garage.tapAudio = things.Sound("burp");
        garage.GameObject.Add(new AudioDelayedPlay { delaySeconds = 4, randomizeDelay = true });
        Stand("start", 0.6f, PaintOrders.Things, flutter).useSwing = true;
        return things.Shelf;

        TouchableObjectBehaviour Stand(string piece, float x, int order, Animation? rest = null)
        {
            var thing = things.Make(new TouchableObjectBehaviour(), "yard", piece, rest, null);
            thing.GameObject.PutAt(order).SetParent(screen, keepWorldPlace: false);
            (thing.LocalPosition, thing.GameObject.IsActive) = (new Vector3(x, 0, 0), true);
            return thing;
        }

        void Lay(TrackPlane plane) => scene.Add("yard", screen).Add(new MeshRenderer
        {
            Mesh = MeshPiece.CreateMesh(yard[1..], [-Vector2.UnitY, -Vector2.UnitY], plane),
            Texture = plane.Picture!.Texture,
            SortingOrder = plane.SortingOrder,
        });
    }

    static void AddMusic(SceneBuilder scene, GameObject screen, Land land)
    {
        Clip night = Music("music-box");
        Air.Add(scene, screen, land, night);
        AudioSource? music = screen.Get<AudioSource>();
        if (music is not null) (music.Clip, music.Loop, music.PlayOnAwake, music.Volume) = (Music("band"), true, true, 0.5f);
        AudioSource tunnel = scene.Add("tunnel music", screen)
            .Add(new AudioSource
            {
                Clip = Music("tunnel"),
                Loop = true,
                PlayOnAwake = true,
                Volume = 0,
            });
        screen.Add(new TunnelAudioController { musicAudioSource = music, tunnelMusicSource = tunnel });

        Clip Music(string name) => Clip.Load(scene.File($"Track/music/{name}.ogg"));
    }
}
