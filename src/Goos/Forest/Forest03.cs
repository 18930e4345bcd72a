namespace Pao.Goos.Forest;

/// <summary>The door is a sleeping worm. Sticky rolls over the button; it wakes and stays curled up.</summary>
sealed class Forest03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject worm = level.Door("worm", staysOpen: true);
        level.Pantry(level.VineDoor("vine", isSpringy: true).GameObject, level.Button("button-1", opens: worm));
    }
}
