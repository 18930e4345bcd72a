namespace Pao.Tests;

static class Figures
{
    static readonly string[] features = ["eye", "mouth", "face", "smile", "laugh"];

    /// <summary>
    /// Whoever is brought forward takes along the faces that they don't make yet. One that stays behind the head is missing once they do.
    /// </summary>
    public static void HaveAllTheirFaces()
    {
        IEnumerable<string> left =
            from feature in World.Scenes.FindAll<SpriteRenderer>(includeInactive: true)
            let holder = feature.GameObject.Parent
            where holder is not null && features.Any(feature.Name.Contains)
            let foremost = holder.Children.Max(other => other.Get<SpriteRenderer>()?.SortingOrder)
            where feature.SortingOrder < foremost
            from part in FigureOf(holder).GetAllInChildren<SpriteRenderer>(includeInactive: true)
                .TakeWhile(part => part.GameObject.Parent != holder)
            where part.SortingOrder > feature.SortingOrder && part.SortingOrder <= foremost
            select $"{feature} lies behind {part.Name}, unlike what is beside it";
        Assert.Empty(left);
    }

    /// <summary>The outermost group of its drawing, or of the things of its scene, that it belongs to.</summary>
    static GameObject FigureOf(GameObject piece) =>
        piece.Parent is { Parent: not null } around && around.Get<Artwork>() is null ? FigureOf(around) : piece;
}
