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

    public WorldPainter(GraphicsDevice device)
    {
        this.device = device;
        draw = renderer => renderer.Draw(painter);
    }

    /// <summary>Draws into the middle of the target, or of the window: 16:9, with black bars where it has another shape.</summary>
    public void Draw(RenderTarget2D? target)
    {
        painter.DrawCalls = 0;
        device.SetRenderTarget(target);
        device.Clear(Color.Black);
        Rectangle whole = device.Viewport.Bounds;
        Screen.Area = Screen.Fit(whole.Size);
        device.Viewport = new Viewport(Screen.Area);
        foreach (Camera camera in Camera.All) Draw(camera);
        device.SetRenderTarget(null);
        Graphics.DrawCalls = painter.DrawCalls;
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
        device.RasterizerState = PaintStates.Clipped;
        device.Clear(cleared, camera.Background ?? default, 1, 0);

        painter.Begin(device, viewProjection, hasDepth: !camera.IsOrthographic);
        foreach (Seen one in seen) Lifecycle.Guard(draw, one.Renderer, "Drawing");
        painter.End();
    }
}
