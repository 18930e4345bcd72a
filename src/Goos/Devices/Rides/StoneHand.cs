namespace Pao.Goos;

public static class StoneHandBuilding
{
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
            return hand.Add(new TetherScript { objectEnabledDuringGrasp = fingers });
        }
    }
}
