using Pao.Shell.Snowman;

namespace Pao.Rooms.Snowfield;

/// <summary>Wears what a child put on the snowman last.</summary>
public sealed class SnowmanController : Component
{
    /// <summary>All that can be worn. They are found by their names.</summary>
    public required List<GameObject> prefabs;

    /// <summary>Named after the slots.</summary>
    public required GameObject[] attachables;

    List<string> _categories = [];

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Whoever taps on while he speaks hears him out.</summary>
    public void OnTouch()
    {
        if (!Audio.IsPlaying) Audio.Play();
    }

    protected override void Awake()
    {
        _categories = [SnowmanFigure.Face, SnowmanFigure.Arms, SnowmanFigure.Accessories, SnowmanFigure.Body];
    }

    protected override void Start()
    {
        if (!Preferences.Has(SavedSnowman.Exists)) return;
        foreach (string slot in _categories) Dress(slot, Array.Find(attachables, place => place.Name == slot)!);
    }

    void Dress(string slot, GameObject place)
    {
        place.ClearChildren();
        if (Preferences.Has(SavedSnowman.Empty(slot))) return;
        string name = Preferences.GetString(SavedSnowman.Template(slot));
        // An older snowman may have worn something that no longer exists.
        if (prefabs.Find(prefab => prefab.Name == name) is not { } template) return;

        GameObject worn = template.Copy(place);
        place.LocalPosition = ExtendedPlayerPrefs.GetVector3(SavedSnowman.Position(slot));
        place.LocalRotation = ExtendedPlayerPrefs.GetQuaternion(SavedSnowman.Rotation(slot));
        if (slot != SnowmanFigure.Arms) return;
        for (int arm = 0; arm < 2; arm++) worn.Children[arm].LocalRotation = ExtendedPlayerPrefs.GetQuaternion(SavedSnowman.Arm(arm + 1));
    }
}
