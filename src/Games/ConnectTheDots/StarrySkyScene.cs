namespace Pao.Games.ConnectTheDots;

/// <summary>The whole sky at once: what was drawn lives in it, and the rest still waits as stars.</summary>
public sealed class StarrySkyScene : GameScene
{
    const int Columns = 4;

    const float Size = 0.25f, Apart = 3.65f, Below = 3.2f, Aside = 0.5f, StarSize = 0.8f, LineWidth = 0.12f;

    static readonly Vector3 first = new(-5.9f, 2.8f, 0);

    static readonly Color guess = new(217, 236, 234, 110);

    protected override string Drawing => "sky.svg";

    protected override void SetUp(SceneBuilder scene, Artwork sky, GameKit kit)
    {
        Character friend = Night.Begin(scene, sky);
        foreach (string piece in (string[])["nearer", "farther", "star"]) sky.Piece(piece).IsActive = false;
        GameObject[] places = [.. Constellations.All.Select((what, i) => AddPlace(scene, sky, what, i))];
        kit.Levels<ConnectTheDotsScene>(places);

        var ending = scene.Add(new FullSky
        {
            kit = kit,
            friend = friend,
            thanks = scene.Sound("full-sky"),
            animals = [.. places.SelectMany(place => place.GetAllInChildren<Prop>())],
        });
        kit.OnSeen.Add(ending, e => e.Look());
    }

    static GameObject AddPlace(SceneBuilder scene, Artwork sky, Constellation what, int number)
    {
        GameObject place = scene.Add(what.Name), inside = scene.Add("inside", place);
        int row = number / Columns; // The lower one keeps its last acorn off the friend.
        place.LocalPosition = first + new Vector3(number % Columns * Apart - row * Aside, -row * Below, 0);
        place.Add(new SpriteRenderer { Sprite = sky.Piece("glass").Need<SpriteRenderer>().Sprite });
        inside.LocalScale = new Vector3(Size);
        Vector3[] dots = Array.ConvertAll(what.Dots, dot => Screen.FromDrawing(dot.X, dot.Y));
        inside.LocalPosition = -Size * new Vector3(dots.Min(d => d.X) + dots.Max(d => d.X), dots.Min(d => d.Y) + dots.Max(d => d.Y), 0) / 2;
        if (GameFlow.IsFinished<ConnectTheDotsScene>(number))
        {
            SoundShelf.Fill(scene, inside);
            // A tap is for the whole place: it can be drawn again.
            Night.Draw(scene, what, inside).Need<TouchEvents>().Enabled = false;
            return place;
        }
        inside.Add(new LineRenderer { IsClosed = true, Width = LineWidth, Color = guess }).Points.AddRange(dots);
        foreach (Vector3 dot in dots)
        {
            GameObject star = scene.Add("star", inside);
            star.LocalPosition = dot;
            star.LocalScale = new Vector3(StarSize);
            star.Add(new SpriteRenderer { Sprite = sky.Piece("star").Need<SpriteRenderer>().Sprite });
        }
        return place;
    }
}

/// <summary>When all have been found, they show what they can do, one after the other.</summary>
public sealed class FullSky : Component
{
    const float Apart = 0.7f;

    public required GameKit kit;
    public required Character friend;
    public required Clip thanks;
    public required List<Prop> animals;

    public void Look()
    {
        if (animals.Count < Constellations.All.Length) return;
        kit.Celebrate();
        friend.Cheer();
        StartRoutine(Parade());
    }

    IEnumerator<Wait> Parade()
    {
        yield return Wait.Seconds(1.8f);
        friend.Say(thanks);
        foreach (Prop animal in animals)
        {
            animal.Tap();
            yield return Wait.Seconds(Apart);
        }
    }
}
