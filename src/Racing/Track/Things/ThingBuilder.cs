namespace Pao.Racing;

/// <summary>
/// Makes the templates of what stands beside the road. Each is an empty object on the ground that holds the drawn piece, so that the
/// piece can move as it likes.
/// </summary>
public sealed class ThingBuilder(SceneBuilder scene)
{
    readonly Dictionary<string, Artwork> drawings = [];

    public SceneBuilder Scene => scene;

    /// <summary>All that it has made.</summary>
    public GameObject Shelf { get; } = scene.Add("things");

    /// <param name="drawing">A file of this folder, without its ending.</param>
    public GameObject Make(string drawing, string piece, int order = PaintOrders.Things)
    {
        if (!drawings.TryGetValue(drawing, out Artwork? sheet))
        {
            sheet = drawings[drawing] = scene.Draw($"Track/{drawing}.svg", Shelf, "day", isSeenLater: true);
            sheet.GameObject.IsActive = false;
        }
        GameObject thing = scene.Add(piece, Shelf), drawn = sheet.Piece(piece).Copy(thing);
        thing.IsActive = false;
        drawn.Name = piece;
        drawn.LocalPosition = Vector3.Zero;
        drawn.IsActive = true;
        thing.PutAt(order);
        return thing;
    }

    /// <summary>Another drawn piece on something, at a place of it.</summary>
    public GameObject Hang(GameObject thing, string drawing, string piece, Vector2 at, int order = PaintOrders.Things)
    {
        GameObject part = Make(drawing, piece, order).Children[0];
        part.SetParent(thing, keepWorldPlace: false);
        part.LocalPosition = new Vector3(at, 0);
        return part;
    }

    /// <summary>One that answers taps with its act.</summary>
    public T Make<T>(T touchable, string drawing, string piece, Animation? rest, Animation? act, Animation? after = null)
        where T : TouchableObjectBehaviour
    {
        GameObject thing = Make(drawing, piece);
        thing.Add(touchable, t => t.Learn(rest, act, after));
        thing.Add<TouchArea>();
        thing.OnTap(touchable, t => t.Tap());
        return touchable;
    }

    public Clip Sound(string name) => Clip.Load(scene.File($"Track/sounds/{name}.ogg"));
}
