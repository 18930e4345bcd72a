namespace Pao.Goos.Autumn;

/// <summary>Three ditches, but only two pumpkins. The third is left for bouncy to jump.</summary>
sealed class Autumn06 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Ditch("ditch-1", stone: "pumpkin-1");
        level.Stone("pumpkin-1");
        level.Ditch("ditch-2", stone: "pumpkin-2");
        level.Stone("pumpkin-2");
        level.Ditch("ditch-3");
        level.Jumptrack("jump", isTwoWay: false);
        GameObject wayOut = level.Door("geese-2", staysOpen: true);
        level.Button("button-1", opens: level.Door("geese", staysOpen: true)).targets.Add(wayOut);
        level.Riddle.Open("geese-2", now => now.IsPressed("button-1"));
        level.Riddle.Extras.Add("geese-2"); // so that bouncy doesn't bathe before he has opened the other door
    }
}
