namespace Pao.Goos.Journey;

/// <summary>A level on its world's own map.</summary>
[Requires(typeof(LevelStone))]
public sealed class StoneButton : LevelButton
{
    public required LevelStone stone;

    public override bool levelActive => stone.IsUnlocked;

    public override bool IsPassed => stone.IsPassed;

    public override IEnumerator<Wait> Enter() => LevelLoadAnimation.LoadLevelDelayed(stone.levelName);

    protected override void Refuse() => stone.Snore();
}
