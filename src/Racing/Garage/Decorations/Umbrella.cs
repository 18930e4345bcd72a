namespace Pao.Racing;

/// <summary>A tap opens it, the next one turns it inside out.</summary>
public sealed class Umbrella : Component
{
    public required GameObject[] shades;
    public required Clip snap;

    int shown;

    public void Change()
    {
        Sound.Play(snap);
        shown = (shown + 1) % shades.Length;
        foreach ((int i, GameObject shade) in shades.Index()) shade.IsActive = i == shown;
        shades[shown].LocalScale = Vector3.One;
        shades[shown].ScaleFrom(0.4f, 0.35f, Ease.OutBack);
    }
}
