namespace Pao.Games.FindTheDifference;

/// <summary>Hangs a picture twice, prepares its jokes, and lets all the rest answer touches.</summary>
sealed class PairOfPictures
{
    public const string Touch = "touch";

    /// <summary>How far the middles of the pictures are from that of the screen.</summary>
    const float Aside = 4.7f, Down = -0.88f;

    /// <summary>How much larger than the joke the ring around it is.</summary>
    const float Wide = 1.25f;

    readonly SceneBuilder scene;
    readonly Picture picture;
    readonly Artwork left, right;

    public PairOfPictures(SceneBuilder scene, Picture picture)
    {
        (this.scene, this.picture) = (scene, picture);
        (left, right) = (Hang(-Aside), Hang(Aside));
    }

    /// <summary>Places for the controller to deal.</summary>
    /// <param name="ring">Goes around what was found.</param>
    public List<GameObject> PrepareJokes(Sprite ring, int ringOrder) =>
        [.. picture.Jokes.Select(joke => PrepareJoke(joke.Key, joke.Value, ring, ringOrder))];

    /// <summary>A touch of a thing moves it in both pictures, so that a child can compare. The wall swings the whole picture.</summary>
    public void LetTheRestAnswer()
    {
        foreach (GameObject thing in left.GameObject.Children.ToArray())
        {
            if (picture.Jokes.ContainsKey(thing.Name) || thing.Name == "host") continue;
            bool isWall = thing.Name == "background";
            GameObject[] both = isWall ? [left.GameObject, right.GameObject] : [thing, right.Piece(thing.Name)];
            string sound = isWall ? "swing" : Picture.Voices.GetValueOrDefault(thing.Name, "knock");
            foreach (GameObject one in (GameObject[])[thing, right.Piece(thing.Name)]) Answers(one, both, sound, isWall ? 0.6f : 4);
        }
    }

    /// <summary>The one in the left picture. The other does all the same, or a child would take it for a joke.</summary>
    public Character AddHost()
    {
        Character host = scene.Friend(picture.Host, left.Piece("host")), other = scene.Character(picture.Host, right.Piece("host"));
        host.GameObject.LocalScale = new Vector3(picture.HostSize, picture.HostSize, 1);
        other.GameObject.Add(new Twin { original = host.GameObject });
        other.GameObject.OnTap(host.Need<Friend>(), f => f.Answer());
        return host;
    }

    Artwork Hang(float x)
    {
        Artwork copy = scene.Draw(picture.Drawing);
        copy.GameObject.LocalPosition = new Vector3(x, Down, 0);
        return copy;
    }

    GameObject PrepareJoke(string name, string sound, Sprite ring, int ringOrder)
    {
        GameObject place = right.Piece(name), copy = left.Piece(name), joke = place.Children[0];
        GameObject? plain = PlainOf(right, name), plainInOther = PlainOf(left, name);
        var error = place.Add(new FindTheDifferenceError { plain = plain, plainInOther = plainInOther, copy = copy });

        RectF area = AreaIn(place, joke);
        if (plain is not null) area = Around(area, AreaIn(place, plain));
        GameObject[] things = plainInOther is null ? [joke, copy.Children[0]] : [joke, copy.Children[0], plainInOther];
        foreach (float aside in (float[])[0, -2 * Aside])
        {
            // In front of whatever else can be touched there.
            var spot = new Vector3(area.Center.X + aside, area.Center.Y, -0.1f);
            var touch = new GameObject(Touch, place) { LocalPosition = spot };
            touch.Add(new TouchArea { Area = new RectF(-area.Width / 2, -area.Height / 2, area.Width, area.Height) });
            Answers(touch, things, sound, 14);

            var circle = new GameObject("Hint", place) { LocalPosition = spot, IsActive = false };
            circle.Add(new SpriteRenderer { Sprite = ring, Size = area.Size * Wide, SortingOrder = ringOrder });
            error.HintCircles.Add(circle);
        }
        return place;
    }

    void Answers(GameObject touched, GameObject[] things, string sound, float turn)
    {
        Answer answer = touched.Add(new Answer { things = things, sound = scene.Sound(sound), turn = turn });
        touched.OnPress(answer, a => a.Give());
    }

    static GameObject? PlainOf(Artwork side, string joke) => side.Has($"{joke}-plain") ? side.Piece($"{joke}-plain") : null;

    static RectF Around(RectF one, RectF other) => RectF.Between(Vector2.Min(one.Min, other.Min), Vector2.Max(one.Max, other.Max));

    static RectF AreaIn(GameObject place, GameObject piece)
    {
        RectF area = piece.Need<SpriteRenderer>().Area;
        Vector3 corner = place.ToLocal(piece.ToWorld(new Vector3(area.X, area.Y, 0)));
        return new RectF(corner.X, corner.Y, area.Width, area.Height);
    }
}
