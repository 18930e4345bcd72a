namespace Pao.Goos;

/// <summary>
/// Grumlo dares to bathe at last, once somebody shows him that it doesn't hurt: dark with dirt he wades in, white and fluffy he comes out.
/// </summary>
[Requires(typeof(GrumloScript))]
public sealed class FirstBath : Component
{
    const float ToeTime = 1.4f, ScrubTime = 2, Fluffier = 1.2f;

    public required GoalScript bath;

    /// <summary>His parts, and how each looks clean.</summary>
    public required (SpriteRenderer Part, Sprite Clean)[] fur;

    /// <summary>Keeps goos at a distance, for which the bath has no room.</summary>
    public required RepulsionScript elbows;

    /// <summary>Where he dips in a toe, and where he dries.</summary>
    public Vector2 edge, aside;

    public required ParticleSystem foam;
    public required Clip splash;

    GrumloScript Grumlo => field ??= Need<GrumloScript>();

    /// <summary>His toe is in, and nobody knows whether he dares.</summary>
    public SceneEvent OnDoubt { get; } = new();

    public SceneEvent OnWashed { get; } = new();

    protected override void Start() => StartRoutine(Bathe());

    IEnumerator<Wait> Bathe()
    {
        while (bath.GetGooCount() == 0 || Grumlo.IsWalking) yield return Wait.Frame;
        elbows.Enabled = false;
        yield return Wait.For(Go(edge));
        foam.Emit(4);
        OnDoubt.Invoke();
        Grumlo.Growl();
        yield return Wait.Seconds(ToeTime);
        yield return Wait.For(Go(bath.Position.ToVector2()));
        Sound.Play(splash);
        GameObject.ShakeRotation(9, ScrubTime);
        for (float time = 0; time < ScrubTime; time += 0.2f)
        {
            foam.Emit(9);
            yield return Wait.Seconds(0.2f);
        }
        foreach ((SpriteRenderer part, Sprite clean) in fur) part.Sprite = clean;
        GameObject.ScaleTo(Fluffier, 0.8f, Ease.OutElastic);
        Grumlo.FadeOutGrumloeMusic();
        OnWashed.Invoke();
        yield return Wait.For(Go(aside));
        elbows.Enabled = true;
        Grumlo.moveAnimationClips = [GrumloMoves.ShakeDry, GrumloMoves.Bow];
        GameObject.SendMessage(nameof(GrumloScript.StartMove));
    }

    IEnumerator<Wait> Go(Vector2 place)
    {
        Grumlo.WalkTo(place);
        while (Grumlo.IsWalking) yield return Wait.Frame;
    }
}

public static class FirstBathBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="edge">A mark: a line from the bath's edge to where he dries.</param>
        public FirstBath FirstBath(GrumloScript grumlo, string edge)
        {
            GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
            Artwork washed = level.Scene.Draw(GrumloBuilding.FileOf("washed.svg"));
            washed.GameObject.IsActive = false;
            return grumlo.GameObject.Add(new FirstBath
            {
                bath = bath.Need<GoalScript>(),
                edge = level.Plan.Line(edge)[0],
                aside = level.Plan.Line(edge)[^1],
                fur = [.. grumlo.GameObject.GetAllInChildren<SpriteRenderer>().Where(part => washed.Has(part.GameObject.Name))
                    .Select(part => (part, washed.Piece(part.GameObject.Name).Need<SpriteRenderer>().Sprite!))],
                elbows = grumlo.GameObject.Find("fur")!.Need<RepulsionScript>(),
                foam = level.Crumbs(bath, "breath"),
                splash = level.Sound("gush"),
            });
        }
    }
}
