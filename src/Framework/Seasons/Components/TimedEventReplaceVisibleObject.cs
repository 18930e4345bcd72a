/*
 * Switches off the variants and the default that aren't chosen, then switches on the chosen one;
 * an empty entry for the highest event hides them all.
 */
namespace Mox.Kaprio.Seasons;

/// <summary>Shows one of several objects by the time of the year.</summary>
public sealed class TimedEventReplaceVisibleObject : TimedEventKompo
{
    public GameObject? defaultObject;
    public Dictionary<ETimedEvents, GameObject?> variantObjects = [];

    public override void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath)
    {
        GameObject? shown = Choose(tes, variantObjects, defaultObject);
        // One object may serve several events, so the chosen one is skipped by identity, not by
        // key.
        foreach (GameObject? o in variantObjects.Values.Append(defaultObject))
            if (o != null && o != shown)
                o.IsActive = false;
        if (shown != null) shown.IsActive = true;
    }
}
