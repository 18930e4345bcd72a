namespace Pao.Goos.Peak;

/// <summary>The moonbeam is faster than a goo, but the swinging mitten is faster still. Let it push you.</summary>
sealed class Hybrid05 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Lazor("beam", speed: 5);
        level.Boom("boom", hub: 1.2f, swing: 34, seconds: 1.6f).Add<LiftedOnWayBack>();
    }

    /// <summary>It pushes only downhill: on its way up it is lifted over everybody's heads.</summary>
    [Requires(typeof(JointSawingScript))]
    sealed class LiftedOnWayBack : Component
    {
        const float Higher = 1.06f;

        bool isLifted;

        protected override void FixedUpdate()
        {
            bool goesUp = Need<HingeJoint2D>().Motor.Speed < 0;
            if (goesUp == isLifted) return;
            isLifted = Need<BoxCollider2D>().IsTrigger = goesUp;
            GameObject.Children[0].ScaleTo(LevelPlan.Scale * (goesUp ? Higher : 1), 0.2f);
        }
    }
}
