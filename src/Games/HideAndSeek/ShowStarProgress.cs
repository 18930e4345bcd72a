namespace Pao.Games.HideAndSeek;

/// <summary>Paper stars in a row. One lights up for each who was found.</summary>
public sealed class ShowStarProgress : Component
{
    public static ShowStarProgress? instance;

    static readonly Color lit = new(255, 221, 77);

    public required List<GameObject> stars;

    public void ResetStar()
    {
        foreach (GameObject star in stars) star.Need<SpriteRenderer>().Color = Color.White;
    }

    /// <param name="starNumber">The first is 1.</param>
    public void ShowStar(int starNumber)
    {
        GameObject star = stars[starNumber - 1];
        star.Need<SpriteRenderer>().Color = lit;
        star.ShakeRotation(25, 1.2f);
    }

    protected override void Awake()
    {
        if (instance == null) instance = this;
    }
}
