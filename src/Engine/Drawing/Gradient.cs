namespace Pao.Engine;

/// <summary>
/// Colours that blend into each other, evenly spread: <c>Color[] sky = [dawn, noon, night]; camera.Background = sky.At(0.3f);</c>
/// </summary>
public static class Gradient
{
    /// <param name="share">From 0, the first colour, to 1, the last.</param>
    public static Color At(this Color[] gradient, float share)
    {
        if (gradient.Length == 0) return Color.White;
        float place = Math.Clamp(share, 0, 1) * (gradient.Length - 1);
        int below = (int)place;
        return Color.Lerp(gradient[below], gradient[Math.Min(below + 1, gradient.Length - 1)], place - below);
    }
}
