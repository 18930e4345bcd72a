namespace Pao.Goos;

public static class StoneHandBuilding
{
    /// <summary>All hands of a level snatch at the air once at its start, from left to right: so many units a second.</summary>
    const float Wave = 10;

    extension(LevelBuilder level)
    {
        /// <summary>A hand in the floor that holds whoever steps into it for two seconds, out of sheer fondness.</summary>
        /// <param name="mark">A circle as wide as it feels.</param>
        public TetherScript StoneHand(string mark)
        {
            GameObject hand = level.Thing("hand", mark);
            level.Area(hand);
            hand.Add(new Rigidbody2D { Kind = BodyKind.Static });
            hand.Add(new SpringJoint2D { Distance = 0.1f, Frequency = 5, Damping = 0.8f });
            GameObject fingers = hand.FindAnywhere("hand-fingers")!;
            fingers.IsActive = false;
            fingers.Add(new AudioSource { Clip = level.Sound("hand"), PlayOnAwake = true });
            level.WhenGoosAreThere(_ => fingers.SetParent(level.Scene.Add("over the goos")));
            var tether = hand.Add(new TetherScript
            {
                objectEnabledDuringGrasp = fingers,
                objectDisabledDuringGrasp = hand.FindAnywhere("hand-open"),
            });
            level.Kit.OnSeen.Add(tether, (t, wait) => t.CallLater(nameof(TetherScript.Snatch), wait), 1.5f + hand.Position.X / Wave);
            hand.OnTap(tether, t => t.Snatch());
            return tether;
        }
    }
}
