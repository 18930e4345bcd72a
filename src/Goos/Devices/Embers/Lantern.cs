namespace Pao.Goos;

public static class LanternBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A campfire where sticky gets a flame to carry, for lanterns.</summary>
        /// <param name="mark">A circle.</param>
        /// <param name="candleTime">How long hers burns away from fires.</param>
        public void Hearth(string mark, float candleTime = 25)
        {
            level.Riddle.When(mark, GooKind.Sticky, (now, _) => now.Do(CampfireBuilding.Candle));
            GameObject fire = level.Thing("campfire", mark);
            level.Light(fire, 10);
            level.Igniter<IgniterScript>(fire, 1.5f);
            FlameScript2? candle = null;
            level.WhenGoosAreThere(goos => candle = level.CarryFlame(goos[GooKind.IndexOf(GooKind.Sticky)], candleTime));
            level.Riddle.Sign(CampfireBuilding.Candle, () => candle is { isLit: true });
        }

        /// <summary>Sticky lights it, and it opens something.</summary>
        public FlameScript2 Lantern(string mark, GameObject opens)
        {
            level.Riddle.When(mark, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(Burns(mark)) : now);
            level.Riddle.Open(opens.Name, now => now.IsDone(Burns(mark)));
            return level.PlainLantern(mark, opens);
        }

        /// <summary>Who lights it, and what for, is said to the riddle by whoever asks for it.</summary>
        /// <param name="mark">A circle.</param>
        /// <param name="tells">Hears once that it burns.</param>
        public FlameScript2 PlainLantern(string mark, GameObject tells)
        {
            GameObject lantern = level.Thing("lantern", mark), flame = level.Scene.Add("flame", lantern);
            lantern.Add(new MessageScript
            {
                message = Messages.Activate,
                targetObject = tells,
                sendMessageOnActivation = true,
                sendMessageOnTriggerEnter = false,
                disableThisAfterFirstSend = true,
            });
            level.AddPoint(flame, new Vector2(1.6f, 1.6f));
            GameObject lit = lantern.FindAnywhere("lantern-lit")!;
            level.Light(lantern, 3.5f);
            level.Light(lit, 9);
            var script = flame.Add(new FlameScript2
            {
                isLitByDefault = false,
                canBeExtinguished = false,
                activateParentOnActivation = true,
                flame = lit,
                smoulder = lantern.FindAnywhere("lantern-out"),
                smokeEffect = level.Crumbs(flame, "smoke"),
                lightingSound = level.Sound("light"),
            });
            level.Riddle.Sign(Burns(mark), () => script.isLit);
            return script;
        }

        /// <summary>A cart of embers in its groove. It lights what it is pushed past.</summary>
        /// <param name="mark">The groove: a line from where it stands to where it belongs.</param>
        /// <param name="blockedBy">A gate that lies across the groove.</param>
        public GameObject EmberCart(string mark, string? blockedBy = null)
        {
            GameObject load = level.Scene.Add("load", level.Things);
            load.Position = new Vector3(level.Plan.Line(mark)[0], 0);
            level.Look("cart", load);
            GameObject cart = level.Stone(mark, blockedBy, looks: load);
            level.Light(load, 8);
            level.Igniter<StandaloneIgniterScript>(cart, 2.6f);
            return cart;
        }

        /// <param name="on">What burns.</param>
        internal Collider2D Igniter<T>(GameObject on, float radius) where T : Component, new()
        {
            GameObject igniter = level.Scene.Add("Igniter", on);
            igniter.Layer = GooLayers.Touchable;
            igniter.Add<T>();
            return igniter.Add(new CircleCollider2D { Radius = radius, IsTrigger = true });
        }

        FlameScript2 CarryFlame(GameObject sticky, float burnTime)
        {
            GameObject candle = level.AddCandle(sticky), flame = level.Look("candle", candle);
            Collider2D igniter = level.Igniter<IgniterScript>(candle, 2);
            igniter.GameObject.LocalPosition = new Vector3(0, -1, 0);
            level.Light(flame, 8);
            return candle.Add(new FlameScript2
            {
                isLitByDefault = false,
                onSticky = true,
                burnTime = burnTime,
                smoulderTime = 0,
                flame = flame,
                igniter = igniter,
                smokeEffect = level.Crumbs(candle, "smoke"),
                lightingSound = level.Sound("light"),
                extinguishSound = level.Sound("psst"),
            });
        }
    }

    /// <summary>What the riddle calls it when a lantern burns.</summary>
    public static string Burns(string mark) => mark + " burns";
}
