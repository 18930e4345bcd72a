namespace Pao.Goos.Peak;

/// <summary>Four rooms in a ring. Everybody can only let the next neighbour in, so the last one has to come all the way round.</summary>
sealed class Hybrid11 : Level
{
    public override void Build(LevelBuilder level)
    {
        for (int room = 1; room <= 4; room++) level.Button($"button-{room}", opens: level.Door($"seal-{room}"));
    }
}
