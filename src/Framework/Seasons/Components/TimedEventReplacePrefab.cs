/*
 * Replaces its child copy at each notification: old copies are found by their fixed name and
 * destroyed, then the chosen template is copied under the object, or none if Choose gives null.
 */
namespace Mox.Kaprio.Seasons;

/// <summary>Holds a copy of the template that belongs to the time of the year.</summary>
public sealed class TimedEventReplacePrefab : TimedEventKompo
{
    const string InstanceName = "instance(DO_NOT_EDIT)";

    public PrefabReference? defaultPrefab;
    public Dictionary<ETimedEvents, GameObject?> variations = [];

    public override void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath)
    {
        // Collected into an array first, since destroying changes the children being walked.
        foreach (GameObject child in GameObject.Children.Where(child => child.Name == InstanceName).ToArray())
            if (callPath == ECallPath.EditorSpecialFlow) child.DestroyNow();
            else child.Destroy();

        GameObject? template = Choose(tes, variations, defaultPrefab is null ? null : (GameObject)defaultPrefab);
        if (template != null) template.Copy(GameObject).Name = InstanceName;
    }
}
