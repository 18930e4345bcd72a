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

    protected static Label AddNumber(SceneBuilder scene, GameObject? parent, Vector3 place, float size)
    {
        Label number = scene.Number(parent, place, size);
        (number.Color, number.Outline, number.SortingOrder) = (new Color(0xFF, 0xE0, 0x8F), 8, 3);
        return number;
    }
}
