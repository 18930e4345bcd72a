namespace Pao.Shell.Games;

/// <summary>Progress that a child can see: a row of dark acorns along the top, which ripen one after the other.</summary>
public sealed class Acorns : Component
{
    const float Apart = 1, Size = 0.8f;

    /// <summary>Of the row, which keeps clear of the corners.</summary>
    const float Widest = 14.4f;

    public required GameObject empty, full;
    public required GameKit kit;

    readonly List<GameObject> places = [], ripe = [];
    float crowding = 1;

    public int Count => places.Count;

    public int Ripe => ripe.Count;

    /// <summary>How many ripened in play.</summary>
    internal int Added { get; private set; }

    /// <summary>Shows a new row.</summary>
    public void Begin(int count, int ripe = 0)
    {
        foreach (GameObject acorn in (GameObject[])[.. places, .. this.ripe]) acorn.Destroy();
        places.Clear();
        this.ripe.Clear();
        crowding = MathF.Min(1, Widest / (count * Apart));
        for (int i = 0; i < count; i++) places.Add(Hang(empty, (i - (count - 1) / 2f) * Apart * crowding));
        for (int i = 0; i < ripe; i++) Ripen();
    }

    /// <summary>One more is reached.</summary>
    public void Add()
    {
        if (Ripe >= Count) return;
        Added++;
        Ripen().ScaleFrom(0, 0.6f, Ease.OutElastic);
        kit.Play("acorn");
    }

    internal static Acorns Build(GameKit kit, Artwork sheet) => kit.GameObject.Add(new Acorns
    {
        kit = kit,
        empty = sheet.Piece("acorn-empty"),
        full = sheet.Piece("acorn-full"),
    });

    GameObject Ripen()
    {
        GameObject acorn = Hang(full, places[Ripe].LocalPosition.X);
        ripe.Add(acorn);
        return acorn;
    }

    GameObject Hang(GameObject template, float x)
    {
        GameObject acorn = template.Copy(template.Parent);
        acorn.LocalPosition = template.LocalPosition with { X = x };
        acorn.LocalScale = new Vector3(Size * crowding);
        acorn.OnTap(this, (a, tapped) => a.Wobble(tapped), acorn);
        acorn.IsActive = true;
        return acorn;
    }

    void Wobble(GameObject acorn)
    {
        acorn.PunchRotation(25, 0.8f);
        kit.Play("acorn");
    }
}
