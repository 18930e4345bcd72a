namespace Pao.Goos.Temple;

/// <summary>Two rooms like mirror images, but for one hole. What you can't do here, your twin does there.</summary>
sealed class Temple10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Swappers("seat-left", "seat-right");
        level.Button("sun-left", level.Door("door-right", staysOpen: true));
        level.Button("sun-right", level.Door("door-left", staysOpen: true));
    }
}
