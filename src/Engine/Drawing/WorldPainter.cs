using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>Draws what the cameras see, one camera over the other.</summary>
sealed class WorldPainter
{
    readonly record struct Seen(SortKey Key, Renderer Renderer) : IComparable<Seen>
    {
        public int CompareTo(Seen other)
        {
            int result = Key.CompareTo(other.Key);
            return result != 0 ? result : Renderer.InstanceId.CompareTo(other.Renderer.InstanceId);
        }
    }

    readonly GraphicsDevice device;
    readonly Painter painter = new();
    readonly Action<Renderer> draw;
    readonly List<Seen> seen = [];
    readonly BoundingFrustum view = new(Matrix.Identity);
    RenderTarget2D? output;
    RenderTexture? unfinished, coarse;

    public WorldPainter(GraphicsDevice device)
    {
        this.device = device;
        draw = renderer => renderer.Draw(painter);
    }

    /// <summary>Draws into the middle of the output, or of the window: 16:9, with black bars where it has another shape.</summary>
    public void Draw(RenderTarget2D? output)
    {
        this.output = output;
        painter.DrawCalls = 0;
        foreach (Camera camera in Camera.All)
            if (camera.Target is { } texture)
                Draw(camera, texture);

        device.SetRenderTarget(output);
        device.Clear(Color.Black);
        Rectangle whole = device.Viewport.Bounds;
        Screen.Area = Screen.Fit(whole.Size);
        device.Viewport = new Viewport(Screen.Area);
        if (Graphics.QualityLevel == Graphics.BestQuality) DrawAll(output);
        else DrawCoarsely();
        if (Screen.Area != whole) PaintBars(whole);
        device.SetRenderTarget(null);
        Graphics.DrawCalls = painter.DrawCalls;
        Graphics.PicturesDrawn++;
    }

    /// <param name="place">Where the whole picture lies on the texture, which may show a part of it: in pixels from the upper left.</param>
    public void Draw(Camera camera, RenderTexture texture, Rectangle? place = null)
    {
        device.SetRenderTarget(texture.Target(device));
        if (place is { } whole) device.Viewport = new Viewport(whole);
        Draw(camera, texture.Target(device));
        device.SetRenderTarget(null);
    }

    /// <summary>The picture as it was drawn last.</summary>
    public Picture Take()
    {
        Rectangle area = Screen.Area;
        var pixels = new byte[area.Width * area.Height * 4];
        if (output is not null) output.GetData(0, area, pixels, 0, pixels.Length);
        else device.GetBackBufferData(area, pixels, 0, pixels.Length);
        return new Picture(area.Width, area.Height, () => pixels);
    }

    /// <summary>Clearing knows no borders, so the bars get their black in the end.</summary>
    void PaintBars(Rectangle whole)
    {
        Rectangle area = Screen.Area;
        device.Viewport = new Viewport(whole);
        painter.Begin(device, Matrix.CreateOrthographicOffCenter(0, whole.Width, whole.Height, 0, -1, 1), hasDepth: false);
        Bar(0, 0, area.X, whole.Height);
        Bar(area.Right, 0, whole.Width - area.Right, whole.Height);
        Bar(0, 0, whole.Width, area.Y);
        Bar(0, area.Bottom, whole.Width, whole.Height - area.Bottom);
        painter.End();

        void Bar(float x, float y, float width, float height) =>
            painter.Quad(null, new RectF(x, y, width, height), RectF.Whole, Matrix.Identity, Color.Black);
    }

    void DrawAll(RenderTarget2D? target)
    {
        foreach (Camera camera in Camera.All)
            if (camera.Target is null)
                Draw(camera, target);
    }

    /// <summary>Draws small first, and then stretches it over the whole picture.</summary>
    void DrawCoarsely()
    {
        Viewport place = device.Viewport;
        Resize(ref coarse, Math.Max(1, place.Width / 2), Math.Max(1, place.Height / 2));
        device.SetRenderTarget(coarse!.Target(device));
        device.Clear(Color.Black);
        DrawAll(coarse.Target(device));
        device.SetRenderTarget(output);
        device.Clear(Color.Black);
        device.Viewport = place;
        Stretch(coarse, material: null);
    }

    static void Resize(ref RenderTexture? sheet, int width, int height)
    {
        if (sheet?.Width == width && sheet.Height == height) return;
        sheet?.Release();
        sheet = new RenderTexture(width, height);
    }

    void Stretch(RenderTexture sheet, Material? material)
    {
        painter.Begin(device, Matrix.CreateOrthographicOffCenter(0, 1, 0, 1, -1, 1), hasDepth: false);
        painter.Quad(sheet, RectF.Whole, RectF.Whole, Matrix.Identity, Color.White, material);
        painter.End();
    }

    void Draw(Camera camera, RenderTarget2D? target)
    {
        if (camera.Finish is null) Draw(camera);
        else DrawFinished(camera, camera.Finish, target);
    }

    /// <summary>Draws aside first, and then the whole picture through the material.</summary>
    void DrawFinished(Camera camera, Material finish, RenderTarget2D? target)
    {
        Viewport place = device.Viewport;
        Resize(ref unfinished, place.Width, place.Height);
        device.SetRenderTarget(unfinished!.Target(device));
        device.Clear(Color.Transparent);
        Draw(camera);

        device.SetRenderTarget(target);
        device.Viewport = place;
        Stretch(unfinished, finish);
    }

    void Draw(Camera camera)
    {
        Matrix viewProjection = camera.View * camera.Projection;
        view.Matrix = viewProjection;
        seen.Clear();
        foreach (Renderer renderer in Renderer.All)
            if (renderer.IsShownBy(camera) && view.Intersects(renderer.Bounds))
                seen.Add(new(renderer.SortKey(camera), renderer));
        CollectionsMarshal.AsSpan(seen).Sort();

        ClearOptions cleared = ClearOptions.DepthBuffer | ClearOptions.Stencil;
        if (camera.Background is not null) cleared |= ClearOptions.Target;
        device.Clear(cleared, camera.Background ?? default, 1, 0);

        painter.Begin(device, viewProjection, hasDepth: !camera.IsOrthographic);
        foreach (Seen one in seen) Lifecycle.Guard(draw, one.Renderer, "Drawing");
        painter.End();
    }
}
