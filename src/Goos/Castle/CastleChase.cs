namespace Pao.Goos.Castle;

/// <summary>Grumlo carries off the whole tub! Follow the suds through kitchen, laundry and pillow room.</summary>
sealed class CastleChase : Level
{
    public override void Build(LevelBuilder level)
    {
        BuildKitchen(level);
        BuildLaundry(level);
        BuildPillowRoom(level);

        GameObject carried = level.Stage.Piece("tub");
        (GrumloScript grumlo, PlayAnimationOnEnter found) = level.Chase(carried);
        GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
        var place = bath.Add(new TubsPlace
        {
            carried = carried,
            tub = bath.Children[0],
            splash = level.Sound("pop"),
            suds = level.Crumbs(bath, "breath"),
        });
        found.OnPlay.Add(place, p => p.TakeTub());
        found.OnPlay.Add(grumlo, (g, way) => g.WalkTo(way), level.Plan.Line("aside"));
    }

    static void BuildKitchen(LevelBuilder level)
    {
        GameObject table = level.Conveyor("table", width: 4.1f,
            isTurned: now => now.IsDone(LeverBuilding.IsOver("lever")), rider: level.Stage.Piece("pancake"));
        level.Lever("lever", table);
    }

    static void BuildLaundry(LevelBuilder level)
    {
        level.Boxer("washing-machine");
        level.Sweeper("broom");
        level.Button("button-1", opens: level.Door("rack-1", staysOpen: true));
    }

    static void BuildPillowRoom(LevelBuilder level)
    {
        level.Pinball("flight", into: "button-3");
        level.Button("button-3", opens: level.Door("rack-2", staysOpen: true));
        GameObject lid = level.Door("lid");
        level.Button("button-2", opens: lid);
        level.Riddle.Extras.Add(lid.Name); // the crystal's
        LetOut(level, lid);
    }

    static void LetOut(LevelBuilder level, GameObject lid)
    {
        const string inside = "crystal", shutIn = "somebody is under the lid";
        TriggerScript2 feeler = level.OpenFromInside(lid, inside, new Vector2(5, 3));
        level.Riddle.AddSpot(inside);
        level.Riddle.Open(lid.Name, now => now.IsDone(shutIn));
        level.Riddle.Sign(shutIn, () => feeler.isActivated);
        foreach (string spot in level.Riddle.Spots.ToArray())
            level.Riddle.When(spot, null, (now, _) => now.IsPressed(inside) ? now.Do(shutIn) : now.Undo(shutIn));
    }

    /// <summary>Only a ring of suds on the floor, until he puts the tub down again.</summary>
    sealed class TubsPlace : Component
    {
        const float Flight = 0.8f;

        public required GameObject carried, tub;
        public required ParticleSystem suds;
        public required Clip splash;

        public void TakeTub()
        {
            carried.SetParent(GameObject);
            carried.MoveTo(Position, Flight, Ease.InOutSine).Then(this, nameof(Land));
            carried.RotateBy(360, Flight);
        }

        protected override void Awake() => tub.IsActive = false;

        void Land()
        {
            Sound.Play(splash);
            suds.Emit(30);
            (carried.IsActive, tub.IsActive) = (false, true);
            tub.ScaleFrom(0.5f * tub.LocalScale.X, 0.6f, Ease.OutElastic);
        }
    }
}
