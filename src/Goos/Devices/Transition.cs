namespace Pao.Goos;

public static class TransitionBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="screen">
        /// That it leads to. Marks, for 2: a circle "exit-2", a line "passage-2" for the door, and a circle "landing-2" beyond it.
        /// </param>
        /// <returns>Its door.</returns>
        public GameObject Transition(int screen)
        {
            string exit = $"exit-{screen}", passage = $"passage-{screen}", landing = $"landing-{screen}";
            GameObject door = level.Door(passage), place = level.Scene.Add(exit, level.Things);
            place.Position = new Vector3(level.Plan.Spot(exit), 0);
            level.Area(place);
            var script = place.Add<GoalTransitionScript>(t =>
            {
                (t.door, t.doorway, t.target) = (door, level.Plan.Spot(passage), level.Plan.Spot(landing));
                t.nextPart = (screen - 1) * LevelPlan.Width;
            });
            level.WhenGoosAreThere(goos => script.goos = goos);
            level.Riddle.Extras.Add(passage); // never open to the riddle: they don't go through it, they are taken
            level.Riddle.AddSpot(landing);
            level.Riddle.When(exit, null, (now, _) => now.MoveAll(landing));
            return door;
        }
    }
}
