namespace Pao.Goos.DarkAutumn;

/// <summary>
/// The gate trembles as long as a fire burns, and no fire wakes under somebody's bottom. Gooey puts it out, sturdy sits down, the rest go
/// by.
/// </summary>
sealed class Autumn38 : Level
{
    static readonly string[] fires = ["bonfire-1", "bonfire-2"];

    public override void Build(LevelBuilder level)
    {
        GameObject gate = level.Door("gate", staysOpen: true, limit: fires.Length);
        foreach (string mark in fires)
        {
            FlameBonfireScript fire = level.Bonfire(mark);
            fire.Need<ProudFire>().targets.Add(gate);
            level.Riddle.Sign(Out(mark), () => !fire.isLit);
            BarWay(level, mark);
        }
        level.Scene.Add(new Fright { gate = gate.Children[0], bar = gate.Need<Collider2D>() });
        level.Riddle.Open("gate", now => Array.TrueForAll(fires, fire => now.IsDone(Out(fire))));
        foreach (string spot in fires.Append(LevelBuilder.Bath)) level.Riddle.When(spot, null, (now, goo) => Come(now, goo, spot));
    }

    /// <summary>Whoever got behind a fire waits there until gooey puts it out.</summary>
    static void BarWay(LevelBuilder level, string fire)
    {
        string heat = fire + " heat";
        var reach = new Vector2(0, level.Plan.Reach(fire));
        level.Plan.AddLine(heat, level.Plan.Spot(fire) + reach, level.Plan.Spot(fire) - reach);
        level.Riddle.AddGate(heat, letsThrough: GooKind.Gooey);
        level.Riddle.Open(heat, now => now.IsDone(Out(fire)));
        level.Riddle.Extras.Add(heat);
    }

    /// <summary>Fires that were left wake up. Gooey puts out the one where he comes first.</summary>
    static Situation Come(Situation now, int goo, string spot)
    {
        foreach (string fire in fires)
            if (!now.IsPressed(fire)) now = now.Undo(Out(fire));
        return goo == GooKind.IndexOf(GooKind.Gooey) && spot != LevelBuilder.Bath && !now.IsPressed(spot, 2) ? now.Do(Out(spot)) : now;
    }

    static string Out(string fire) => fire + " is out";

    sealed class Fright : Component
    {
        const float Beat = 0.7f;

        public required GameObject gate;
        public required Collider2D bar;

        protected override void Start() => CallRepeatedly(nameof(Tremble), Beat, Beat);

        void Tremble()
        {
            if (!bar.IsTrigger) gate.ShakeRotation(3, Beat / 2);
        }
    }
}
