namespace Pao.Goos.Forest;

/// <summary>No room for a run-up! But the shut door before the bath is springy and kicks bouncy over the ditch, to its button.</summary>
sealed class Forest12 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Ditch("ditch");
        level.Jumptrack("jump");
        GameObject worm = level.SpringyDoor("worm", jump: "jump", staysOpen: true);
        level.Button("button-1", opens: worm);
    }
}
