namespace Pao.Goos;

public static class GrumloChaseBuilding
{
    const float Hurry = 7;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// He waits in each screen, waves to whoever dawdles, and runs on to the next as soon as a goo comes near.
        /// </summary>
        /// <remarks>
        /// Marks: circles "hideout-1", "hideout-2" and so on, where he stands in their middle, and lines "run-2" and
        /// "run-3": his way to those screens.
        /// </remarks>
        /// <param name="loot">A piece of the drawing. He holds it in his hand.</param>
        /// <returns>He, and what happens when he is found at last.</returns>
        public (GrumloScript Grumlo, PlayAnimationOnEnter Found) Chase(GameObject loot)
        {
            level.Kit.buttonsAtSide = true; // he watches the bath from the lower edge
            GrumloScript grumlo = level.Grumlo("hideout-1");
            (grumlo.pace, grumlo.idle) = (Hurry, ["wave"]);
            GameObject hand = grumlo.GameObject.FindAnywhere("arm-2")!;
            loot.SetParent(hand);
            (loot.LocalPosition, loot.LocalAngle) = (new Vector3(0.52f, -1.25f, 0), 0);
            for (int screen = 2; screen <= level.Plan.Screens; screen++)
            {
                PlayAnimationOnEnter found = Hideout(level, screen - 1);
                found.OnPlay.Add(grumlo, (g, way) => g.WalkTo(way), level.Plan.Line($"run-{screen}"));
                level.Transition(screen);
            }
            return (grumlo, Hideout(level, level.Plan.Screens));
        }
    }

    static PlayAnimationOnEnter Hideout(LevelBuilder level, int screen)
    {
        GameObject place = level.Scene.Add($"hideout-{screen}", level.Things);
        place.Position = new Vector3(level.Plan.Spot(place.Name), 0);
        level.Area(place);
        return place.Add<PlayAnimationOnEnter>();
    }
}
