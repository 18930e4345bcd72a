namespace Pao.Games.Counting;

/// <summary>Boxes and what goes into them, as both sorting games use them.</summary>
static class SortingParts
{
    /// <summary>What can be carried lies before the boxes' fronts, and those before what is in the boxes.</summary>
    const int Fronts = 5, Goods = 10;

    /// <param name="kind">Drawn as "kind-box", with a "kind-sign" for the number and a "kind-front".</param>
    /// <param name="height">How much of it and of the air above takes things in.</param>
    public static GameObject Crate(this SceneBuilder scene, Artwork drawing, string kind, Character host, float height, int numbers)
    {
        GameObject box = drawing.Piece($"{kind}-box");
        drawing.Piece($"{kind}-front").Need<SpriteRenderer>().SortingOrder = Fronts;
        SpriteRenderer sign = drawing.Piece($"{kind}-sign").GetOrAdd<SpriteRenderer>();
        sign.SortingOrder = Fronts;
        box.Add<Animator>(Counting.Crate.Teach);
        box.Add(new BoxCollider2D { Size = new Vector2(3.9f, height), Offset = new Vector2(0, 0.6f), IsTrigger = true });
        box.AddOnTap(new Crate
        {
            sign = sign,
            host = host,
            knock = scene.Sound("knock"),
            numbers = [.. Enumerable.Range(1, numbers).Select(n => scene.Sprite("goods.svg", $"number-{n}"))],
            words = [.. Enumerable.Range(1, numbers).Select(n => scene.Sound($"{host.GameObject.Name}-{n}"))],
        }, c => c.Hop());
        return box;
    }

    /// <summary>Something to copy: a piece of a drawing, which keeps its name.</summary>
    public static GameObject Item<T>(this SceneBuilder scene, GameObject parent, string file, string piece) where T : SortingItem, new()
    {
        GameObject template = scene.Add(piece, parent);
        template.IsActive = false;
        template.Add(new SpriteRenderer { Sprite = scene.Sprite(file, piece), SortingOrder = Goods });
        template.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        template.Add(new CircleCollider2D { Radius = 0.9f });
        template.Add<T>();
        return template.Tickles(scene.Sound("giggle"));
    }
}
