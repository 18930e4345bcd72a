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
            var next = level.Scene.Add(new SequencerScript
            {
                sequenceArray = [.. rings.Select((ring, i) => level.Hotplate(ring, beat, notes[i]))],
            });
            level.Scene.Add(new TickScript { targets = [next.GameObject], interval = beat });
        }

        GameObject Hotplate(string mark, float beat, float note)
        {
            GameObject ring = level.Thing("hotplate", mark), heat = level.Scene.Add("heat", ring), hot = ring.FindAnywhere("hotplate-hot")!;
            heat.Layer = GooLayers.Touchable;
            heat.Add(new CircleCollider2D { Radius = level.Plan.Reach(mark), IsTrigger = true });
            heat.Add(new AudioSource { Clip = level.Sound("puff") });
            heat.Add(new RepulsionScript { forceMultiplier = 420 });
            ring.Add(new AudioSource { Clip = level.Sound("flower"), Pitch = note, Volume = 0.4f }); // they sing for ever
            level.Light(ring, 5);
            level.Light(hot, 10);
            ring.Add(new HotplateScript
            {
                glowTime = beat,
                heat = heat,
                cold = ring.FindAnywhere("hotplate-cold")!,
                hot = hot,
            });
            return ring;
        }
    }
}
