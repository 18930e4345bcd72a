namespace Pao.Shell.Games;

/// <summary>
/// Colours all that a camera sees like glass before it, and lets lights shine through: a night, a tunnel, a level in the dark.
/// What is drawn above <see cref="PaintOrder"/> is out of its reach, and so is all that other cameras show. It ends with its scene.
/// <code>
/// var dark = Darkness.Build(scene, View, new Color(40, 50, 90));
/// dark.Light(goo, scene.Sprite("goos.svg", "glow"), size: 9, Color.White);
/// dark.Air = dusk.At(share);                                        // at any time
/// </code>
/// </summary>
public sealed class Darkness : Component
{
    public const int PaintOrder = 1000;

    /// <summary>The object layer of lights, which no other object may have that can be seen.</summary>
    const int Lights = 31;

    static readonly Material additive = new(BlendMode.Additive), multiply = new(BlendMode.Multiply);

    Camera view = null!, eye = null!;
    GameObject front = null!;
    RenderTexture glass = null!;

    /// <summary>The light where no lamp shines; white is full day.</summary>
    public Color Air { get => eye.Background!.Value; set => eye.Background = value; }

    public static Darkness Build(SceneBuilder scene, Camera view, Color air)
    {
        var glass = new RenderTexture(Screen.Width / 4, Screen.Height / 4);
        GameObject front = scene.Add("Darkness", view.GameObject);
        front.LocalPosition = new Vector3(0, 0, 1);
        front.Add(new SpriteRenderer
        {
            Sprite = new Sprite { Texture = glass, Size = new Vector2(view.Aspect * 2, 2) },
            Material = multiply,
            SortingOrder = PaintOrder,
        });
        view.Layers &= ~(1u << Lights);
        var eye = scene.Add("lights", view.GameObject).Add(new Camera { Target = glass, Layers = 1u << Lights, Background = air });
        return eye.GameObject.Add(new Darkness { view = view, eye = eye, front = front, glass = glass });
    }

    /// <param name="glow">White in the middle, nothing at its edge.</param>
    public GameObject Light(GameObject on, Sprite glow, float size, Color color)
    {
        var light = new GameObject("Light", on) { Layer = Lights, LocalScale = new Vector3(size / glow.Size.X) };
        light.Add(new SpriteRenderer { Sprite = glow, Material = additive, Color = color });
        light.Add(new TouchArea { Area = default(RectF) }); // a lamp is touched where it hangs, not where it shines
        return light;
    }

    /// <summary>It goes up like a blind, and is gone.</summary>
    public void RollUp(float seconds)
    {
        front.MoveBy(new Vector3(0, 2 * view.OrthographicSize, 0), seconds, Ease.InOutSine);
        CallLater(nameof(End), seconds);
    }

    void End() => Air = Color.White;

    /// <summary>The view may come nearer at any time. Full day costs nothing.</summary>
    protected override void LateUpdate()
    {
        front.IsActive = eye.Enabled = Air != Color.White;
        eye.OrthographicSize = view.OrthographicSize;
        front.LocalScale = new Vector3(view.OrthographicSize);
    }

    protected override void OnDestroy() => glass.Release();
}
