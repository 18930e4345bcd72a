namespace Pao.Goos;

/// <summary>A narrow neck that only the gooey goo slips through: it holds him for a moment, and lets him go with a plop.</summary>
public sealed class FunnelScript : Component
{
    const float PauseTime = 0.3f;

    public GameObject look = null!;
    public ParticleSystem pSys = null!;
    public Clip? plop, clink;

    float enteredFrom;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        enteredFrom = SideOf(other);
        if (other.GameObject.Name == "GooeyGoo") return;
        Sound.Play(clink);
        look.ShakeRotation(3, 0.4f);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name != "GooeyGoo" || SideOf(other) == enteredFrom) return;
        other.GameObject.Send(Messages.GooeyEnterFunnel, PauseTime);
        look.PunchScale(0.14f, PauseTime);
        CallLater(nameof(Plop), PauseTime);
    }

    void Plop()
    {
        Sound.Play(plop);
        pSys.Emit(10);
    }

    float SideOf(Collider2D goo) => MathF.Sign(Vector3.Dot(goo.GameObject.Position - Position, GameObject.WorldMatrix.Right));
}

public static class FunnelBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>It lies over the goos.</summary>
        /// <param name="mark">A line through a gap of 70 in the level's walls; the level draws it.</param>
        public FunnelScript Funnel(string mark)
        {
            GameObject funnel = level.Thing("funnel", mark);
            Vector2[] line = level.Plan.Line(mark);
            GameObject middle = level.Scene.Add(mark + " middle", level.Things);
            (middle.Position, middle.Layer) = (new Vector3((line[0] + line[^1]) / 2, 0), GooLayers.Touchable);
            middle.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(line[^1].Y - line[0].Y, line[^1].X - line[0].X));
            middle.Add<BoxCollider2D>(c => (c.Size, c.IsTrigger) = (new Vector2(level.Plan.Length(mark), 1.2f), true));
            level.WhenGoosAreThere(_ => funnel.SetParent(level.Scene.Add("over the goos")));
            return middle.Add<FunnelScript>(f =>
            {
                (f.look, f.pSys) = (funnel.Children[0], level.Crumbs(middle, "breath"));
                (f.plop, f.clink) = (level.Sound("plop"), level.Sound("clink"));
            });
        }
    }
}
