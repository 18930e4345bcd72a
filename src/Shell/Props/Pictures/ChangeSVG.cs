namespace Pao.Shell;

/// <summary>Shows the pictures of a list by number or in turn.</summary>
public sealed class ChangeSVG : Component
{
    public required List<Sprite> sprites;

    int _index;

    public void SwitchSVGSprite(int index)
    {
        Need<IPictured>().Sprite = sprites[index];
        _index = index;
    }

    public void SwitchToNext() => SwitchSVGSprite((_index + 1) % sprites.Count);
}
