namespace Pao.Engine;

/// <summary>Looks along its z axis. Several cameras draw one over the other, the lowest depth first.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> enabled = [];

    /// <summary>The enabled camera tagged "MainCamera", else the first one that shows any objects.</summary>
    public static Camera? Main =>
        enabled.Find(static camera => camera.GameObject.Tag == "MainCamera")
            ?? enabled.Find(static camera => !camera.ShowsScreenCanvases && camera.Layers != 0);

    /// <summary>In drawing order.</summary>
    public static IReadOnlyList<Camera> All => enabled;

    public bool IsOrthographic { get; set; } = true;

    /// <summary>Half the height of the view, in world units.</summary>
    public float OrthographicSize
    {
        get;
        set
        {
            if (!this.Refuses(value, "size")) field = value;
        }
    } = Screen.Height / Screen.UnitsPerWorldUnit / 2;

    /// <summary>Degrees from the lower to the upper edge, for a perspective camera.</summary>
    public float FieldOfView { get; set; } = 60;

    public float Near { get; set; } = 0.3f;

    public float Far { get; set; } = 1000;

    public float Aspect { get; set; } = (float)Screen.Width / Screen.Height;

    /// <summary>Set before it is enabled.</summary>
    public float Depth { get; set; }

    /// <summary>Null leaves what the cameras below have drawn.</summary>
    public Color? Background { get; set; }

    /// <summary>What it draws on instead of the screen. Its <see cref="Aspect"/> should be the texture's.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>How its finished picture is painted where it belongs, for effects over all that it sees. Null is plainly.</summary>
    public Material? Finish { get; set; }

    /// <summary>Which object layers it shows, one bit each.</summary>
    public uint Layers { get; set; } = uint.MaxValue;

    /// <summary>The one camera that sees the canvases of the screen, and nothing else.</summary>
    internal bool ShowsScreenCanvases { get; set; }

    /// <summary>From the world to the camera's space, where z points at the viewer.</summary>
    public Matrix View
    {
        get
        {
            Vector3 ahead = Vector3.Transform(Vector3.UnitZ, GameObject.Rotation),
                up = Vector3.Transform(Vector3.UnitY, GameObject.Rotation);
            return Flip * Matrix.CreateLookAt(Mirror(Position), Mirror(Position + ahead), Mirror(up));
        }
    }

    public Matrix Projection => IsOrthographic
        ? Matrix.CreateOrthographic(OrthographicSize * 2 * Aspect, OrthographicSize * 2, Near, Far)
        : Matrix.CreatePerspectiveFieldOfView(MathHelper.ToRadians(FieldOfView), Aspect, Near, Far);

    /// <summary>The z axis points away from the viewer here, and towards the viewer in the graphics library.</summary>
    static Matrix Flip => Matrix.CreateScale(1, 1, -1);

    /// <summary>Draws what it sees now on a texture, once.</summary>
    public void Render(RenderTexture texture) => Graphics.Painter?.Draw(this, texture);

    /// <summary>
    /// What it sees now, by itself: without what other cameras and the screen's canvases show over it. One pixel for each screen point.
    /// <code>Picture photo = Camera.Main!.Take();</code>
    /// </summary>
    /// <param name="area">Measured from the lower left of the screen; all of it unless given.</param>
    public Picture Take(Rectangle? area = null)
    {
        Rectangle part = area ?? new Rectangle(0, 0, Screen.Width, Screen.Height);
        var sheet = new RenderTexture(part.Width, part.Height);
        Graphics.Painter?.Draw(this, sheet, new Rectangle(-part.X, part.Bottom - Screen.Height, Screen.Width, Screen.Height));
        Picture taken = sheet.Take();
        sheet.Release();
        return taken;
    }

    /// <summary>The world point that a screen point shows at a distance from the camera.</summary>
    public Vector3 ScreenToWorld(Vector2 screen, float distance)
    {
        Vector2 fromMiddle = screen / Screen.Size * 2 - Vector2.One;
        float halfHeight = IsOrthographic ? OrthographicSize : MathF.Tan(MathHelper.ToRadians(FieldOfView) / 2) * distance;
        var local = new Vector3(fromMiddle.X * halfHeight * Aspect, fromMiddle.Y * halfHeight, distance);
        return Position + Vector3.Transform(local, GameObject.Rotation);
    }

    /// <summary>The screen point, with the distance from the camera as z.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        Vector3 local = Vector3.Transform(world - Position, Quaternion.Inverse(GameObject.Rotation));
        float halfHeight = IsOrthographic ? OrthographicSize : MathF.Tan(MathHelper.ToRadians(FieldOfView) / 2) * local.Z;
        Vector2 fromMiddle = new(local.X / (halfHeight * Aspect), local.Y / halfHeight);
        Vector2 screen = (fromMiddle + Vector2.One) / 2 * Screen.Size;
        return new Vector3(screen, local.Z);
    }

    /// <summary>The rectangle on the screen around a box in the world; null where it reaches behind the camera.</summary>
    public RectF? ScreenArea(BoundingBox box) => ScreenBox.Of(this, box);

    /// <summary>How far ahead of the camera a point lies.</summary>
    public float DistanceTo(Vector3 world) => Vector3.Dot(world - Position, Vector3.Transform(Vector3.UnitZ, GameObject.Rotation));

    /// <summary>The line of sight through a screen point.</summary>
    public Ray ScreenRay(Vector2 screen)
    {
        Vector3 near = ScreenToWorld(screen, Near), far = ScreenToWorld(screen, Near + 1);
        return new Ray(near, Vector3.Normalize(far - near));
    }

    protected override void OnEnable()
    {
        int at = enabled.FindIndex(other => other.Depth > Depth);
        enabled.Insert(at < 0 ? enabled.Count : at, this);
    }

    protected override void OnDisable() => enabled.Remove(this);

    static Vector3 Mirror(Vector3 v) => v with { Z = -v.Z };
}
