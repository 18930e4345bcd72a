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
            boom.Add(new Rigidbody2D { Mass = 10, IsSmooth = true });
            boom.Add(new BoxCollider2D { Size = new Vector2(length, thick), Offset = new Vector2(hub + length / 2, 0) });
            boom.Add(new HingeJoint2D
            {
                Limits = (-swing, swing),
                UsesMotor = true,
                Motor = new JointMotor2D(2.4f * swing / seconds, Strength),
            });
            boom.Add(new JointSawingScript { counterLimit = seconds, creak = level.Sound("boom") });
            return boom;
        }
    }
}
