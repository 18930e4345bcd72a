namespace Pao.Goos;

public static class ShuttleBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A wagon that runs to and fro for ever, and shoves along whoever stands on its rail.</summary>
        /// <param name="mark">A line.</param>
        /// <param name="seconds">For one way.</param>
        public GameObject Shuttle(string mark, float seconds = 4)
        {
            const float radius = 0.95f, strength = 400;
            level.Thing("groove", mark).SiblingIndex = 0;
            GameObject wagon = level.Slider(mark, "wagon", drag: 1, radius);
            level.Look("wagon", wagon);
            wagon.Need<SliderJoint2D>().UsesMotor = true;
            wagon.Need<SliderJoint2D>().Motor = new JointMotor2D(-1.2f * level.Plan.Length(mark) / seconds, strength);
            wagon.Add(new JointSawingScript { counterLimit = seconds });
            return wagon;
        }
    }
}
