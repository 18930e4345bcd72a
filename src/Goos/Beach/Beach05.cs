namespace Pao.Goos.Beach;

/// <summary>A sand whirl drags sticky into its middle. Fine: there lies the plug that stops it.</summary>
sealed class Beach05 : Level
{
    public override void Build(LevelBuilder level) => level.Whirl("whirl", behind: "far side");
}
