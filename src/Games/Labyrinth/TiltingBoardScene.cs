namespace Pao.Games.Labyrinth;

/// <summary>For developers: a board with snow on it, that the arrow keys tilt under a ball, <c>--scene TiltingBoard</c>.</summary>
public sealed class TiltingBoardScene : Scene
{
    const float Side = 8, Rim = 0.4f, Radius = 0.4f;

    static readonly Color wood = new(190, 128, 80), oak = new(224, 170, 114), ball = new(222, 91, 71), ink = new(58, 42, 68);

    public override string Path => "Assets/Developer/TiltingBoard.scena";

    protected override void Build(SceneBuilder scene)
    {
        GameObject eye = scene.Add("camera");
        (eye.Tag, eye.LocalPosition, eye.LocalRotation) = ("MainCamera", new Vector3(0, 12, -9), Angles.Euler(54, 0, 0));
        eye.Add(new Camera { IsOrthographic = false, FieldOfView = 45, Background = new Color(247, 231, 201) });

        GameObject board = scene.Add("board"), rolling = scene.Add("ball");
        eye.Add(new LookAtAndTrackObject { _gameObjectToTrack = rolling, _mustSeeObject = board });
        AddSky(scene);
        board.Add(new Rigidbody3D { IsKinematic = true });
        Plank(new Vector3(0, -Rim / 2, 0), new Vector3(Side, Rim, Side), oak);
        // The map of its tracks is seen in the corner.
        GameObject snow = scene.Add("snow", board);
        snow.LocalPosition = new Vector3(0, 0.02f, 0);
        snow.Add(new MeshRenderer { Mesh = Mesh.Ground(Side, Side, Side), Material = new Material(SnowShaders.Snow) });
        snow.Add(new DrawWithMouse { target = rolling });
        snow.Add<SnowNoise>();
        foreach (int side in (int[])[-1, 1])
        {
            Plank(new Vector3(side * Side / 2, Rim / 2, 0), new Vector3(Rim, Rim * 2, Side + Rim), wood);
            Plank(new Vector3(0, Rim / 2, side * Side / 2), new Vector3(Side + Rim, Rim * 2, Rim), wood);
        }

        rolling.LocalPosition = new Vector3(0, Radius * 2, 0);
        rolling.Add(new MeshRenderer
        {
            Mesh = Mesh.Sphere(Radius),
            Color = ball,
            IsLit = true,
            Material = new Material { IsSolid = true },
        });
        rolling.Add(new SphereCollider3D { Radius = Radius });
        Rigidbody3D body = rolling.Add(new Rigidbody3D { IsSmooth = true });

        GameObject screen = scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen).GameObject;
        Label text = scene.Add("text", screen).Add(new Label { FontSize = 40, Color = ink });
        text.Rect.Pin(0.5f, 1, new Vector2(0, -60)).SizeDelta = new Vector2(900, 80);
        Button again = DeveloperButton.Add(screen, "Again", new Vector2(180, 90));
        again.GameObject.Rect!.Pin(1, 1, new Vector2(-60));
        again.GameObject.Add<RetryButton>();
        board.Add(new RollingBallController { ballRb = body, debug = text });

        static void AddSky(SceneBuilder scene)
        {
            GameObject sky = scene.Add("sky");
            (sky.LocalPosition, sky.LocalRotation) = (new Vector3(0, -6, 0), Angles.Euler(90, 0, 0));
            sky.LocalScale = new Vector3(60, 70, 1);
            sky.Add(new GradientTex { gradient = [new(250, 208, 192), new(220, 203, 224), new(166, 211, 220)] });
            sky.Need<SpriteRenderer>().SortingOrder = -10;
        }

        void Plank(Vector3 place, Vector3 size, Color color)
        {
            GameObject plank = scene.Add("plank", board);
            plank.LocalPosition = place;
            plank.Add(new MeshRenderer
            {
                Mesh = Mesh.Box(size),
                Color = color,
                IsLit = true,
                Material = new Material { IsSolid = true },
            });
            plank.Add(new BoxCollider3D { Size = size });
        }
    }
}
