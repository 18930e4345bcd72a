namespace Pao.Goos.Meadow;

/// <summary>What stands in the garden, corner by corner.</summary>
static class Garden
{
    const float LongAgo = 6;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// Sticky takes a light from the embers, burns the ivy off a button, and whoever lies there makes the can water the campfire.
        /// </summary>
        public void FireCorner()
        {
            level.GiveStickyACandle();
            GameObject embers = level.Thing("embers", "embers"), heat = level.Scene.Add("Igniter", embers);
            heat.Layer = GooLayers.Touchable;
            heat.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.8f, true));
            heat.Add<NonIgniter>().EnableIgniter();

            FlameBonfireScript fire = level.Bonfire("bonfire", smoulderTime: 0);
            level.AddPoint(fire.GameObject, new Vector2(2.5f, 2.5f));
            embers.AddOnTap<SparkToss>(t => t.Toss(), t => (t.spark, t.goal) = (Spark(level), fire.GameObject));

            GameObject can = level.Thing("can", "can"), rain = level.Scene.Add("rain", level.Things);
            rain.Tag = "Extinguisher";
            rain.Layer = GooLayers.Touchable;
            rain.Position = fire.Position;
            rain.IsActive = false;
            rain.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.8f, true));
            ParticleSystem drops = level.Crumbs(level.Scene.Add("drops", level.Things), "drop");
            drops.GameObject.Position = fire.Position + new Vector3(0, 0.6f, 0);
            can.Add<WateringCan>(c =>
            {
                c.hose = can.Add<TurnOffFire>(t => t.bonfireScript = fire);
                c.rain = rain;
                c.drops = drops;
                c.splash = level.Sound("psst");
            });
            TriggerScript2 button = level.PlainButton("spout", can);
            GameObject ivy = level.Scene.Add("ivy", button.GameObject);
            ivy.Layer = GooLayers.Touchable;
            ivy.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.6f, true));
            level.Look("ivy", ivy).LocalScale *= 0.75f;
            level.AddPoint(ivy, new Vector2(2.4f, 2.4f));
            BlockingGrowthScript growth = level.Growth(ivy, ivy, solid: null);
            (growth.regrowTime, growth.slowsGoos, growth.objectToBlock) = (LongAgo, true, button.GameObject);
            growth.appearSound = level.Sound("bush");
        }

        /// <summary>A hare that is tied up, until sticky burns its roots. They soon tie up its place again.</summary>
        public void Captive()
        {
            GameObject place = level.Scene.Add("captive", level.Things);
            (place.Position, place.Layer) = (new Vector3(level.Plan.Spot("captive"), 0), GooLayers.Wall);
            FlameRoots roots = level.Roots(place, 1.6f);
            roots.returnRoots = true;
            roots.circleCollider = place.Add<CircleCollider2D>(c => c.Radius = 1.1f);
            GameObject hare = level.Scene.Add("hare", roots.GameObject), look = level.Look("hare", hare);
            hare.SiblingIndex = 0; // behind its roots
            hare.Add<Rigidbody2D>(b => (b.Drag, b.Freeze, b.IsSmooth) = (1, Freeze2D.Rotation, true));
            hare.Add<SpringJoint2D>(s => (s.Frequency, s.Damping) = (3, 0.3f));
            hare.Add<SpringCenterScript>();
            hare.Add<RootsBurned>(r => (r.awake, r.asleep) = (look.FindAnywhere("hare-awake")!, look.FindAnywhere("hare-asleep")!));
            (look.FindAnywhere("hare-awake")!.IsActive, look.FindAnywhere("hare-asleep")!.IsActive) = (true, false);
        }

        /// <summary>Glows while sticky's candle warms it, and cools down again.</summary>
        public void Pan()
        {
            GameObject pan = level.Thing("hotplate", "pan"), hot = pan.FindAnywhere("hotplate-hot")!;
            level.Area(pan);
            pan.Children[0].LocalScale *= 0.55f;
            pan.Add<HeaterScript>(h => (h.sprite, h.explodeOnThreshold, h.rattle) =
                (hot.Need<SpriteRenderer>(), false, level.Sound("rattle")));
        }

        public void Playground()
        {
            level.JumpMat("mat");
            level.Pit("pit");
            level.LooseStone("ball-stone", "stone");
            level.Shuttle("rail");
            level.Dish("dish");

            PunchScript boxer = level.Boxer("boxer");
            boxer.button = level.PlainButton("nap", boxer.GameObject).GameObject;
            boxer.crashpoint = level.Scene.Add("flowerbed");
            boxer.crashpoint.Position = boxer.Position + new Vector3(0, 2.6f, 0);
            GameObject back = level.Scene.Add("back", boxer.GameObject);
            (back.Layer, back.LocalPosition) = (GooLayers.Touchable, Vector3.Zero);
            back.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.4f, true));
            back.Add<MessageScript>(m => (m.message, m.targetObject, m.requiredNameOnTriggerEnter) =
                (nameof(PunchScript.PunchToCrash), boxer.GameObject, GooKind.Sturdy));

            BarrelScript barrel = level.Fizz(level.Thing("barrel", "barrel"), radius: 0.93f, bump: 1.9f);
            (barrel.fireObject, barrel.leakOnImpact, barrel.leakTime) = (SmallFlame(level), false, 5);
            level.Scene.Add("cellar").Add<Refilling>(r => r.pot = barrel);

            Mushroom2 greedy = level.GreedyMushroom("greedy", level.Plan.Spot("greedy"));
            greedy.look.LocalScale *= 0.6f;
            greedy.GameObject.Add<MessageScript>(m => (m.message, m.targetObject, m.requiredNameOnTriggerEnter) =
                (nameof(Mushroom2.StopGrab), greedy.GameObject, GooKind.Gooey)); // he tickles it until it bursts

            ShroomScript anemone = level.Anemone("anemone");
            GameObject cart = level.Scene.Add("handcart", level.Things);
            (cart.Tag, cart.Layer, cart.Position) = ("Boulder", GooLayers.Boulder, anemone.Position - new Vector3(2.4f, 0, 0));
            cart.Add<Rigidbody2D>(b =>
            {
                b.Kind = BodyKind.Kinematic;
                b.Mass = 1;
                b.Drag = 4;
                b.IsSmooth = true;
            });
            cart.Add<CircleCollider2D>(c => c.Radius = 0.95f);
            cart.Add<SpringJoint2D>(s => (s.ConnectedBody, s.Frequency, s.Damping) = (anemone.Need<Rigidbody2D>(), 3, 0.8f));
            level.Look("handcart", cart);
            (anemone.settleDistance, anemone.block) = (0, cart);
            (anemone.poof, anemone.crunchSound) = (level.Crumbs(anemone.GameObject, "breath"), level.Sound("crumble"));

            foreach (string way in new[] { "glow-worm-a", "glow-worm-b" }) level.FireFly(way).roams = true;
        }

        /// <summary>A revolving door with two buttons. Its roots grow back.</summary>
        public void RootedNook()
        {
            var door = level.PaddleWheel<FreeTurningRevolverRoots>("wheel", 90, 270);
            door.symbolRotationSpeed = 0.15f;
            level.Rooted(door);
            foreach ((string button, bool isClockwise) in new[] { ("button-1", true), ("button-2", false) })
                level.RootDoorButton(button, door, level.TurningWire(button, door, isClockwise));
        }
    }

    static GameObject Spark(LevelBuilder level)
    {
        GameObject spark = level.Scene.Add("spark", level.Things);
        (spark.Layer, spark.IsActive) = (GooLayers.Touchable, false);
        level.Look("fireball", spark);
        spark.Add<Rigidbody2D>(b => b.Drag = 0.4f);
        spark.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (0.35f, true));
        level.Igniter<NonIgniter>(spark, 0.8f);
        spark.Add<Fireballscript>(f =>
        {
            f.firemove = true;
            f.forceMultiplayer = 6;
            f.burnTime = 4;
            f.extinguishSound = level.Sound("psst");
        });
        return spark;
    }

    /// <summary>What a barrel leaves behind. Once sticky has taken a light from it, it burns down and is gone.</summary>
    static GameObject SmallFlame(LevelBuilder level)
    {
        GameObject flame = level.Scene.Add("small flame", level.Things);
        FlameScript3 script = level.MakeFlame(flame, level.Look("flicker", flame), f =>
            (f.burnTime, f.smoulderTime, f.isDestroyedAfterBurntime) = (2, 0, true));
        script.flameObject.LocalScale *= 1.6f;
        flame.IsActive = false;
        return flame;
    }
}
