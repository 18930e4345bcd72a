namespace Pao.Goos;

public static class BonfireBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Gooey puts it out; then somebody else can sit down on it.</summary>
        /// <param name="mark">A circle as large as it can be felt.</param>
        /// <param name="smoulderTime">How soon it wakes when nobody sits there.</param>
        public FlameBonfireScript Bonfire(string mark, float smoulderTime = 3)
        {
            GameObject fire = level.Thing("bonfire", mark), lit = fire.FindAnywhere("bonfire-lit")!;
            level.Area(fire);
            level.Light(fire, 5);
            fire.Add(new AudioSource { Clip = level.Sound("laugh") });
            var flame = new FlameBonfireScript
            {
                smoulderObject = fire.FindAnywhere("bonfire-out"),
                smoulderTime = smoulderTime,
                drowsiness = smoulderTime,
                burningLoopSound = level.Burning(fire, 0.4f),
            };
            level.AddLonelyFlame(fire, lit, flame, light: 11);
            fire.Add(new ProudFire { look = lit });
            return flame;
        }

        /// <summary>Burns for good once a signal lights it, and tells others.</summary>
        /// <param name="mark">A circle.</param>
        public GameObject ColdCampfire(string mark, List<GameObject> lightsUp)
        {
            GameObject fire = level.Thing("bonfire", mark), flame = level.Scene.Add("flame", fire);
            GameObject lit = level.Look("campfire", fire);
            fire.FindAnywhere("bonfire-lit")!.IsActive = false;
            lit.LocalScale *= 1.25f;
            level.Light(fire, 6);
            level.Light(lit, 30);
            fire.Add(new TriggerGateScript { targets = lightsUp });
            flame.Add(new FlameScript2
            {
                isLitByDefault = false,
                canBeExtinguished = false,
                activateParentOnActivation = true,
                flame = lit,
                smoulder = fire.FindAnywhere("bonfire-out"),
                smokeEffect = level.Crumbs(flame, "smoke"),
                lightingSound = level.Sound("light"),
            });
            return flame;
        }
    }
}
