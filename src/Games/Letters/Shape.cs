namespace Pao.Games.Letters;

/// <summary>A letter on the page: a track that waits for paint, stroke after stroke.</summary>
public sealed class Shape : Component
{
    const float Rim = 0.035f, DotsApart = 0.13f, DotSize = 0.026f, Shine = 0.035f;

    static readonly Color rim = new(201, 165, 123), track = new(255, 247, 230), dots = new(174, 148, 194), shine = new(255, 247, 230, 130);
    static readonly Vector3 towardsLight = new(-0.028f, 0.028f, 0);

    public List<Path> paths = [];
    public bool completed;

    /// <summary>Only the first stroke that isn't done may be begun. Without it any of them may.</summary>
    public bool enablePriorityOrder = true;

    readonly List<GameObject> guides = [];

    public Path? CurrentPath => GetCurrentPathIndex() is >= 0 and int i ? paths[i] : null;

    /// <summary>
    /// As large as fits into a square with this side, in world units, with its middle on the parent. Returns the first part of a
    /// <see cref="CompoundShape"/>.
    /// </summary>
    public static Shape Build(Letter letter, GameObject parent, float side, Color paint)
    {
        float size = side / Math.Max(letter.Area.Width, letter.Area.Height);
        var holder = new GameObject($"{letter.Code}-Shape", parent);
        var lines =
            new GameObject("Paths", holder) { LocalScale = new Vector3(size), LocalPosition = new Vector3(-letter.Area.Center * size, 0) };
        Shape[] parts = [.. letter.Parts.Select((strokes, part) => new GameObject($"Part{part + 1}", lines).Add(new Shape
        {
            enablePriorityOrder = part == 0,
        }, shape =>
        {
            foreach ((int i, Stroke stroke) in strokes.Index())
                shape.AddPath(stroke, new GameObject($"Path{i + 1}", shape.GameObject), paint);
        }))];
        if (parts.Length > 1) holder.Add(new CompoundShape { shapes = [.. parts] });
        return parts[0];
    }

    /// <summary>The first that isn't done; -1 when all are.</summary>
    public int GetCurrentPathIndex() => paths.FindIndex(path => !path.completed);

    public bool IsNear(Vector3 place, float distance) => paths.Exists(path => path.DistanceTo(place) < distance);

    /// <summary>Marks the way of the stroke whose turn it is; -1 for none.</summary>
    public void ActivatePath(int index)
    {
        for (int i = 0; i < guides.Count; i++) guides[i].IsActive = i == index;
    }

    /// <summary>Runs dry, the last stroke first.</summary>
    public void Reset()
    {
        completed = false;
        for (int i = 0; i < paths.Count; i++) paths[i].Reset((paths.Count - 1 - i) * Path.CancelStep);
    }

    void AddPath(Stroke stroke, GameObject place, Color paint)
    {
        stroke.Draw(place, Letter.Width + Rim * 2, rim, order: 1);
        stroke.Draw(place, Letter.Width, track, order: 2);
        var guide = new GameObject("Guide", place) { IsActive = false };
        int count = (int)(stroke.Line.Length / DotsApart);
        for (int i = 1; i <= count; i++) AddDot(stroke.Line.PositionAt((float)i / count), guide);
        guides.Add(guide);

        var light = new GameObject("Shine", place) { LocalPosition = towardsLight };
        paths.Add(place.Add(new Path
        {
            shape = this,
            stroke = stroke,
            starter = new GameObject("Start", place) { LocalPosition = stroke.Line.PositionAt(0) },
            image = stroke.Draw(place, Letter.Width, paint, order: 4),
            shine = stroke.Draw(light, Shine, shine, order: 5),
        }, path => path.UpdateFillAmount(0)));
    }

    static void AddDot(Vector3 at, GameObject guide) => new GameObject("dot", guide).Add<LineRenderer>(dot =>
    {
        dot.Points.AddRange([at, at + new Vector3(0.001f, 0, 0)]);
        dot.Width = DotSize;
        dot.Color = dots;
        dot.HasRoundEnds = true;
        dot.SortingOrder = 3;
    });
}
