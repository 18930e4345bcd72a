namespace Pao.Goos.Beach;

/// <summary>A hermit crab sits in the door of his house, and in its middle is the bath. Tickle his claw, and he ducks away.</summary>
sealed class Beach08 : Level
{
    public override void Build(LevelBuilder level) => level.Button("button-1", opens: level.Door("hermit", staysOpen: true));
}
