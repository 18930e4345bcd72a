namespace Pao.Goos;

public static class CampfireBuilding
{
    /// <summary>What the riddle calls it when sticky carries a flame.</summary>
    internal const string Candle = "sticky has fire";

    extension(LevelBuilder level)
    {
        /// <summary>A small flame that bars this line, until the gooey goo sits down on it. It wakes again.</summary>
        public FlameScript3 Flame(string mark, float smoulderTime = 8)
        {
            string wasOut = mark + " is out";
            level.Riddle.OpenFromSides(mark, wasOut, GooKind.Gooey);

            GameObject flame = level.Thing("flame", mark, isUpright: true);
            Collider2D solid = level.Bar(flame, 0.8f);
            GameObject feeler = level.Feeler(flame, 2.5f);
            var script = new FlameScript3
            {
                impediment = solid,
                smoulderObject = flame.FindAnywhere("flame-out"),
                smoulderTime = smoulderTime,
            };
            level.AddFlame(feeler, flame.FindAnywhere("flame-lit")!, script);
            level.Riddle.Sign(wasOut, () => !script.isLit);
            return script;
        }

        /// <summary>A campfire that nothing puts out. Sticky takes a light from it and carries it like a candle.</summary>
        /// <param name="mark">A circle.</param>
        /// <param name="candleTime">How long her candle burns away from fires.</param>
        public void Campfire(string mark, float candleTime = 20)
        {
            level.Riddle.When(mark, GooKind.Sticky, (now, _) => now.Do(Candle));
            GameObject fire = level.Thing("campfire", mark);
            fire.Layer = GooLayers.Touchable;
            level.AddFlame(fire, fire.Children[0], new FlameScript3 { canBeExtinguished = false });
            level.GiveStickyACandle(candleTime);
        }

        internal void GiveStickyACandle(float candleTime = 20)
        {
            FlameStickyScript? candle = null;
            level.WhenGoosAreThere(goos => candle = level.Carry(goos[GooKind.IndexOf(GooKind.Sticky)], candleTime));
            level.Riddle.Sign(Candle, () => candle is { isLit: true });
        }

        /// <param name="mark">A line that it bars.</param>
        /// <param name="near">A cold fire without which no candle lasts until here.</param>
        public FlameBushScript DryBush(string mark, string? near = null)
        {
            string burnt = mark + " burnt";
            level.Riddle.OpenFromSides(mark, burnt, GooKind.Sticky, (now, _) =>
                now.IsDone(Candle) && (near is null || now.IsDone(ColdFireBuilding.Burns(near))));
            GameObject bush = level.Thing("drybush", mark, isUpright: true);
            Collider2D solid = level.Bar(bush, 1.2f);
            level.Light(bush.Children[0], 6);
            GameObject middle = level.Scene.Add("middle", bush);
            middle.LocalPosition = new Vector3(level.Plan.Length(mark) / 2, 0, 0);
            FlameBushScript script = level.Burnable(middle, bush.Children[0], solid, new Vector2(level.Plan.Length(mark), 2.2f));
            middle.Find("flames")!.LocalAngle = -bush.LocalAngle;
            level.Riddle.Sign(burnt, () => script.IsBurnt);
            return script;
        }

        /// <param name="size">Where fire can touch it.</param>
        internal FlameBushScript Burnable(GameObject bush, GameObject look, Collider2D solid, Vector2 size)
        {
            level.AddPoint(bush, size);
            IgniterScript2 igniter = level.AddIgniter(bush, 2);
            GameObject flames = level.Look("flames", bush), stunner = level.Scene.Add("Stunner", bush);
            level.Light(flames, 8);
            stunner.Layer = GooLayers.Touchable;
            stunner.Add(new BoxCollider2D { Size = size, IsTrigger = true });
            stunner.Add(new StunScript { stunSticky = false }); // she brings the fire
            return bush.Add(new FlameBushScript
            {
                look = look,
                flameObject = flames,
                stunObject = stunner,
                solid = solid,
                igniterScript = igniter,
                smokePsys = level.Crumbs(bush, "smoke"),
                lightingSound = level.Sound("crackle"),
                extinguishSound = level.Sound("psst"),
            });
        }

        /// <summary>A flame on sticky's head, which burns as long as she is quick.</summary>
        FlameStickyScript Carry(GameObject sticky, float burnTime)
        {
            GameObject candle = level.AddCandle(sticky);
            // Whatever she touches is near enough, not only what the flame itself does.
            IgniterScript2 igniter = level.AddIgniter(candle, 2.1f);
            igniter.GameObject.LocalPosition = new Vector3(0, -1, 0);
            GameObject flame = level.Look("candle", candle);
            level.Light(flame, 8);
            return candle.Add(new FlameStickyScript
            {
                flameObject = flame,
                igniterScript = igniter,
                smokePsys = level.Crumbs(candle, "smoke"),
                burnTime = burnTime,
                burningLoopSound = level.Burning(candle, 0.2f),
                lightingSound = level.Sound("light"),
                extinguishSound = level.Sound("psst"),
            });
        }

        internal AudioSource Burning(GameObject flame, float volume) =>
            flame.Add(new AudioSource { Clip = level.Sound("burning"), Loop = true, Volume = volume });

        /// <summary>Where she carries a flame, of whichever kind.</summary>
        internal GameObject AddCandle(GameObject sticky)
        {
            GameObject candle = level.Scene.Add("candle", sticky);
            (candle.LocalPosition, candle.Layer) = (new Vector3(0, 1.5f, 0), GooLayers.Touchable);
            candle.Add(new CircleCollider2D { Radius = 0.6f, IsTrigger = true });
            level.AddPoint(candle, new Vector2(2, 4.6f)); // down to her middle
            return candle;
        }

        internal void AddFlame(GameObject on, GameObject burning, FlameScript3 flame)
        {
            level.AddPoint(on, new Vector2(1.6f, 1.6f));
            level.AddLonelyFlame(on, burning, flame);
        }

        /// <summary>Other fires can't light it.</summary>
        internal void AddLonelyFlame(GameObject on, GameObject burning, FlameScript3 flame, float light = 8)
        {
            if (on.Get<Collider2D>() is null) on.Add(new CircleCollider2D { Radius = 0.6f, IsTrigger = true });
            on.Layer = GooLayers.Touchable;
            level.Light(burning, light);
            (flame.flameObject, flame.igniterScript, flame.smokePsys) = (burning, level.AddIgniter(on, 2), level.Crumbs(on, "smoke"));
            (flame.lightingSound, flame.extinguishSound) = (level.Sound("light"), level.Sound("psst"));
            on.Add(flame);
        }

        internal void AddPoint(GameObject on, Vector2 size)
        {
            GameObject point = level.Scene.Add(IgniterScript2.Point, on);
            point.Layer = GooLayers.Touchable;
            point.Add(new BoxCollider2D { Size = size, IsTrigger = true });
        }

        IgniterScript2 AddIgniter(GameObject on, float radius) => level.Igniter<IgniterScript2>(on, radius).Need<IgniterScript2>();
    }
}
