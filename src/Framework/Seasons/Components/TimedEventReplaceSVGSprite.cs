namespace Mox.Kaprio.Seasons;

/// <summary>Changes the picture on its object by the time of the year.</summary>
public sealed class TimedEventReplaceSVGSprite : TimedEventKompo
{
    public Sprite? defaultSprite;
    public required Dictionary<ETimedEvents, Sprite?> variantSprites;

    public override void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath)
    {
        IPictured picture = Need<IPictured>();
        picture.Sprite = Choose(tes, variantSprites, defaultSprite);
        (picture as Image)?.SetNativeSize();
    }
}
