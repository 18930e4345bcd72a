namespace Pao.Racing;

/// <summary>All beetles come back to sleep.</summary>
[Requires(typeof(Dozing))]
public sealed class ResetProgressButton : ScreenButton
{
    /// <summary>Only once a grown-up has answered.</summary>
    public void Press()
    {
        if (Need<Dozing>().isDisabled) GameObject.ShakeRotation(5, 0.4f);
        else PressButton();
    }

    protected override void Leave()
    {
        PersistentStatsController.ClearAndResetPlayerStats();
        base.Leave();
    }
}
