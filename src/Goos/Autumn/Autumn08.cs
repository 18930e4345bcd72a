namespace Pao.Goos.Autumn;

/// <summary>Pinball! Springs throw bouncy from bumper to bumper into the basket with the button.</summary>
sealed class Autumn08 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject lid = level.Door("lid");
        level.Button("button-2", opens: lid);
        level.Riddle.Extras.Add("lid"); // over the crystal
        level.Pinball("flight", into: "button-1", lid, pastDoor: "dive");
        level.Pinball("way-out");
        level.Button("button-1", opens: level.Door("geese", staysOpen: true));
    }
}
