namespace Pao.Goos.Temple;

/// <summary>
/// Four sun stones: behind a maze, a hand and a beam, and one to begin with. When each goo carries one, the great stone cat wakes and
/// purrs round the bath.
/// </summary>
sealed class Temple12 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1; // below stand the pots of the maze
        level.Maze("maze", columns: 2, rows: 3, walls: 2, [(1, 1, MazeScript.Side.Right)], delta: 4);
        level.StoneHand("hand");
        level.Lazor("beam", speed: 1.6f);

        GameObject paw = level.Door("paw", staysOpen: true), cat = level.Stage.Piece("great-cat-awake");
        cat.Add(new AudioSource { Clip = level.Sound("purr"), PlayOnAwake = true });
        cat.Add<SqueezeEffect>();
        foreach (GameObject shown in (GameObject[])[cat, level.Stage.Piece("shade")]) paw.Add(new EnablingScript { target = shown });
        foreach (GameObject stone in (GameObject[])[paw.Children[0], level.Stage.Piece("great-cat-asleep")])
            paw.Add(new EnablingScript { target = stone, disableOnActivation = true });
        level.Keys("sunstone", [.. Enumerable.Range(1, GooKind.All.Length).Select(i => $"sunstone-{i}")], calls: paw);
    }
}
