namespace Pao.Goos.Beach;

/// <summary>A hermit crab sits in the door of his house, and the bath is in its middle. Tickle his claw: he laughs, and ducks away.</summary>
sealed class Beach08 : Level
{
    public override void Build(LevelBuilder level) => level.Button("button-1", opens: level.Door("hermit", staysOpen: true));
}
