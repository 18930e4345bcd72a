namespace Pao.Platformer;

/// <summary>A hollow in a picture that one goo fits into. It glows as soon as that one has lain in it.</summary>
public sealed class HollowScript : Component, ISignals
{
    public string goo = "";
    public GameObject glow = null!, target = null!;
    public Clip? sound;

    public bool IsFilled { get; private set; }

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate)];

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsFilled || other.GameObject.Name != goo) return;
        IsFilled = glow.IsActive = true;
        Sound.Play(sound);
        glow.PunchScale(0.3f, 0.7f);
        target.Send(Messages.Activate);
    }
}

public static class PictureBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>
        /// A picture that lacks four pieces, and each goo is one of them. Their marks are circles like "hollow BouncyGoo".
        /// When it is whole, the bath comes forth, which lies under all of it.
        /// </summary>
        /// <param name="alive">What then appears in the picture: a piece of the level's drawing, not displayed at first.</param>
        /// <param name="needs">A deed without which nobody fits.</param>
        public void Picture(GameObject alive, string? needs = null)
        {
            GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
            (bath.IsActive, bath.Children[0].IsActive) = (false, true);
            GameObject gate = level.Scene.Add("picture");
            GameObject show = level.Scene.Add("show");
            show.Add<EnablingScript>(e => e.target = bath);
            show.Add<EnablingScript>(e => e.target = alive);
            gate.Add<TriggerGateScript>(g => (g.targets, g.activationThreshold) = ([show], GooKind.All.Length));
            foreach (GooKind kind in GooKind.All) level.Hollow("hollow " + kind.Name, kind.Name, gate, needs);
            level.Riddle.IsSolved = now => GooKind.All.All(kind => now.IsDone(kind.Name + " fits"));
        }

        void Hollow(string mark, string goo, GameObject target, string? needs)
        {
            level.Riddle.When(mark, goo, (now, _) => needs is null || now.IsDone(needs) ? now.Do(goo + " fits") : now);
            GameObject hollow = level.Scene.Add(mark, level.Things);
            hollow.Position = new Vector3(level.Plan.Spot(mark), 0);
            level.Area(hollow);
            GameObject glow = level.Look("glow", hollow);
            glow.IsActive = false;
            var script = hollow.Add<HollowScript>(h => (h.goo, h.glow, h.target, h.sound) = (goo, glow, target, level.Sound("fits")));
            level.Riddle.Sign(goo + " fits", () => script.IsFilled);
        }
    }
}
