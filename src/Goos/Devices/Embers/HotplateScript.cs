namespace Pao.Goos;

/// <summary>A ring of a stove. It glows for a beat when its turn comes, and puffs off whoever sits on it.</summary>
public sealed class HotplateScript : Component
{
    public float glowTime = 1.7f;

    /// <summary>Pushes everybody away while it is there.</summary>
    public GameObject heat = null!;

    public GameObject cold = null!, hot = null!;

    public void Activate()
    {
        Show(true);
        Need<AudioSource>().Play();
        hot.PunchScale(0.08f, 0.5f);
        CallLater(nameof(CoolDown), glowTime);
    }

    protected override void Awake() => Show(false);

    void CoolDown() => Show(false);

    void Show(bool isHot) => (heat.IsActive, hot.IsActive, cold.IsActive) = (isHot, isHot, !isHot);
}

public static class StoveBuilding
{
    /// <summary>The rings sing a chord.</summary>
    static readonly float[] notes = [1, 1.25f, 1.5f, 2];

    extension(LevelBuilder level)
    {
        /// <summary>Rings that glow one after the other, for ever. To the riddle they aren't there: their time passes.</summary>
        /// <param name="rings">Circles as large as they are.</param>
        public void Stove(float beat, params string[] rings)
        {
            var next = level.Scene.Add<SequencerScript>(s =>
                s.sequenceArray = [.. rings.Select((ring, i) => level.Hotplate(ring, beat, notes[i]))]);
            level.Scene.Add<TickScript>(t => (t.targets, t.interval) = ([next.GameObject], beat));
        }

        GameObject Hotplate(string mark, float beat, float note)
        {
            GameObject ring = level.Thing("hotplate", mark), heat = level.Scene.Add("heat", ring), hot = ring.FindAnywhere("hotplate-hot")!;
            heat.Layer = GooLayers.Touchable;
            heat.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (level.Plan.Reach(mark), true));
            heat.Add<AudioSource>(a => a.Clip = level.Sound("puff"));
            heat.Add<RepulsionScript>(r => r.forceMultiplier = 420);
            ring.Add<AudioSource>(a => (a.Clip, a.Pitch) = (level.Sound("flower"), note));
            level.Light(ring, 5);
            level.Light(hot, 10);
            ring.Add<HotplateScript>(h => (h.glowTime, h.heat, h.cold, h.hot) = (beat, heat, ring.FindAnywhere("hotplate-cold")!, hot));
            return ring;
        }
    }
}
