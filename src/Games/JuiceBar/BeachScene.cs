namespace Pao.Games.JuiceBar;

/// <summary>A beach where the sun is a slice of orange.</summary>
public abstract class BeachScene : GameScene
{
    static readonly Animation rock = new Animation("rock").Rotate("", (0, -3), (1.6f, 3, Ease.InOutSine), (3.2f, -3, Ease.InOutSine))
        .Loop();

    static readonly Animation sail = new Animation("sail").Sound(0, "horn").Rotate("", (0, 0), (0.3f, 14), (0.8f, -10), (1.2f, 0));

    static readonly Animation dip = new Animation("dip").Sound(0, "drops")
        .Rotate("", (0, 0), (1, 36, Ease.InOutBack)).Squash("", 0, 0.08f);

    protected sealed override string Drawing => "beach.svg";

    protected sealed override void SetUp(SceneBuilder scene, Artwork beach, GameKit kit)
    {
        beach.Prop("boat", rock, sail);
        beach.Prop("sun", null, dip);
        Furnish(scene, kit);
    }

    protected abstract void Furnish(SceneBuilder scene, GameKit kit);

    /// <summary>A number that stands in the world.</summary>
    protected static GameObject AddNumber(SceneBuilder scene, GameObject? parent, Vector3 place, float size)
    {
        GameObject number = scene.Add("number", parent);
        number.Add<Canvas>(c => (c.OverrideSorting, c.SortingOrder, c.TakesTouches) = (true, 3, false));
        number.GetOrAdd<RectTransform>().Size = new Vector2(400, 200);
        // Labels count in design units, drawings in world units.
        number.LocalScale = new Vector3(1f / Screen.UnitsPerWorldUnit);
        number.LocalPosition = place;
        number.Add<Label>(l => (l.FontSize, l.Color, l.Outline, l.IsTouchTarget) = (size, new Color(0xFF, 0xE0, 0x8F), 8, false));
        return number;
    }
}
