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
            heat.Add(new CircleCollider2D { Radius = 1.8f, IsTrigger = true });
            heat.Add<NonIgniter>().EnableIgniter();

            FlameBonfireScript fire = level.Bonfire("bonfire", smoulderTime: 0);
            level.AddPoint(fire.GameObject, new Vector2(2.5f, 2.5f));
            embers.AddOnTap(new SparkToss { spark = Spark(level), goal = fire.GameObject }, t => t.Toss());

            GameObject can = level.Thing("can", "can"), rain = level.Scene.Add("rain", level.Things);
            rain.Tag = "Extinguisher";
            rain.Layer = GooLayers.Touchable;
            rain.Position = fire.Position;
            rain.IsActive = false;
            rain.Add(new CircleCollider2D { Radius = 1.8f, IsTrigger = true });
            ParticleSystem drops = level.Crumbs(level.Scene.Add("drops", level.Things), "drop");
            drops.GameObject.Position = fire.Position + new Vector3(0, 0.6f, 0);
            can.Add(new WateringCan
            {
                hose = can.Add(new TurnOffFire { bonfireScript = fire }),
                rain = rain,
                drops = drops,
                splash = level.Sound("psst"),
            });
            TriggerScript2 button = level.PlainButton("spout", can);
            GameObject ivy = level.Scene.Add("ivy", button.GameObject);
            ivy.Layer = GooLayers.Touchable;
            ivy.Add(new CircleCollider2D { Radius = 1.6f, IsTrigger = true });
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
            roots.circleCollider = place.Add(new CircleCollider2D { Radius = 1.1f });
            GameObject hare = level.Scene.Add("hare", roots.GameObject), look = level.Look("hare", hare);
            hare.SiblingIndex = 0; // behind its roots
            hare.Add(new Rigidbody2D { Drag = 1, Freeze = Freeze2D.Rotation, IsSmooth = true });
            hare.Add(new SpringJoint2D { Frequency = 3, Damping = 0.3f });
            hare.Add<SpringCenterScript>();
            hare.Add(new RootsBurned { awake = look.FindAnywhere("hare-awake")!, asleep = look.FindAnywhere("hare-asleep")! });
            (look.FindAnywhere("hare-awake")!.IsActive, look.FindAnywhere("hare-asleep")!.IsActive) = (true, false);
            place.AddOnTap(new PokedScript { look = look, sound = level.Sound("poke") }, p => p.Poke());
            place.OnTap(roots, r => r.Resist());
        }

        /// <summary>Glows while sticky's candle warms it, and cools down again.</summary>
        public void Pan()
        {
            GameObject pan = level.Thing("hotplate", "pan"), hot = pan.FindAnywhere("hotplate-hot")!;
            level.Area(pan);
            pan.Children[0].LocalScale *= 0.55f;
            pan.Add(new HeaterScript { sprite = hot.Need<SpriteRenderer>(), explodeOnThreshold = false, rattle = level.Sound("rattle") });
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
            back.Add(new CircleCollider2D { Radius = 1.4f, IsTrigger = true });
            back.Add(new MessageScript
            {
                message = nameof(PunchScript.PunchToCrash),
                targetObject = boxer.GameObject,
                requiredNameOnTriggerEnter = GooKind.Sturdy,
            });

            BarrelScript barrel = level.Fizz(level.Thing("barrel", "barrel"), radius: 0.93f, bump: 1.9f);
            (barrel.fireObject, barrel.leakOnImpact, barrel.leakTime) = (SmallFlame(level), false, 5);
            level.Scene.Add("cellar").Add(new Refilling { pot = barrel });

            Mushroom2 greedy = level.GreedyMushroom("greedy", level.Plan.Spot("greedy"));
            greedy.look.LocalScale *= 0.6f;
            greedy.GameObject.Add(new MessageScript
            {
                message = nameof(Mushroom2.StopGrab),
                targetObject = greedy.GameObject,
                requiredNameOnTriggerEnter = GooKind.Gooey,
            }); // he tickles it until it bursts

            ShroomScript anemone = level.Anemone("anemone");
            GameObject cart = level.Scene.Add("handcart", level.Things);
            (cart.Tag, cart.Layer, cart.Position) = ("Boulder", GooLayers.Boulder, anemone.Position - new Vector3(2.4f, 0, 0));
            cart.Add(new Rigidbody2D
            {
                Kind = BodyKind.Kinematic,
                Mass = 1,
                Drag = 4,
                IsSmooth = true,
            });
            cart.Add(new CircleCollider2D { Radius = 0.95f });
            cart.Add(new SpringJoint2D { ConnectedBody = anemone.Need<Rigidbody2D>(), Frequency = 3, Damping = 0.8f });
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
        spark.Add(new Rigidbody2D { Drag = 0.4f });
        spark.Add(new CircleCollider2D { Radius = 0.35f, IsTrigger = true });
        level.Igniter<NonIgniter>(spark, 0.8f);
        spark.Add(new Fireballscript
        {
            firemove = true,
            forceMultiplayer = 6,
            burnTime = 4,
            extinguishSound = level.Sound("psst"),
        });
        return spark;
    }

    /// <summary>What a barrel leaves behind. Once sticky has taken a light from it, it burns down and is gone.</summary>
    static GameObject SmallFlame(LevelBuilder level)
    {
        GameObject flame = level.Scene.Add("small flame", level.Things);
        GameObject flicker = level.Look("flicker", flame);
        level.AddFlame(flame, flicker, new FlameScript3 { burnTime = 2, smoulderTime = 0, isDestroyedAfterBurntime = true });
        flicker.LocalScale *= 1.6f;
        flame.IsActive = false;
        return flame;
    }
}
