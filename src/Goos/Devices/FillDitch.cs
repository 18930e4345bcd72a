namespace Pao.Goos;

/// <summary>A hole that nobody gets past, until a stone is pushed against it and tumbles in.</summary>
public sealed class FillDitch : Component
{
    /// <summary>In units a second.</summary>
    public float pushPower = 9;

    public Collider2D myCollider = null!;
    public GameObject spriteOpen = null!, spriteFull = null!;
    public ParticleSystem puffEffect = null!;
    public Clip? fillSound;

    GameObject? boulder;

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (boulder is not null || collision.OtherBody is not { } body || body.GameObject.Tag != "Boulder") return;
        boulder = body.GameObject;
        myCollider.Enabled = false;
        body.Velocity = Vector2.Normalize((Position - boulder.Position).ToVector2()) * pushPower;
        puffEffect.Emit(14);
        Sound.Play(fillSound);
        StartRoutine(Fill(boulder));
    }

    IEnumerator<Wait> Fill(GameObject boulder)
    {
        yield return Wait.For(BoulderFall.Sink(boulder));
        (spriteOpen.IsActive, spriteFull.IsActive) = (false, true);
        spriteFull.PunchScale(0.15f, 0.6f);
    }
}

public static class PitBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle as large as the hole. The world's look has the parts "-open" and "-full".</param>
        public FillDitch Pit(string mark)
        {
            GameObject pit = level.Thing("pit", mark);
            pit.Layer = GooLayers.Wall;
            var rim = pit.Add<CircleCollider2D>(c => c.Radius = level.Plan.Reach(mark));
            return pit.Add<FillDitch>(f =>
            {
                (f.myCollider, f.spriteOpen, f.spriteFull) = (rim, pit.FindAnywhere("pit-open")!, pit.FindAnywhere("pit-full")!);
                (f.puffEffect, f.fillSound) = (level.Crumbs(pit, "breath"), level.Sound("fill"));
            });
        }

        /// <summary>Round, and free to roll wherever goos push it.</summary>
        /// <param name="mark">A circle as large as it is.</param>
        internal GameObject LooseStone(string mark, string look, float mass = 2)
        {
            GameObject stone = level.Thing(look, mark);
            (stone.Tag, stone.Layer) = ("Boulder", GooLayers.Boulder);
            stone.Add<Rigidbody2D>(b => (b.Mass, b.Drag, b.AngularDrag, b.IsSmooth) = (mass, 1.5f, 2, true));
            stone.Add<CircleCollider2D>(c => c.Radius = level.Plan.Reach(mark));
            return stone;
        }
    }
}
