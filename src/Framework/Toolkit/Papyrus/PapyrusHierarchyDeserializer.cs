using Mox.Kaprio.JSON;
using static Mox.Kaprio.Papyrus.PapyrusConstants;

namespace Mox.Kaprio.Papyrus;

/// <summary>Rebuilds a snapshot from templates.</summary>
public static class PapyrusHierarchyDeserializer
{
    public delegate void CallOnEachGameObject(GameObject go);

    /// <param name="callOnEachGameObject">Hears of every object once all below it stands.</param>
    /// <returns>False when there is no such snapshot or it is damaged. What was built before the damage stays.</returns>
    public static bool Deserialize(string filename, GameObject deserializeTo, CallOnEachGameObject? callOnEachGameObject = null)
    {
        string path = PapyrusVault.GetLibrarySerializationPath(filename);
        if (!File.Exists(path))
        {
            LogUtils.Log($"Trying to load {filename} but it does not exist. Silent fail.");
            return false;
        }
        LogUtils.Log("Loading " + path);
        try
        {
            DeserializeNode(JSONWrapper.Deserialize<NodeDictionary>(File.ReadAllText(path))!, deserializeTo, callOnEachGameObject, null);
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e, $"The snapshot {path} could not be rebuilt", deserializeTo);
            return false;
        }
    }

    /// <summary>An object without a template is left out, with all below it.</summary>
    public static void DeserializeNode(
        NodeDictionary nodeDict, GameObject nodeParent, CallOnEachGameObject? callOnEachGameObject, string? resourcesPath)
    {
        string name = nodeDict.Get<string>(KEY_NAME);
        if (nodeDict.ContainsKey(KEY_PREFAB_LIBRARY_PATH))
        {
            resourcesPath = nodeDict.Get<string>(KEY_PREFAB_LIBRARY_PATH);
            PapyrusLibrary.Instance.AddShelf(resourcesPath);
        }
        if (!PapyrusLibrary.Instance.TakeCopy(resourcesPath!, name, nodeParent, out GameObject? copy)) return;

        copy.Name = name;
        // A canvas that is new takes a size of its own, so the saved one comes after it.
        if (nodeDict.ContainsKey(KEY_CANVAS)) Sort(copy.GetOrAdd<Canvas>(), nodeDict.Get<NodeDictionary>(KEY_CANVAS));
        if (nodeDict.ContainsKey(KEY_TRANSFORM)) Place(copy, nodeDict.Get<NodeDictionary>(KEY_TRANSFORM));
        if (nodeDict.ContainsKey(KEY_CHILDREN))
        {
            NodeDictionary children = nodeDict.Get<NodeDictionary>(KEY_CHILDREN);
            foreach (string id in children.Keys)
                DeserializeNode(children.Get<NodeDictionary>(id), copy, callOnEachGameObject, resourcesPath);
        }
        callOnEachGameObject.DynamicInvokeWithCatch(copy);
    }

    static void Place(GameObject o, NodeDictionary place)
    {
        o.LocalPosition = place.Get<Vector3>(KEY_LOCAL_POSITION);
        o.LocalRotation = place.Get<Quaternion>(KEY_LOCAL_ROTATION);
        o.LocalScale = place.Get<Vector3>(KEY_LOCAL_SCALE);
        if (o.Rect is { } rectangle && place.ContainsKey(KEY_SIZE_DELTA)) rectangle.SizeDelta = place.Get<Vector2>(KEY_SIZE_DELTA);
    }

    static void Sort(Canvas canvas, NodeDictionary sorting)
    {
        canvas.OverrideSorting = sorting.Get<bool>(KEY_OVERRIDE_SORTING);
        canvas.SortingLayer = sorting.Get<string>(KEY_SORTING_LAYER);
        canvas.SortingOrder = sorting.Get<int>(KEY_SORTING_ORDER);
    }
}
