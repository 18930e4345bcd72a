namespace Pao.Goos.Castle;

/// <summary>The castle snores. Cross its doormat: the bell rings, it wakes and puts out its tongue as a bridge.</summary>
sealed class Castle00 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject castle = level.Stage.GameObject;
        castle.Add<SimpleAnimationScript>();
        AnimationPlayer face = castle.GetOrAdd<AnimationPlayer>().Add(Snore(level.Sound("castle-snore")), wakeUp);

        GameObject moat = level.Scene.Add("moat", level.Things);
        (moat.Position, moat.Layer) = (new Vector3(level.Plan.Spot("moat"), 0), GooLayers.Wall);
        var water = moat.Add(new BoxCollider2D { Size = new Vector2(5, level.Plan.Length("moat")) });
        level.Doormat("doormat", face, wakeUp.Name, "castle-wakes").OnPlay.Add(water, w => w.IsTrigger = true);
        level.Riddle.Open("moat", now => now.IsDone("doormat crossed"));

        level.WhenGoosAreThere(goos =>
        {
            foreach (string pupil in (string[])["pupil-1", "pupil-2"])
                castle.Add(new EyeScript { pupil = level.Stage.Piece(pupil), target = goos[GooKind.IndexOf(GooKind.Sticky)] });
        });
    }

    static Animation Snore(Clip sound) => new Animation("snore")
        .Scale("nose", (0, 1), (1.2f, 1.18f, Ease.InOutSine), (3.2f, 1, Ease.InOutSine))
        .At(0.2f, nameof(SimpleAnimationScript.PlaySound), sound).Loop();

    static readonly Animation wakeUp = new Animation("wake up")
        .Swap("asleep", "awake", 0.3f)
        .Show("pupil-1", (0, false), (0.3f, true)).Show("pupil-2", (0, false), (0.3f, true))
        .Scale("nose", (0, 1), (0.3f, 1.3f), (0.8f, 1, Ease.OutBack))
        .Show("tongue", (0, false), (0.5f, true)).Scale("tongue", Axis.X, (0, 0.02f), (0.5f, 0.02f), (1.1f, 1, Ease.OutBack));
}
