namespace Pao.Shell;

/// <summary>Shows another picture of its list each time it is told to.</summary>
public sealed class RandomSprite : Component
{
    public required List<Sprite> sprites;

    int lastIndex;

    public void ChangeSprite()
    {
        lastIndex = RandomIndex.Other(sprites.Count, lastIndex);
        Need<IPictured>().Sprite = sprites[lastIndex];
    }
}

/// <summary>Shows another picture of its list each time it appears.</summary>
public sealed class RandomSpriteOnEnable : Component
{
    public required List<Sprite> sprites;

    int lastIndex;

    protected override void OnEnable()
    {
        lastIndex = RandomIndex.Other(sprites.Count, lastIndex);
        Need<IPictured>().Show(sprites[lastIndex]);
    }
}
