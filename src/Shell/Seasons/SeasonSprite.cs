namespace Pao.Shell;

/// <summary>
/// Changes the picture on its object, its colour or both with the season:
/// <c>tree.Add(new SeasonSprite { UseColoring = true, ColoringSprite = crown, AutumnColor = Color.Orange });</c>
/// </summary>
public sealed class SeasonSprite : Component
{
    public bool UseColoring;

    /// <summary>The picture that is coloured when the seasons have none of their own.</summary>
    public Sprite? ColoringSprite;

    public Color WinterColor = Color.White, AutumnColor = Color.White, SummerColor = Color.White, SpringColor = Color.White;

    public bool UseSprites;

    public Sprite? WinterSprite, AutumnSprite, SummerSprite, SpringSprite;

    Sprite? seasonSprite;
    Color seasonColor;

    SpriteRenderer SpriteRenderer => field ??= Need<SpriteRenderer>();

    public void SetSeasonValues(Season season) => (seasonSprite, seasonColor) = season switch
    {
        Season.winter => (WinterSprite, WinterColor),
        Season.autumn => (AutumnSprite, AutumnColor),
        Season.summer => (SummerSprite, SummerColor),
        _ => (SpringSprite, SpringColor),
    };

    public void UpdateGraphic()
    {
        SetSeasonValues(SeasonController.currentSeason);
        if (!UseSprites && !UseColoring) return;
        SpriteRenderer.Sprite = UseSprites ? seasonSprite : ColoringSprite;
        SpriteRenderer.Color = UseColoring ? seasonColor : Color.White;
    }

    protected override void OnEnable() => UpdateGraphic();
}
