namespace Mox.Kaprio;

/// <summary>Locators name an asset by its path, behind the bundles that hold it: "bundle::Assets/Hub/Kitchen.scena".</summary>
public static class AssetLocatorStringUtils
{
    public const string ASSETBUNDLE_AND_SCENE_SEPARATOR = "::";

    public static bool ParseAssetLocatorString(string assetLocatorString, out string[]? assetBundles, out string assetPath)
    {
        string[] parts = assetLocatorString.Split(ASSETBUNDLE_AND_SCENE_SEPARATOR);
        assetBundles = parts.Length > 1 ? parts[..^1] : null;
        assetPath = parts[^1];
        return true;
    }

    public static bool ParseAssetLocatorString(string assetLocatorString, List<string> bundleNamesOut, List<string> assetPathsOut)
    {
        ParseAssetLocatorString(assetLocatorString, out string[]? bundles, out string path);
        bundleNamesOut.AddRange(bundles ?? []);
        assetPathsOut.Add(path);
        return true;
    }
}
