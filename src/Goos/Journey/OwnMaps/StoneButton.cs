namespace Pao.Goos.Journey;

/// <summary>A level on its world's own map.</summary>
[Requires(typeof(LevelStone))]
public sealed class StoneButton : LevelButton
{
    const float LineTime = 0.3f, WakeTime = 1;

    public LevelStone stone = null!;

    public override bool levelActive => stone.IsUnlocked;

    public override bool IsPassed => stone.IsPassed;

    protected override string Key => stone.levelName;

    public override IEnumerator<Wait> Enter() => LevelLoadAnimation.LoadLevelDelayed(stone.levelName);

    protected override void Refuse() => stone.Snore();

    protected override IEnumerator<Wait> WakeUp()
    {
        yield return Wait.Seconds(LineTime);
        foreach (LevelNumbersLine line in levelNumbersLines.Where(line => line.to == this)) yield return Wait.For(line.AnimateLine());
        stone.WakeUp();
        yield return Wait.Seconds(WakeTime);
    }
}
