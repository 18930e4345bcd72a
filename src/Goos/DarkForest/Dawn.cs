namespace Pao.Goos.DarkForest;

/// <summary>The night rolls up like a blind, and the bats go home.</summary>
sealed class Dawn : Component
{
    const float Pause = 1, Rolling = 3.2f;

    public required Darkness night;

    /// <summary>The blind's lower edge.</summary>
    public required GameObject rod;

    /// <summary>As grey as everywhere. It goes up with the blind, and below it is the grove in all its colours.</summary>
    public required GameObject floor;

    public required GameObject bats;
    public required Clip song;

    public void Begin() => CallLater(nameof(RollUp), Pause);

    void RollUp()
    {
        Sound.Play(song);
        rod.IsActive = true;
        rod.PutAt(Darkness.PaintOrder + 1);
        foreach (GameObject rising in (GameObject[])[rod, floor])
            rising.MoveBy(new Vector3(0, LevelPlan.Height, 0), Rolling, Ease.InOutSine);
        night.RollUp(Rolling);
        bats.Send(Messages.Activate);
    }
}
