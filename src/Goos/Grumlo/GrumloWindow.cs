namespace Pao.Goos;

/// <summary>Whoever shows up in its light can count on a visit.</summary>
public sealed class GrumloWindow : Component
{
    public required GrumloScript grumlo;

    /// <summary>Where he stops.</summary>
    public Vector2 place;

    public required Clip hello;

    /// <summary>He was asked here last.</summary>
    public bool IsChosen { get; private set; }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!GooKind.IsName(other.GameObject.Name)) return;
        Sound.Play(hello);
        GameObject.Children[0].PunchScale(0.06f, 0.5f);
        if (IsChosen) return;
        foreach (GrumloWindow window in World.Scenes.FindAll<GrumloWindow>()) window.IsChosen = window == this;
        grumlo.WalkTo(GrumloWindowBuilding.WayTo(place, grumlo.Goal));
    }
}

public static class GrumloWindowBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="windows">Circles of light, each with a circle "MARK visit" where he stops.</param>
        /// <param name="walls">Made with Rock: he breaks those that lie on his way.</param>
        public void Windows(GrumloScript grumlo, string[] windows, string[] walls)
        {
            foreach (string mark in windows)
            {
                GameObject window = level.Thing("window", mark);
                level.Area(window);
                Vector2 place = level.Plan.Spot(Visit(mark));
                var script = window.Add(new GrumloWindow { grumlo = grumlo, place = place, hello = level.Sound("window") });
                level.Riddle.Sign(IsAt(mark), () => script.IsChosen);
                level.Riddle.When(mark, null, (now, _) =>
                {
                    string? before = windows.FirstOrDefault(w => now.IsDone(IsAt(w)));
                    if (before == mark) return now;
                    Vector2 from = before is null ? grumlo.Position.ToVector2() : level.Plan.Spot(Visit(before));
                    foreach (string wall in walls)
                        if (Crosses(from, place, level.Plan.Line(wall))) now = now.Do(RockBuilding.IsBroken(wall));
                    return (before is null ? now : now.Undo(IsAt(before))).Do(IsAt(mark));
                });
            }
        }
    }

    /// <summary>Sideways first.</summary>
    internal static Vector2[] WayTo(Vector2 place, Vector2 start) => [new(place.X, start.Y), place];

    static bool Crosses(Vector2 from, Vector2 to, Vector2[] upright)
    {
        float x = upright[0].X, low = MathF.Min(upright[0].Y, upright[^1].Y), high = MathF.Max(upright[0].Y, upright[^1].Y);
        return (x - from.X) * (x - to.X) < 0 && from.Y > low && from.Y < high;
    }

    static string Visit(string window) => window + " visit";

    static string IsAt(string window) => "Grumlo at " + window;
}
