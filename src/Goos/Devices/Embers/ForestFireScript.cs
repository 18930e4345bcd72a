namespace Pao.Goos;

/// <summary>A fire that is afraid of some goos. All others make it laugh, and it puffs them back.</summary>
public sealed class ForestFireScript : Component
{
    const float Puff = 700;

    /// <summary>Hears that somebody came whom it fears.</summary>
    public GameObject flame = null!;

    public bool sturdyCanExtinguish, stickyCanExtinguish, bouncyCanExtinguish, gooeyCanExtinguish;
    public GameObject look = null!;
    public Clip? laugh;

    bool isOut;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (isOut || goo.Tag != "Goo") return;
        isOut = goo.Name switch
        {
            "SturdyGoo" => sturdyCanExtinguish,
            "StickyGoo" => stickyCanExtinguish,
            "BouncyGoo" => bouncyCanExtinguish,
            "GooeyGoo" => gooeyCanExtinguish,
            _ => false,
        };
        if (isOut)
        {
            flame.Send(Messages.Activate);
            return;
        }
        Sound.Play(laugh);
        look.PunchScale(0.15f, 0.6f);
        goo.Send(Messages.NudgeRaw, Vector2.Normalize((goo.Position - Position).ToVector2()) * Puff);
    }
}

/// <summary>The nearer it comes, the more it trembles.</summary>
public sealed class ShiverScript : Component
{
    const float Beat = 0.3f, Near = 6, Most = 9;

    public GameObject look = null!, feared = null!;

    protected override void Start() => CallRepeatedly(nameof(Shiver), Beat, Beat);

    void Shiver()
    {
        float nearness = 1 - Vector3.Distance(feared.Position, Position) / Near;
        if (nearness > 0 && look.IsActive) look.ShakeRotation(Most * nearness, Beat);
    }
}

public static class ShyFireBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>It bars the way, and can't take its eyes off the one whom it fears.</summary>
        /// <param name="mark">A line.</param>
        public void ShyFire(string mark, string afraidOf)
        {
            string gone = mark + " is out";
            level.Riddle.OpenFromSides(mark, gone, afraidOf);

            GameObject fire = level.Thing("fire", mark, isUpright: true), lit = fire.FindAnywhere("fire-lit")!;
            Collider2D solid = level.Bar(fire, 0.8f);
            level.Light(lit, 9);
            GameObject flame = level.Scene.Add("flame", fire), feeler = level.Feeler(fire, 2.5f);
            flame.LocalPosition = feeler.LocalPosition;
            var script = flame.Add<FlameScript2>(f =>
            {
                (f.canBeExtinguished, f.smoulderTime, f.impediment) = (false, 0, solid);
                (f.burning, f.smoulder, f.smoke) = (lit, fire.FindAnywhere("fire-out"), level.Crumbs(flame, "smoke"));
                f.extinguishSound = level.Sound("psst");
            });
            flame.Add<ConverterScript>(c => (c.target, c.activationTo) = (flame, Messages.LightOff));
            level.Riddle.Sign(gone, () => !script.isLit);

            feeler.Add<ForestFireScript>(f =>
            {
                (f.flame, f.look, f.laugh) = (flame, lit, level.Sound("laugh"));
                (f.sturdyCanExtinguish, f.stickyCanExtinguish) = (afraidOf == "SturdyGoo", afraidOf == "StickyGoo");
                (f.bouncyCanExtinguish, f.gooeyCanExtinguish) = (afraidOf == "BouncyGoo", afraidOf == "GooeyGoo");
            });
            fire.FindAnywhere("iris-" + afraidOf.ToLowerInvariant())!.IsActive = true; // he is mirrored in its eyes
            GameObject pupils = fire.FindAnywhere("fire-pupils")!;
            level.WhenGoosAreThere(goos =>
            {
                GameObject feared = goos[GooKind.IndexOf(afraidOf)];
                feeler.Add<EyeScript>(e => (e.pupil, e.pupilMoveRange, e.target) = (pupils, 0.11f, feared));
                feeler.Add<ShiverScript>(s => (s.look, s.feared) = (lit, feared));
            });
        }
    }
}
