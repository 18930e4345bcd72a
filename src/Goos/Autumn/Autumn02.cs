namespace Pao.Goos.Autumn;

/// <summary>Sturdy stamps on the plate, and a conker shakes loose and rolls down onto the button.</summary>
sealed class Autumn02 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Button("button-1", opens: level.Door("geese"));
        GameObject conker = level.Stone("conker", looks: level.Stage.Piece("chestnut"));
        level.StampingPlate("plate", "conker", conker);
        level.Riddle.Open("geese", now => now.IsDone(StoneBuilding.StoneIsThere("conker")));
    }
}
