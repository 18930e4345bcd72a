namespace Pao.Games.Letters;

/// <summary>A cake that comes with one more layer each time, and seven friends eat it at a touch.</summary>
public sealed class Cake : Component
{
    public const int Layers = 5;

    /// <summary>In front of the dusk that lies over the page.</summary>
    const int Behind = 40, OnTable = 41, InFront = 42;

    const float Below = -9, Bite = 0.45f;

    /// <summary>Where the guests stand, in the drawing. Who is small gets the best place.</summary>
    static readonly (string Name, float X, float Y)[] places =
        [("dovre", 420, 900), ("silke", 1500, 900), ("eldur", 180, 960), ("tirra", 1740, 960), ("nuli", 610, 860), ("rassel", 1310, 860),
            ("pytt", 800, 1040)];

    static readonly Color ink = new(91, 60, 92);

    public required GameObject plate, table, ScoreCount;
    public required GameObject[] layers;
    public required Character[] guests;
    public required AudioSource munching;

    Routine? welcoming;
    bool isEaten;

    /// <summary>The last crumb is gone.</summary>
    public SceneEvent OnEaten { get; } = new();

    public bool IsCakeRewardPlaying => table.IsActive;

    public static Cake Build(SceneBuilder scene)
    {
        Artwork drawing = scene.Draw("cake.svg");
        drawing.GameObject.PutAt(OnTable);
        Cake cake = scene.Add(new Cake
        {
            table = drawing.GameObject,
            plate = drawing.Piece("plate"),
            ScoreCount = scene.Add("ScoreCount", drawing.Piece("flag")),
            layers = [.. Enumerable.Range(1, Layers).Select(i => drawing.Piece($"layer-{i}"))],
            guests = [.. places.Select(place => AddGuest(scene, place.Name, place.X, place.Y))],
            munching = scene.Add("munching").AddSound(scene.Sound("munch")),
        });
        cake.plate.OnTap(cake, c => c.Eat());
        cake.table.IsActive = false;
        return cake;
    }

    public void ShowCakeReward(int count, int traced, int all)
    {
        if (IsCakeRewardPlaying) return;
        table.IsActive = true;
        isEaten = false;
        foreach (GameObject old in ScoreCount.Children.ToArray()) old.Destroy();
        Letter.Write($"{traced}/{all}", ScoreCount, 0.42f, ink, order: InFront);
        for (int i = 0; i < Layers; i++)
        {
            layers[i].IsActive = i < count;
            layers[i].LocalScale = Vector3.One;
            layers[i].ScaleFrom(0, 0.5f, Ease.OutBack).Delay(0.2f + 0.3f * i);
        }
        welcoming = StartRoutine(Welcome());
    }

    /// <summary>As soon as all are there.</summary>
    public void Eat()
    {
        plate.ShakeRotation(3, 0.4f);
        if (isEaten) return;
        isEaten = true;
        StartRoutine(Munch());
    }

    static Character AddGuest(SceneBuilder scene, string name, float x, float y)
    {
        Character guest = scene.Character(name);
        guest.GameObject.PutAt(name == "pytt" ? InFront : Behind);
        guest.LocalPosition = Screen.FromDrawing(x, y);
        guest.Face(right: x < Screen.Width / 2);
        guest.GameObject.IsActive = false;
        return guest;
    }

    IEnumerator<Wait> Welcome()
    {
        foreach (Character guest in guests)
        {
            guest.GameObject.IsActive = true;
            guest.MoveFrom(Axis.Y, Below, 0.5f, Ease.OutBack);
            yield return Wait.Seconds(0.1f);
            guest.Show(Feeling.Joy);
        }
    }

    IEnumerator<Wait> Munch()
    {
        yield return Wait.For(welcoming!);
        munching.Play();
        foreach (GameObject layer in layers.Reverse().Where(layer => layer.IsActive))
        {
            foreach (Character guest in guests)
                if (Chance.OneIn(2)) guest.Jump();
                else guest.Clap();
            layer.ScaleTo(0, Bite, Ease.InBack);
            yield return Wait.Seconds(Bite);
        }
        foreach (Character guest in guests) guest.Cheer();
        yield return Wait.Seconds(1.2f);
        foreach (Character guest in guests) guest.GameObject.IsActive = false;
        table.IsActive = false;
        OnEaten.Invoke();
    }
}
