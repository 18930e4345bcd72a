namespace Pao.Goos;

public static class TransitionBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="screen">
        /// That it leads to. Marks, for 2: a circle "exit-2", a line "passage-2" for the door, and a circle "landing-2" beyond it.
        /// </param>
        /// <param name="limit">How many must come.</param>
        public GoalTransitionScript Transition(int screen, int limit = 1)
        {
            string exit = $"exit-{screen}", passage = $"passage-{screen}", landing = $"landing-{screen}";
            GameObject door = level.Door(passage), place = level.Scene.Add(exit, level.Things);
            place.Position = new Vector3(level.Plan.Spot(exit), 0);
            level.Area(place);
            var script = place.Add(new GoalTransitionScript
            {
                door = door,
                doorway = level.Plan.Spot(passage),
                target = level.Plan.Spot(landing),
                triggerLimit = limit,
                goalGlow = level.Glow(place, "GoalGlow"),
                goalSparkles = level.Sparkles(place),
            });
            level.WhenGoosAreThere(goos =>
            {
                script.goos = goos;
                (script.thisPart, script.nextPart) = (level.Part(screen - 1), level.Part(screen));
                script.nextPart.IsActive = false;
            });
            level.Riddle.Extras.Add(passage); // never open to the riddle: they don't go through it, they are taken
            level.Riddle.AddSpot(landing);
            level.Riddle.When(exit, null, (now, _) => now.IsPressed(exit, limit) ? now.MoveAll(landing) : now);
            return script;
        }

        GameObject Sparkles(GameObject place)
        {
            GameObject sparkles = level.Scene.Add("GlowSparkles", place);
            sparkles.Add(new ParticleSystem
            {
                Sprite = level.Scene.Sprite(GooSoul.Effects, "star"),
                Rate = 2.5f,
                Lifetime = (1, 1.8f),
                Speed = (0.3f, 1),
                Direction = (0, 360),
                Size = (0.2f, 0.45f),
                Angle = (-20, 20),
                AlphaOverLife = [0, 1, 0],
            });
            return sparkles;
        }

        /// <summary>
        /// All things that stand on a screen, under one object in its middle. Doors between screens and Grumlo belong to none.
        /// </summary>
        GameObject Part(int screen)
        {
            string name = $"part-{screen}";
            if (level.Things.Find(name) is { } known) return known;
            GameObject part = level.Scene.Add(name, level.Things);
            (part.Position, part.SiblingIndex) = (new Vector3((screen - 1) * LevelPlan.Width, 0, 0), 0);
            foreach (GameObject thing in level.Things.Children.Where(IsThere).ToArray()) thing.SetParent(part);
            return part;

            bool IsThere(GameObject thing) => MathF.Abs(thing.Position.X - part.Position.X) < LevelPlan.Width / 2
                && thing.Tag != "Grumlo" && !thing.Name.StartsWith("passage-", StringComparison.Ordinal)
                && !thing.Name.StartsWith("part-", StringComparison.Ordinal);
        }
    }
}
