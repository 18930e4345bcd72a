/*
 * Puts 2D and 3D physics under random changes, both between steps and inside contact callbacks,
 * and passes if nothing throws and nothing is left behind. Each round fills the list up to 50
 * things, meddles with one and steps. Make builds a thing whose callbacks may call Meddle, so
 * changes also arrive in the middle of a step. A single seeded Random drives all choices.
 */
using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class PhysicsTurmoilTests
{
    /// <summary>Switches things when it is touched, which is when scripts do it.</summary>
    sealed class Meddler : Component
    {
        public Action<GameObject>? meddle;

        protected override void OnTriggerEnter2D(Collider2D other) => meddle?.Invoke(other.GameObject);

        protected override void OnCollisionEnter2D(Collision2D collision) => meddle?.Invoke(collision.Other.GameObject);

        protected override void OnTriggerEnter3D(Collider3D other) => meddle?.Invoke(other.GameObject);

        protected override void OnCollisionEnter3D(Collision3D collision) => meddle?.Invoke(collision.Other.GameObject);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Everything_may_be_moved_switched_and_destroyed_at_any_time(int seed)
    {
        using Stage stage = Stage.Open(_ => { });
        var random = new Random(seed);
        List<GameObject> things = [];
        Box("ground", 0, -2, 30);
        Object("ground3d").Add(new BoxCollider3D { Size = new(30, 1, 30), Center = new(0, -2, 0) });
        for (int step = 0, made = 0; step < 1500; step++)
        {
            // Destroyed things compare equal to null and drop out here. Those below -20 are only
            // forgotten; they stay in the scene until the clean-up.
            things.RemoveAll(o => o == null || o.Position.Y < -20);
            while (things.Count < 50) things.Add(Make(made++));
            Meddle(Pick());
            stage.Steps();
        }
        foreach (GameObject o in World.Scenes.Roots().ToArray()) o.Destroy();
        stage.Steps(3);
        // With all roots destroyed, a second body or any joint left in a solver would have
        // outlived its object.
        Assert.Single(stage.World.Space2D.Solver.BodyList);
        Assert.Empty(stage.World.Space2D.Solver.JointList);
        Assert.Single(stage.World.Space3D.Solver.RigidBodies);

        GameObject Make(int i)
        {
            // The number decides the kind: 13 gets a parent, a circle, a body and a spring, while
            // 7 gets a parent and a solid sphere with a 3D body.
            GameObject? parent = i % 3 == 0 || things.Count == 0 ? null : Pick();
            GameObject o = Object($"o{i}", random.Next(-8, 8), random.Next(0, 8), parent == null ? null : parent);
            if (i % 7 == 0)
            {
                o.Add(new SphereCollider3D { IsTrigger = i % 2 == 0 });
                if (i % 3 != 0) o.Add<Rigidbody3D>();
            }
            else
            {
                if (i % 2 == 0) o.Add(new BoxCollider2D { IsTrigger = i % 5 == 0 });
                else o.Add(new CircleCollider2D { IsTrigger = i % 5 == 0 });
                if (i % 4 != 0) o.Add<Rigidbody2D>();
                // The new thing is not in the list yet, so it cannot be joined to itself.
                if (i % 6 == 1 && things.Count > 0)
                    o.Add(new SpringJoint2D { ConnectedBody = Pick().Get<Rigidbody2D>(), BreakForce = 200 });
            }
            o.Add<Meddler>(m => m.meddle = other =>
            {
                if (random.Next(10) == 0) Meddle(random.Next(2) == 0 ? other : m.GameObject);
            });
            return o;
        }

        GameObject Pick() => things[random.Next(things.Count)];

        void Meddle(GameObject o)
        {
            if (o == null || o.Name.StartsWith("ground")) return;
            // A case whose guard fails does nothing, such as 9 on a thing without a 2D body.
            switch (random.Next(14))
            {
                case 0: o.IsActive = !o.IsActive; break;
                case 1: o.Destroy(); break;
                case 2: o.DestroyNow(); break;
                case 3: o.Position = new(random.Next(-8, 8), random.Next(0, 8), 0); break;
                // Sizes are 0, 0.5 or 1, with x possibly mirrored, so colliders shrunk to nothing
                // occur too.
                case 4: o.LocalScale = new Vector3(random.Next(3) / 2f) * new Vector3(random.Next(2) * 2 - 1, 1, 1); break;
                // The guard keeps the tree of parents free of loops.
                case 5 when Pick() is var parent && parent != null && !parent.IsWithin(o): o.Parent = parent; break;
                case 6: o.Parent = null; break;
                case 7 when o.Get<Rigidbody2D>() is { } body: body.Enabled = !body.Enabled; break;
                case 8 when o.Get<Rigidbody2D>() is { } body: body.Kind = (BodyKind)random.Next(3); break;
                case 9 when o.Get<Rigidbody2D>() is { } body: body.IsSimulated = !body.IsSimulated; break;
                case 10 when o.Get<Rigidbody2D>() is { } body: body.Freeze = (Freeze2D)random.Next(8); break;
                case 11 when o.Get<Collider2D>() is { } collider: collider.IsTrigger = !collider.IsTrigger; break;
                case 12 when o.Get<ColliderBase>() is { } collider: collider.Enabled = !collider.Enabled; break;
                case 13: Physics2D.OverlapCircleAll(Vector2.Zero, 5); break;
            }
        }
    }
}
