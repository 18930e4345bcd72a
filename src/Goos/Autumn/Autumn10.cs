namespace Pao.Goos.Autumn;

/// <summary>Snail slime and honey slow bouncy down. Find the dry run-up to the jump.</summary>
sealed class Autumn10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Slime("slime");
        level.Honey("honey");
        DitchScript ditch = level.Ditch("ditch", stone: "pumpkin");
        GameObject pumpkin = level.Stone("pumpkin"), geese = level.Door("geese", staysOpen: true);
        level.Jumptrack("jump");
        (ditch.jumptrack1, ditch.jumptrack2) = (level.Things.Find("jump 0"), level.Things.Find("jump 1")); // now he can walk
        level.Jumptrack("way-back"); // from the far bank to the crystal
        // The geese have waited for somebody to build a bridge.
        level.Scene.Add<TriggerOnAllDisabled>(sunk =>
            (sunk.triggerObjects, sunk.triggerTarget, sunk.commandName) = ([pumpkin], geese, Messages.Activate));
        level.Riddle.Open("geese", now => now.IsDone(StoneBuilding.StoneIsThere("pumpkin")));
        level.Riddle.Extras.Add("geese"); // they only see to it that bouncy builds it before he bathes
    }
}
