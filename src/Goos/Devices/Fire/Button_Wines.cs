namespace Pao.Goos;

/// <summary>A button that roots have tied up. Once they are gone, whoever comes anew presses it.</summary>
public sealed class Button_Wines : TriggerScript2
{
    public FlameRoots rootsOnButton = null!;

    protected override void TriggerOn()
    {
        if (rootsOnButton.purged) base.TriggerOn();
        else rootsOnButton.Resist();
    }
}
