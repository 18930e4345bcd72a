using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>
/// Textures given back wait for the next of their size: where the graphics card is a program, new memory for them stops a frame.
/// </summary>
static class CardMemory
{
    const long MostWaiting = 16_000_000;

    static readonly List<Texture2D> waiting = [];

    public static Texture2D Take(GraphicsDevice device, int width, int height)
    {
        int found = waiting.FindIndex(texture => texture.GraphicsDevice == device && (texture.Width, texture.Height) == (width, height));
        if (found < 0) return new Texture2D(device, width, height);
        Texture2D taken = waiting[found];
        waiting.RemoveAt(found);
        return taken;
    }

    public static void GiveBack(Texture2D texture)
    {
        waiting.Add(texture);
        while (waiting.Sum(one => one.Width * one.Height * 4L) > MostWaiting)
        {
            waiting[0].Dispose();
            waiting.RemoveAt(0);
        }
    }
}
