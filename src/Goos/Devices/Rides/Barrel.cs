namespace Pao.Goos;

public static class BarrelBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as large as the barrel.</param>
        /// <param name="breaks">Made with WeakWall, within four units.</param>
        /// <param name="needs">A deed without which it isn't there.</param>
        public BarrelScript Barrel(string mark, WallBreakerScript2 breaks, string? needs = null)
        {
            const float bump = 1.9f;
            string popped = mark + " popped", wall = breaks.GameObject.Parent!.Name;
            string side = level.Plan.AddSpot(mark + " side", level.Plan.Spot(mark) - new Vector2(bump, 0));
            level.Riddle.When(side, GooKind.Sturdy, (now, _) => needs is null || now.IsDone(needs) ? now.Do(popped) : now);
            level.Riddle.Open(wall, now => now.IsDone(popped));

            BarrelScript script = level.Fizz(level.Thing("barrel", mark), level.Plan.Reach(mark), bump);
            level.Riddle.Sign(popped, () => script.HasExploded);
            return script;
        }

        /// <summary>Goos push it about, and belts take it along. Only sturdy sets it off.</summary>
        /// <param name="aim">As long as this stands, another one comes for each that has popped.</param>
        public BarrelScript LooseBarrel(string mark, WallBreakerScript2 aim)
        {
            GameObject barrel = level.Thing("barrel", mark);
            barrel.Add(new Rigidbody2D
            {
                Mass = 1.5f,
                Drag = 4,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            BarrelScript script = level.Fizz(barrel, radius: 0.9f, bump: 1.9f);
            script.aim = aim;
            return script;
        }

        /// <summary>Makes a barrel of something that looks like one.</summary>
        /// <param name="bump">How near the sturdy goo must come.</param>
        internal BarrelScript Fizz(GameObject barrel, float radius, float bump)
        {
            (barrel.Tag, barrel.Layer) = ("Explosive", GooLayers.Touchable);
            barrel.Add(new CircleCollider2D { Radius = bump, IsTrigger = true });
            GameObject body = level.Scene.Add("body", barrel), blast = level.Scene.Add("blast", barrel);
            body.Layer = GooLayers.Wall;
            var solid = body.Add(new CircleCollider2D { Radius = radius });
            var script = barrel.Add(new BarrelScript
            {
                look = barrel.Children[0],
                fizzing = barrel.FindAnywhere("barrel-fizzing")!,
                solid = solid,
                blast = blast,
                bubbles = level.Crumbs(barrel, "breath"),
                fizz = level.Sound("fizz"),
                explosionSound = level.Sound("pop"),
            });
            blast.Layer = GooLayers.Touchable;
            blast.Add(new CircleCollider2D { Radius = script.blastRadius, IsTrigger = true });
            blast.Add(new RepulsionScript { justAffectGoos = false });
            if (level.HasThing("staves"))
            {
                script.debrisObject = level.Look("staves", level.Things);
                script.debrisObject.IsActive = false;
            }
            return script;
        }
    }
}
