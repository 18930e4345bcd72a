namespace Pao.Goos;

public static class BoomBuilding
{
    /// <summary>Of its motor: enough to push the sturdy one. Much more would press it into its limits, and it came off them late.</summary>
    const float Strength = 3000;

    extension(LevelBuilder level)
    {
        /// <summary>A boom that wipes the deck: a piece of the level's drawing, which takes along whoever stands there.</summary>
        /// <param name="mark">A line to the right, from its axle to its tip, when it points to the middle of its sweep.</param>
        /// <param name="hub">How much of it, next to its axle, is in nobody's way.</param>
        /// <param name="swing">Degrees to either side.</param>
        /// <param name="seconds">For one way.</param>
        public GameObject Boom(string mark, float hub, float swing, float seconds)
        {
            const float thick = 0.8f;
            GameObject boom = level.Thing("boom", mark);
            boom.Layer = GooLayers.Wall;
            float length = level.Plan.Length(mark) - hub;
            boom.Add<Rigidbody2D>(b => (b.Mass, b.IsSmooth) = (10, true));
            boom.Add<BoxCollider2D>(c => (c.Size, c.Offset) = (new Vector2(length, thick), new Vector2(hub + length / 2, 0)));
            boom.Add<HingeJoint2D>(h => (h.Limits, h.UsesMotor, h.Motor) =
                ((-swing, swing), true, new JointMotor2D(2.4f * swing / seconds, Strength)));
            boom.Add<JointSawingScript>(s => (s.counterLimit, s.creak) = (seconds, level.Sound("boom")));
            return boom;
        }
    }
}
