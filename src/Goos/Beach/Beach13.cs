namespace Pao.Goos.Beach;

/// <summary>The roundabout starts when both seats are taken. Ride with a key, and unlock what nobody can reach.</summary>
sealed class Beach13 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Carousel("seat-a", "seat-b");
        GameObject chair = level.Door("chair", staysOpen: true);
        level.Keyhole("keyhole", level.Key("key"), opens: chair);
    }
}
