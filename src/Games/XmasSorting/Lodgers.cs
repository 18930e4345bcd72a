namespace Pao.Games.XmasSorting;

/// <summary>A hen who broods baubles, a pig who lives on gingerbread, and a shorn sheep among the woollens.</summary>
static class Lodgers
{
    public const string Glad = "CorrectItem";

    /// <summary>What is carried lies before the boxes' fronts, and those before what is in the boxes.</summary>
    const int Fronts = 5;

    /// <param name="who">The piece of the animal, which is also the name of its noise.</param>
    /// <param name="kind">What its box is for.</param>
    public static GameObject MoveIn(SceneBuilder scene, Artwork drawing, string who, string kind)
    {
        GameObject box = drawing.Piece($"{kind}-box");
        drawing.Piece($"{kind}-front").Need<SpriteRenderer>().SortingOrder = Fronts;
        drawing.Prop(box.Name, new Animation("breathe").Scale(who, Axis.Y, (0, 1), (1.3f, 1.04f), (2.6f, 1)).Loop(), PopUp(who));
        Animator animator = box.Need<Animator>();
        AddAct(animator, Glad, Enjoy(who));
        AddAct(animator, "IncorrectItem", Refuse(who));
        box.Add(new BoxCollider2D { Size = new Vector2(3.9f, 4.2f), Offset = new Vector2(0, -0.2f), IsTrigger = true });
        box.Add<Lodger>();
        return box;
    }

    /// <param name="x">Of the drawing, like y.</param>
    public static void Wears(this GameObject box, string who, GameObject thingsOf, Artwork drawing, float x, float y, float angle)
    {
        var place = new GameObject($"wears things of {thingsOf.Name}", drawing.Piece(who));
        place.Position = drawing.Place(x, y);
        place.LocalAngle = angle;
        box.Need<Lodger>().wardrobe.Add((thingsOf, place));
    }

    static void AddAct(Animator animator, string name, Animation act)
    {
        animator.FromAnyTo(name).When(name).Fade(0.05f);
        animator.State(name, act).To(Prop.Rest).Fade(0.2f);
    }

    static Animation PopUp(string who) => new Animation("pop up").Sound(0, who)
        .Move(who, Axis.Y, (0, 0), (0.2f, 0.6f, Ease.OutBack), (0.7f, 0.6f), (0.9f, 0)).Squash("", 0.9f, 0.06f);

    static Animation Enjoy(string who) => new Animation("enjoy").Sound(0.15f, who)
        .Move(who, Axis.Y, (0, 0), (0.15f, -0.3f), (0.35f, 0.5f, Ease.OutBack), (0.5f, 0), (0.7f, 0.4f), (0.9f, 0)).Squash("", 0, 0.08f);

    static Animation Refuse(string who) => new Animation("refuse").Sound(0.25f, $"{who}-refuses")
        .Move(who, Axis.Y, (0, 0), (0.2f, 0.9f, Ease.OutBack), (1.7f, 0.9f), (2, 0))
        .Rotate(who, (0.4f, 0), (0.55f, 13), (0.75f, -13), (0.95f, 13), (1.15f, -13), (1.35f, 8), (1.55f, -16), (1.75f, 0))
        .Rotate("", (0, 0), (0.08f, -3), (0.2f, 3), (0.32f, -2), (0.44f, 0));
}
