namespace Pao.Goos.Peak;

/// <summary>Four rooms in a ring, and everybody can only let in a neighbour. The last seal lies down again when nobody drums.</summary>
sealed class Hybrid11 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        for (int room = 1; room <= 4; room++) level.Button($"button-{room}", opens: level.Door($"seal-{room}", staysOpen: room < 4));
    }
}
