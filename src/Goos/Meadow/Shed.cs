namespace Pao.Goos.Meadow;

/// <summary>What stands in the tool shed.</summary>
static class Shed
{
    extension(LevelBuilder level)
    {
        /// <summary>Between two padded doors bouncy flies to and fro.</summary>
        public void Playpen()
        {
            JumpBoyncy mat = level.JumpMat("mat", runUp: 2.4f);
            (mat.jumpPower, mat.newScale) = (60, 1.4f);
            foreach (string padding in new[] { "padding-1", "padding-2" }) level.BouncingDoor(padding, mat).power = 40;
        }

        /// <summary>A door that moves only while somebody presses, once its gear sits on the axle. Until then the gear spins.</summary>
        public void GearWork()
        {
            CogControllerScript rack = level.DancingDoor("rack", cog: "cog");
            rack.lockTriggersOnActivation = false;
            rack.speed = 1.6f;
            level.PlainButton("press", rack.GameObject).controlsGears = true;
        }

        /// <summary>Bouncy bursts it, and sturdy tears it when she comes running. A spider mends it each time.</summary>
        public void Net()
        {
            WebScript net = level.Spider("net", level.Plan.Spot("hole"), shut: "the hole is never shut").spiderWeb;
            net.GameObject.Add(new WallBreakerScript2 { targetWeb = net, sturdyCanBreak = true, velocityThreshold = 4 });
        }

        /// <summary>Its ball comes down from the shelf as soon as all are there.</summary>
        public void Ball()
        {
            GameObject ball = level.LooseStone("ball", "ball", mass: 0.3f);
            GameObject helper = level.Scene.Add("helper"), point = level.Scene.Add("point0", helper);
            point.Position = new Vector3(level.Plan.Spot("rug"), 0);
            helper.Add(new C21HelperScript { objectsToMove = [ball] });
        }
    }
}
