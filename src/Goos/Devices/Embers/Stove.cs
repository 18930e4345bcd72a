namespace Pao.Goos;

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
            ring.Add<HotplateScript>(h =>
            {
                h.glowTime = beat;
                h.heat = heat;
                h.cold = ring.FindAnywhere("hotplate-cold")!;
                h.hot = hot;
            });
            return ring;
        }
    }
}
