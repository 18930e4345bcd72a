namespace Pao.Goos.Peak;

/// <summary>Grumlo climbs through a bit of every world to the hot spring, and dares to bathe at last.</summary>
sealed class HybridChase : Level
{
    public override void Build(LevelBuilder level)
    {
        // Forest, beach and grove
        level.Rock("rock");
        level.Web("net");

        // Castle, temple and tower
        level.Button("button-1", opens: level.Door("seal-1", staysOpen: true));
        level.Lever("lever", level.Door("seal-2", staysOpen: true));
        level.Riddle.Open("seal-2", now => now.IsDone(LeverBuilding.IsOver("lever")));

        // Sunset path, campfire and peak
        level.Button("button-2", opens: level.Door("seal-3", staysOpen: true));
        level.StoneInGroove("pumpkin", looks: level.Stage.Piece("pumpkin")); // it presses the button as well as a goo
        level.Campfire("campfire");
        // The campfire is that near: who goes to the bush comes by it.
        level.Riddle.HideSpot("campfire");
        level.Riddle.When("drybush side 2", GooKind.Sticky, (now, _) => now.Do(CampfireBuilding.Candle));
        level.DryBush("drybush");

        (GrumloScript grumlo, PlayAnimationOnEnter found) = level.Chase(level.Stage.Piece("towel"));
        found.OnPlay.Add(grumlo, (g, way) => g.WalkTo(way), level.Plan.Line("aside"));
        FirstBath bath = level.FirstBath(grumlo, "toe");
        var summit = level.Stage.Piece("summit").Add(new Summit { rope = level.Stage.Piece("rope") });
        bath.OnDoubt.Add(summit, s => s.HoldBreath());
        bath.OnWashed.Add(summit, s => s.Reach());
    }

    /// <summary>All seven friends have climbed up there, one ledge a level.</summary>
    sealed class Summit : Component
    {
        static readonly string wholeSong = Path.Combine("Goos", "Peak", "sounds", "whole-song.ogg");

        public required GameObject rope;

        public void HoldBreath() => MusicControl.Instance?.FadeOut();

        public void Reach()
        {
            rope.MoveBy(new Vector3(0, 6, 0), 2, Ease.InOutSine).Then(this, nameof(Cheer));
            MusicControl.Instance?.PlaySong(wholeSong);
        }

        void Cheer()
        {
            rope.IsActive = false;
            GameObject.IsActive = true;
            GameObject.ScaleFrom(0, 0.8f, Ease.OutElastic);
        }
    }
}
