namespace Pao.Goos.Castle;

/// <summary>Grumlo sleeps on the doorstep. Only two kettles whistling together make him turn over.</summary>
sealed class Castle14 : Level
{
    const int Kettles = 2;

    static readonly Animation turnOver = new Animation("turn over")
        .Rotate("grumlo", (0, 0), (0.5f, -14, Ease.InOutSine), (2.1f, 360, Ease.InOutSine))
        .Move("", (0, 0, 0), (0.5f, 0, 0), (2.1f, -0.8f, 4f, Ease.InOutSine));

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GrumloScript grumlo = level.Grumlo("grumlo", sleeps: true);
        grumlo.Need<AnimationPlayer>().Add(turnOver);
        GameObject doorstep = level.Scene.Add("doorstep", level.Things);
        (doorstep.Position, doorstep.Layer) = (new Vector3(level.Plan.Spot("doorstep"), 0), GooLayers.Wall);
        var belly = doorstep.Add(new BoxCollider2D { Size = new Vector2(2, level.Plan.Length("doorstep")) });
        var ears = doorstep.Add(new PlayAnimationOnEnter
        {
            grumlo = grumlo.GameObject,
            animationName = turnOver.Name,
            requiredNumberOfActivations = Kettles,
        });
        ears.OnPlay.Add(belly, b => b.IsTrigger = true);

        level.Rock("rock");
        for (int i = 1; i <= Kettles; i++)
        {
            GameObject kettle = level.SteamMachine($"kettle {i}", isCalm: true, barsTheWay: false);
            // It is quiet while somebody sits on it, or its steam would shut him in behind it.
            string seat = level.Plan.AddSpot($"on kettle {i}", level.Plan.Line($"kettle {i}")[0]);
            level.OpenFromInside(kettle, seat, new Vector2(3, 3));
            level.PlainButton($"button-{i}", level.Waking(kettle)).targets.AddRange([grumlo.GameObject, doorstep]);
        }
        level.Riddle.AddGate("doorstep", staysOpen: true);
        level.Riddle.Open("doorstep", now => now.IsPressed("button-1") && now.IsPressed("button-2"));
        level.Riddle.Sign(Riddle.OpenedFor("doorstep"), () => ears.hasPlayed);
    }
}
