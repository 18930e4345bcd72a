namespace Pao.Goos;

/// <summary>A net that holds everybody but the bouncy goo, who bursts it.</summary>
public sealed class WebScript : Component
{
    public GameObject look = null!;
    public Collider2D solid = null!;
    public ParticleSystem shreds = null!;
    public Clip? twang, hold;

    Vector3 size;

    public bool IsTorn => solid.IsTrigger;

    /// <summary>Also what a blast does.</summary>
    public void Explode()
    {
        if (IsTorn) return;
        solid.IsTrigger = true;
        Sound.Play(twang);
        shreds.Emit(16);
        look.ScaleTo(Axis.Y, 0.05f, 0.3f, Ease.InBack);
        look.FadeTo(0, 0.5f, Ease.InQuad);
    }

    /// <summary>Whole again.</summary>
    public void PlayCreationSound()
    {
        solid.IsTrigger = false;
        Sound.Play(hold);
        look.ScaleTo(size, 0.5f, Ease.OutElastic);
        look.FadeTo(1, 0.2f);
    }

    protected override void Awake() => size = look.LocalScale;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsTorn || other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == "BouncyGoo")
        {
            other.GameObject.Send(Messages.PlaySound, "WallDestroyed");
            Explode();
            return;
        }
        Sound.Play(hold);
        look.PunchScale(new Vector3(0, 0.2f, 0), 0.6f);
        other.GameObject.Send(Messages.PlaySound, "Web");
        other.GameObject.Send(Messages.ReactToWeb, GameObject);
    }
}

public static class WebBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="mendedUntil">Somebody mends it again and again until this is done.</param>
        public WebScript Web(string mark, string? mendedUntil = null)
        {
            string torn = mark + " torn";
            // He bursts it in passing, and is through before it is mended.
            level.Riddle.AddGate(mark, letsThrough: mendedUntil is null ? null : "BouncyGoo");
            level.Riddle.OpenFromSides(mark, torn, "BouncyGoo", (now, _) => mendedUntil is null || now.IsDone(mendedUntil));

            WebScript web = level.Net(mark);
            level.Riddle.Sign(torn, () => web.IsTorn);
            return web;
        }

        /// <summary>One that is no riddle by itself.</summary>
        internal WebScript Net(string mark)
        {
            GameObject web = level.Thing("web", mark);
            Collider2D solid = level.Bar(web, 0.5f);
            GameObject feeler = level.Feeler(web, 1.8f);
            return feeler.Add<WebScript>(w =>
            {
                (w.look, w.solid, w.shreds) = (web.Children[0], solid, level.Crumbs(web, "shred"));
                (w.twang, w.hold) = (level.Sound("twang"), level.Sound("web"));
            });
        }
    }
}
