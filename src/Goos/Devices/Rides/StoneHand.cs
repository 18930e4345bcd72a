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
            hand.Add<Rigidbody2D>(b => b.Kind = BodyKind.Static);
            hand.Add<SpringJoint2D>(s => (s.Distance, s.Frequency, s.Damping) = (0.1f, 5, 0.8f));
            GameObject fingers = hand.FindAnywhere("hand-fingers")!;
            fingers.IsActive = false;
            fingers.Add<AudioSource>(a => (a.Clip, a.PlayOnAwake) = (level.Sound("hand"), true));
            level.WhenGoosAreThere(_ => fingers.SetParent(level.Scene.Add("over the goos")));
            return hand.Add<TetherScript>(t => t.objectEnabledDuringGrasp = fingers);
        }
    }
}
