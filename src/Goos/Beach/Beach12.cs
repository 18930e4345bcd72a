namespace Pao.Goos.Beach;

/// <summary>A magnet snatches the pearl from whoever comes near. Carry it the long way, behind its back.</summary>
sealed class Beach12 : Level
{
    public override void Build(LevelBuilder level)
    {
        KeyMasterScript pearl = level.Keys("pearl", ["pearl"], opens: [level.Door("clam", staysOpen: true)]);
        level.Magnet("magnet", lane: "before its nose", pearl);
        level.Riddle.Extras.Add("before its nose"); // there is another way
    }
}
