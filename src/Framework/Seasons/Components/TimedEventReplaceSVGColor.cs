namespace Mox.Kaprio.Seasons;

/// <summary>Colours the picture on its object by the time of the year.</summary>
public sealed class TimedEventReplaceSVGColor : TimedEventKompo
{
    public Color defaultColor = Color.White;
    public Dictionary<ETimedEvents, Color> variantColors = [];

    public override void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath) =>
        Need<IColored>().Color = Choose(tes, variantColors, defaultColor);
}
