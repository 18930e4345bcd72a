namespace Pao.Goos.Castle;

/// <summary>A cuckoo clock in pieces. Shove three gears onto their axles, and the cuckoo takes a bath.</summary>
sealed class CastlePuzzle : Level
{
    static readonly string[] cogs = ["cog-1", "cog-2", "cog-3"];

    public override void Build(LevelBuilder level)
    {
        GameObject door = level.Door("door", staysOpen: true, limit: cogs.Length), cuckoo = level.Stage.Piece("cuckoo");
        door.Add(new EnablingScript { target = cuckoo, triggerLimit = cogs.Length });
        cuckoo.Add(new AudioSource { Clip = level.Sound("cuckoo"), PlayOnAwake = true });
        cuckoo.Add<SqueezeEffect>();
        for (int i = 0; i < cogs.Length; i++) level.LooseCog(cogs[i], door, level.ShowGear($"gear-{i + 1}", i == 1 ? -70 : 70));
        level.Riddle.Open("door", now => cogs.All(cog => now.IsDone(StoneBuilding.StoneIsThere(cog))));
    }
}
