namespace Pao.Platformer.Castle;

/// <summary>Gooey crawls into a pipe and pops out behind the wall, beside the button.</summary>
sealed class Castle03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Pipe("pipe");
        level.Button("button-1", opens: level.Door("door", staysOpen: true));
    }
}
