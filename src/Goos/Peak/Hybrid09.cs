namespace Pao.Goos.Peak;

/// <summary>Grumlo loves riding on the belt. Turn it round, and he rides through the wall for you.</summary>
sealed class Hybrid09 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject belt = level.Conveyor("belt", width: 4.1f, isTurned: now => now.IsDone(LeverBuilding.IsOver("lever")));
        level.Rock("ice", isTooHard: true, leadsToBath: false);
        level.Lever("lever", belt);
        GrumloScript grumlo = level.Grumlo("grumlo");
        grumlo.GameObject.Add(new Passenger
        {
            belt = belt.Need<ConveyorScript>(),
            from = level.Plan.Spot("grumlo").X,
            to = level.Plan.Spot("journey").X,
        });
    }

    /// <summary>Rides to and fro as the belt rolls, and is delighted whenever it turns.</summary>
    [Requires(typeof(GrumloScript))]
    sealed class Passenger : Component
    {
        public required ConveyorScript belt;
        public float from, to;

        bool wasReverse;

        protected override void Start() => wasReverse = belt.isReverse;

        protected override void FixedUpdate()
        {
            if (belt.isReverse != wasReverse) Need<GrumloScript>().Growl();
            wasReverse = belt.isReverse;
            Position = Position with { X = Math.Clamp(Position.X + belt.Speed * Time.FixedStep, from, to) };
        }
    }
}
