namespace Pao.Goos.Peak;

/// <summary>
/// Draw the curtain, and the moon throws the goos' shadows on the snow. Together they make a hare: body and tail are there already.
/// </summary>
sealed class HybridPuzzle : Level
{
    /// <summary>From a goo to its shadow.</summary>
    static readonly Vector3 away = new(675 / LevelPlan.Unit, 0, 0);

    /// <summary>For a tail, anybody's will do.</summary>
    static readonly (string Mark, string? Goo)[] hollows =
        [.. GooKind.All.Select(kind => (Hollow(kind.Name), kind.Name == GooKind.Gooey ? null : kind.Name))];

    public override void Build(LevelBuilder level)
    {
        SetActiveOnMouseScript curtain = level.Lighthouse("curtain");
        (curtain.alwaysEnable, curtain.toggle) = (true, false); // once drawn, it stays so
        level.Riddle.Tap("curtain", now => hollows.Where(hollow => now.Has(hollow.Mark, hollow.Goo))
            .Aggregate(now.Do(LighthouseBuilding.IsLit("curtain")), (lit, hollow) => lit.Do(PictureBuilding.Filled(hollow.Mark))));
        curtain.targetObjects.Add(level.Stage.Piece("moonlight"));
        GameObject hare = level.Stage.Piece("hare");
        hare.Add(new AudioSource { Clip = level.Sound("hare"), PlayOnAwake = true });
        level.Plan.AddAxle(LevelBuilder.Bath); // nobody can want to go there before it comes forth
        level.Picture(hare, needs: LighthouseBuilding.IsLit("curtain"), hollows);
        level.Kit.buttonsAtSide = 1; // the moon looks in on the left
        level.WhenGoosAreThere(goos =>
        {
            foreach (GameObject goo in goos)
            {
                HollowScript hollow = level.Things.Find(Hollow(goo.Name))!.Need<HollowScript>();
                hollow.GameObject.IsActive = false;
                GameObject shadow = level.Stage.Piece("shadow-" + goo.Name[..^"Goo".Length].ToLowerInvariant());
                shadow.Add(new ThrownShadow { goo = goo, hollow = hollow });
                curtain.targetObjects.AddRange([shadow, hollow.GameObject]);
            }
        });
    }

    static string Hollow(string goo) => "hollow " + goo;

    /// <summary>Moves as its goo does, until it lies where it belongs.</summary>
    sealed class ThrownShadow : Component
    {
        const float Haste = 12;

        public required GameObject goo;
        public required HollowScript hollow;

        protected override void OnEnable() => Position = Goal;

        protected override void LateUpdate() => Position = Vector3.Lerp(Position, Goal, MathF.Min(1, Haste * Time.Delta));

        Vector3 Goal => (hollow.IsFilled ? hollow.Position : goo.Position) + away;
    }
}
