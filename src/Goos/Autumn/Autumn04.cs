namespace Pao.Goos.Autumn;

/// <summary>The gate is shut because a pumpkin lies on its button. Roll it off!</summary>
sealed class Autumn04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject geese = level.Door("geese");
        geese.Need<DoorScript2>().isOpenByDefault = true;
        // Its rim looks out from under the pumpkin.
        TriggerScript2 button = level.PlainButton("button-1", geese);
        button.GameObject.Children[0].LocalScale *= 1.5f;
        // Who lies down there once more shuts the gate, and opens the crystal's.
        GameObject pantry = level.Door("pantry");
        button.targets.Add(pantry);
        level.Riddle.Open("pantry", now => !now.IsDone(StoneBuilding.StoneIsThere("pumpkin")) || now.IsPressed("button-1"));
        level.Riddle.Extras.Add("pantry");
        level.Stone("pumpkin");
        level.Riddle.Open("geese", now => now.IsDone(StoneBuilding.StoneIsThere("pumpkin")) && !now.IsPressed("button-1"));
    }
}
