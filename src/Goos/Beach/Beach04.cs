namespace Pao.Goos.Beach;

/// <summary>Gooey slips down a bottle's neck to fetch the key for the chest in sturdy's way.</summary>
sealed class Beach04 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject chest = level.Door("chest", staysOpen: true);
        level.Key("key", chest);
        level.Funnel("neck");
    }
}
