namespace Pao.Games.Letters;

/// <summary>It comes with one more layer each time, and is eaten at a touch.</summary>
public sealed class Cake : Component
{
    public const int Layers = 5;

    public GameObject plate = null!;
    public GameObject[] layers = [];
    public GameObject[] eaters = [];
    public AudioSource munching = null!;

    bool isEaten;

    /// <summary>The last crumb is gone.</summary>
    public SceneEvent OnEaten { get; } = new();

    public bool IsShowing => GameObject.IsActive;

    public static Cake Build(SceneBuilder scene)
    {
        Artwork drawing = scene.Draw("cake.svg");
        foreach (SpriteRenderer part in drawing.GameObject.GetAllInChildren<SpriteRenderer>(includeInactive: true)) part.SortingOrder = 41;
        Cake cake = drawing.GameObject.Add<Cake>(c =>
        {
            (c.plate, c.layers) = (drawing.Piece("plate"), [.. Enumerable.Range(1, Layers).Select(i => drawing.Piece($"layer-{i}"))]);
            c.munching = scene.Add("munching").Add<AudioSource>(source => source.Clip = scene.Sound("munch"));
        });
        cake.plate.OnTap(cake, c => c.Eat());
        cake.GameObject.IsActive = false;
        return cake;
    }

    public void Show(int count)
    {
        GameObject.IsActive = true;
        isEaten = false;
        for (int i = 0; i < Layers; i++)
        {
            layers[i].IsActive = i < count;
            layers[i].LocalScale = Vector3.One;
            layers[i].ScaleFrom(0, 0.5f, Ease.OutBack).Delay(0.2f + 0.3f * i);
        }
        foreach (GameObject eater in eaters) eater.MoveFrom(Axis.Y, -9, 0.8f + 0.1f * eater.SiblingIndex, Ease.OutBack);
    }

    public void Eat()
    {
        if (isEaten) return;
        isEaten = true;
        StartRoutine(Munch());
    }

    IEnumerator<Wait> Munch()
    {
        munching.Play();
        for (int i = Layers - 1; i >= 0; i--)
        {
            if (!layers[i].IsActive) continue;
            foreach (GameObject eater in eaters) eater.PunchPosition(new Vector3(0, 0.3f, 0), 0.35f);
            layers[i].ScaleTo(0, 0.35f, Ease.InBack);
            yield return Wait.Seconds(0.4f);
        }
        yield return Wait.Seconds(0.5f);
        GameObject.IsActive = false;
        OnEaten.Invoke();
    }
}
