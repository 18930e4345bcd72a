namespace Mox.Kaprio.Papyrus;

/// <summary>The words of a snapshot's file, and of what the next state hears of it.</summary>
public static class PapyrusConstants
{
    public const string KEY_NAME = "name";
    public const string KEY_PREFAB_LIBRARY_PATH = "prefabLibraryPath";
    public const string KEY_TRANSFORM = "transform";
    public const string KEY_CANVAS = "canvas";
    public const string KEY_CHILDREN = "children";

    public const string KEY_LOCAL_POSITION = "localPosition";
    public const string KEY_LOCAL_ROTATION = "localRotation";
    public const string KEY_LOCAL_SCALE = "localScale";
    public const string KEY_SIZE_DELTA = "sizeDelta";

    public const string KEY_OVERRIDE_SORTING = "overrideSorting";
    public const string KEY_SORTING_LAYER = "sortingLayer";
    public const string KEY_SORTING_ORDER = "sortingOrder";

    public const string STATE_SUBPARAMETER_FILENAME = "filename";
    public const string STATE_SUBPARAMETER_PREFAB_RESOURCE_PATH = "prefabResourcesPath";
}
