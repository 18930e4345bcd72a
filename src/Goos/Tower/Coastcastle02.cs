namespace Pao.Goos.Tower;

/// <summary>Step into the revolving door, and it lets you out one side further on. Step in again.</summary>
sealed class Coastcastle02 : Level
{
    const float Left = 180;

    public override void Build(LevelBuilder level) => level.RevolvingDoor("hatch", from: Left, landing: "landing");
}
