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
        level.Button("button-1", opens: level.Door("seal-1"));
        level.Key("key", level.Door("seal-2", staysOpen: true));

        // Sunset path, campfire and peak
        level.Button("button-2", opens: level.Door("seal-3"));
        level.Stone("pumpkin", looks: level.Stage.Piece("pumpkin"));
        level.Riddle.Open("seal-3", now => now.IsDone(StoneBuilding.StoneIsThere("pumpkin")));
        level.Campfire("campfire");
        level.DryBush("drybush");

        (GrumloScript grumlo, PlayAnimationOnEnter found) = level.Chase(level.Stage.Piece("towel"));
        found.OnPlay.Add(grumlo, (g, way) => g.WalkTo(way), level.Plan.Line("aside"));
        FirstBath bath = level.FirstBath(grumlo, "toe");
        GameObject song = WholeSong(level), summit = level.Stage.Piece("summit");
        bath.OnWashed.Add(summit.Add<Summit>(s => (s.rope, s.song) = (level.Stage.Piece("rope"), song)), s => s.Reach());
    }

    /// <summary>Silent until then.</summary>
    static GameObject WholeSong(LevelBuilder level)
    {
        GameObject song = level.Scene.Add("whole song");
        song.IsActive = false;
        song.Add<AudioSource>(a =>
        {
            a.Clip = level.Sound("whole-song");
            a.Loop = true;
            a.PlayOnAwake = true;
            a.Volume = 0.7f;
        });
        song.Add<MusicControl>();
        return song;
    }

    /// <summary>All seven friends have climbed up there, one ledge a level.</summary>
    sealed class Summit : Component
    {
        public GameObject rope = null!, song = null!;

        public void Reach()
        {
            rope.MoveBy(new Vector3(0, 6, 0), 2, Ease.InOutSine).Then(this, nameof(Cheer));
            foreach (MusicControl tune in World.Scenes.FindAll<MusicControl>()) tune.GameObject.IsActive = false;
            song.IsActive = true;
        }

        void Cheer()
        {
            rope.IsActive = false;
            GameObject.IsActive = true;
            GameObject.ScaleFrom(0, 0.8f, Ease.OutElastic);
        }
    }
}
