namespace Pao.Goos.Beach;

/// <summary>Grumlo has run off with the bath's plug! Follow wet footprints; his parasol hides only his nose.</summary>
sealed class BeachChase : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Web("net");
        level.Button("button-1", opens: level.Door("chair-1"));
        level.Button("button-2", opens: level.Door("chair-2"));
        level.Riddle.Extras.Add("chair-2");
        level.Barrel("barrel", breaks: level.WeakWall("castle"));

        GameObject plug = level.Stage.Piece("plug"), dry = level.Stage.Piece("dry");
        (GrumloScript grumlo, PlayAnimationOnEnter found) = level.Chase(plug);
        GameObject parasol = level.Stage.Piece("parasol");
        parasol.SetParent(grumlo.GameObject.FindAnywhere("head")!);
        parasol.LocalPosition = new Vector3(0.02f, 0.35f, 0); // right before his nose

        GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
        dry.SetParent(bath);
        var pool = bath.Add(new Pool { plug = plug, dry = dry, gurgle = level.Sound("gurgle") });
        found.OnPlay.Add(grumlo, (g, way) => g.WalkTo(way), level.Plan.Line("aside"));
        found.OnPlay.Add(pool, p => p.TakePlug());
    }

    /// <summary>Empty until it has its plug again.</summary>
    sealed class Pool : Component
    {
        const float Flight = 0.9f, Filling = 1.6f;

        public required GameObject plug, dry;
        public required Clip gurgle;

        public void TakePlug()
        {
            plug.SetParent(GameObject);
            plug.MoveTo(Position, Flight, Ease.InOutSine).Then(this, nameof(Fill));
            plug.RotateBy(720, Flight);
        }

        void Fill()
        {
            Sound.Play(gurgle);
            plug.IsActive = false;
            dry.FadeTo(0, Filling);
            GameObject.PunchScale(0.06f, Filling);
        }
    }
}
