namespace Pao.Goos;

public static class GrumloChaseBuilding
{
    const float Hurry = 7;

    /// <summary>Seconds that they hesitate before the last screen, where he has nowhere left to run.</summary>
    const float Awe = 0.6f;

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
            level.Kit.buttonsAtSide = -1; // he watches the bath from the lower edge
            GrumloScript grumlo = level.Grumlo("hideout-1");
            (grumlo.pace, grumlo.idle, grumlo.idleMaxDeviation) = (Hurry, ["wave"], 1);
            GameObject hand = grumlo.GameObject.FindAnywhere("arm-2")!;
            loot.SetParent(hand);
            (loot.LocalPosition, loot.LocalAngle) = (new Vector3(0.52f, -1.25f, 0), 0);
            for (int screen = 2; screen <= level.Plan.Screens; screen++)
            {
                PlayAnimationOnEnter found = Hideout(level, screen - 1);
                found.OnPlay.Add(grumlo, (g, way) => g.WalkTo(way), level.Plan.Line($"run-{screen}"));
                GoalTransitionScript transition = level.Transition(screen);
                (transition.objectsToActivateWhenTriggered, transition.disableAfterFinished) = (Dust(level, screen), true);
                if (screen == level.Plan.Screens) transition.delayGooReactivationBy = Awe;
            }
            return (grumlo, Hideout(level, level.Plan.Screens));
        }
    }

    /// <summary>He has raised it where he ran through.</summary>
    static GameObject Dust(LevelBuilder level, int screen)
    {
        GameObject dust = level.Scene.Add($"passage-{screen} dust", level.Things);
        dust.Position = new Vector3(level.Plan.Spot($"passage-{screen}"), 0);
        dust.Add(new ParticleEmissionScript { pSys = level.Crumbs(dust, "crumb"), emissionCount = 16 });
        dust.Add(new ConverterScript { target = dust, activationTo = nameof(ParticleEmissionScript.Emit) });
        return dust;
    }

    static PlayAnimationOnEnter Hideout(LevelBuilder level, int screen)
    {
        GameObject place = level.Scene.Add($"hideout-{screen}", level.Things);
        place.Position = new Vector3(level.Plan.Spot(place.Name), 0);
        level.Area(place);
        return place.Add<PlayAnimationOnEnter>();
    }
}
