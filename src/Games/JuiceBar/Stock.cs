using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

/// <summary>Everything that can be taken, poured and ordered: templates made from one sheet of drawings.</summary>
public sealed class Stock
{
    public static readonly colors[] Fruits = [colors.red, colors.blue, colors.yellow];
    public static readonly shapes[] Glasses = Enum.GetValues<shapes>();
    public static readonly decorations[] Decorations = [decorations.umbarella, decorations.straw, decorations.star];

    static readonly PhysicsMaterial2D soft = new(Friction: 0.5f, Bounce: 0.25f);

    readonly SceneBuilder scene;

    public Stock(SceneBuilder scene)
    {
        this.scene = scene;
        Sheet = scene.Draw("things.svg");
        Sheet.GameObject.IsActive = false;
    }

    public Artwork Sheet { get; }

    public Sprite PictureOf(decorations decoration) => Sheet.Piece(NameOf(decoration)).Need<SpriteRenderer>().Sprite!;

    public GameObject MakeFruit(colors color)
    {
        GameObject fruit = Sheet.Piece($"fruit-{color}");
        Make(fruit, new JuiceFruit { color = color });
        fruit.Need<PolygonCollider2D>().Trace();
        return fruit;
    }

    public GameObject MakeDecoration(decorations decoration)
    {
        GameObject thing = Sheet.Piece(NameOf(decoration));
        Make(thing, new JuiceDecoration { decoration = decoration });
        thing.Need<PolygonCollider2D>().Trace();
        return thing;
    }

    public GameObject MakeGlass(shapes shape)
    {
        GameObject glass = Sheet.Piece($"glass-{shape}");
        RectF area = glass.Need<SpriteRenderer>().Area;
        Make(glass, new JuiceGlass
        {
            shape = shape,
            decorated = scene.Sound("decorated"),
            juiceRenderer = Sheet.Piece($"glass-{shape}-juice").Need<SpriteRenderer>(),
            decorRenderer = AddDecoration(glass),
        });
        glass.Need<Rigidbody2D>().Freeze = Freeze2D.Rotation;
        glass.Need<PolygonCollider2D>().Points =
            [new(area.X, area.Far), new(area.X * 0.75f, area.Y), new(area.Right * 0.75f, area.Y), new(area.Right, area.Far)];
        glass.Name = $"JuiceGlass {shape}";
        return glass;
    }

    public GameObject MakeOrder(shapes shape)
    {
        GameObject order = Sheet.Piece($"order-{shape}");
        order.Add(new Order
        {
            juiceRenderer = Sheet.Piece($"order-{shape}-juice").Need<SpriteRenderer>(),
            decorRenderer = AddDecoration(order),
        });
        return order;
    }

    void Make<T>(GameObject thing, T item) where T : JuiceBarDragable
    {
        item.tap = scene.Sound("hop");
        thing.AddOnTap(item, i => i.Jump());
        thing.Need<PolygonCollider2D>().Material = soft;
    }

    /// <summary>The place at the rim where it will stick.</summary>
    SpriteRenderer AddDecoration(GameObject glass)
    {
        RectF area = glass.Need<SpriteRenderer>().Area;
        GameObject place = scene.Add("decoration", glass);
        place.LocalPosition = new Vector3(area.Right * 0.45f, area.Far - 0.35f, 0);
        place.LocalScale = new Vector3(0.8f);
        return place.Add<SpriteRenderer>();
    }

    static string NameOf(decorations decoration) => decoration == decorations.umbarella ? "umbrella" : decoration.ToString();
}
