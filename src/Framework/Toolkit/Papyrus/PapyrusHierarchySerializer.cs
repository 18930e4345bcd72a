using System.Text;
using Mox.Kaprio.App;
using Mox.Kaprio.Collections;
using Mox.Kaprio.JSON;
using static Mox.Kaprio.Papyrus.PapyrusConstants;

namespace Mox.Kaprio.Papyrus;

[Flags]
public enum PapyrusSerializationFlags
{
    Default = 0,

    /// <summary>Leaves out what is switched off, with all below it.</summary>
    IgnoreDisabledGameObjects = 1,
}

/// <summary>
/// Writes down an arrangement of objects: who hangs where, in which size and layer. Each is named after the template that
/// <see cref="PapyrusHierarchyDeserializer"/> makes it from again.
/// </summary>
public static class PapyrusHierarchySerializer
{
    /// <summary>Also tells the next state that this snapshot was written. False when anything failed.</summary>
    public static bool Serialize(
        GameObject root, string filename, string prefabResourcesPath, PapyrusSerializationFlags flags = PapyrusSerializationFlags.Default)
    {
        Directory.CreateDirectory(PapyrusVault.LibrarySerializationPath);
        try
        {
            SerializeNode(root, out NodeDictionary? node, prefabResourcesPath, flags);
            SafeFile.Write(PapyrusVault.GetLibrarySerializationPath(filename), Encoding.UTF8.GetBytes(JSONWrapper.Serialize(node)));
            AppFlowManager.Instance!.SetParameterForNextState(FrameworkParameter.PAPYRUS_OBJECT_NAME, new KaprioDictionary<string, object?>
            {
                [STATE_SUBPARAMETER_FILENAME] = filename,
                [STATE_SUBPARAMETER_PREFAB_RESOURCE_PATH] = prefabResourcesPath,
            });
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e, $"The snapshot {filename} of {root}", root);
            return false;
        }
    }

    /// <summary>Gives none for an object that is left out.</summary>
    public static void SerializeNode(
        GameObject gameObject, out NodeDictionary? nodeDict, string? prefabResourcesPath, PapyrusSerializationFlags flags)
    {
        nodeDict = null;
        if (!gameObject.IsActive && FlagUtils.IsFlagOn(flags, PapyrusSerializationFlags.IgnoreDisabledGameObjects)) return;

        nodeDict = new NodeDictionary { [KEY_NAME] = gameObject.Name };
        if (prefabResourcesPath is not null) nodeDict[KEY_PREFAB_LIBRARY_PATH] = prefabResourcesPath;
        nodeDict[KEY_TRANSFORM] = DescribePlace(gameObject);
        if (gameObject.Get<Canvas>() is { } canvas) nodeDict[KEY_CANVAS] = DescribeCanvas(canvas);
        if (gameObject.Children.Count > 0) nodeDict[KEY_CHILDREN] = DescribeChildren(gameObject, flags);
    }

    static NodeDictionary DescribePlace(GameObject o)
    {
        var place = new NodeDictionary
        {
            [KEY_LOCAL_POSITION] = o.LocalPosition,
            [KEY_LOCAL_ROTATION] = o.LocalRotation,
            [KEY_LOCAL_SCALE] = o.LocalScale,
        };
        if (o.Rect is { } rectangle) place[KEY_SIZE_DELTA] = rectangle.SizeDelta;
        return place;
    }

    static NodeDictionary DescribeCanvas(Canvas canvas) => new()
    {
        [KEY_OVERRIDE_SORTING] = canvas.OverrideSorting,
        [KEY_SORTING_LAYER] = canvas.SortingLayer,
        [KEY_SORTING_ORDER] = canvas.SortingOrder,
    };

    static NodeDictionary DescribeChildren(GameObject o, PapyrusSerializationFlags flags)
    {
        var children = new NodeDictionary();
        foreach (GameObject child in o.Children)
        {
            SerializeNode(child, out NodeDictionary? node, null, flags);
            if (node is not null) children[UIDGenerator.CreateUID()] = node;
        }
        return children;
    }
}
