namespace Pao.Goos;

/// <summary>Sleepy embers. Whoever steps on them is puffed far away; the bouncy one only hops.</summary>
public sealed class FireRingScript : Component
{
    /// <summary>Seconds in which bouncy can cross before they puff again.</summary>
    const float OutOfBreath = 1.5f;

    public float lifetime = 0.6f, bouncyForceMultiplier = 60, otherGooForceMultiplier = 2600;

    /// <summary>The circle of small flames that shoots up.</summary>
    public GameObject flames = null!;

    public GameObject look = null!;
    public Clip? puff;

    double calmUntil;

    protected override void Awake() => flames.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        bool hops = goo.Name == "BouncyGoo";
        if (goo.Tag != "Goo" || hops && Time.Now < calmUntil) return;
        Sound.Play(puff);
        look.PunchScale(0.3f, 0.5f);
        flames.IsActive = true;
        flames.ScaleFrom(0.4f, 0.25f, Ease.OutBack);
        CancelCalls(nameof(CalmDown));
        CallLater(nameof(CalmDown), lifetime);

        Vector2 away = (goo.Position - Position).ToVector2();
        if (away != Vector2.Zero) away.Normalize();
        if (hops)
        {
            calmUntil = Time.Now + OutOfBreath;
            goo.Send(Messages.Jump);
            other.Body?.AddForce(away * bouncyForceMultiplier);
        }
        else goo.Send(Messages.NudgeRaw, away * otherGooForceMultiplier);
    }

    void CalmDown() => flames.IsActive = false;
}

public static class FireRingBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Embers that only bouncy gets across.</summary>
        /// <param name="mark">A line with a heap of them on each corner, at most 160 apart.</param>
        public void Embers(string mark)
        {
            level.Riddle.AddGate(mark, letsThrough: "BouncyGoo");
            level.Riddle.Extras.Add(mark);
            foreach ((int i, Vector2 place) in level.Plan.Line(mark).Distinct().Index()) level.FireRing($"{mark} {i}", place);
        }

        public FireRingScript FireRing(string name, Vector2 place)
        {
            const int count = 8;
            const float radius = 1.1f;
            GameObject ring = level.Scene.Add(name, level.Things), flames = level.Scene.Add("flames", ring);
            (ring.Position, ring.Layer) = (new Vector3(place, 0), GooLayers.Touchable);
            ring.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (radius, true));
            GameObject look = level.Look("embers", ring);
            look.LocalAngle = Chance.Float(-25, 25);
            level.Light(ring, 5);
            for (int i = 0; i < count; i++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / count);
                level.Look("flicker", flames).LocalPosition = new Vector3(cos, sin, 0) * radius;
            }
            level.Light(flames, 8);
            return ring.Add<FireRingScript>(r => (r.flames, r.look, r.puff) = (flames, look, level.Sound("puff")));
        }
    }
}
