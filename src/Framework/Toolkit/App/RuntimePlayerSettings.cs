/// <summary>What a build is called that nobody has named.</summary>
public static class RuntimePlayerSettings
{
    public static string bundleIdentifier = "pao.development", version = "pao.development", bundleVersion = "1.0", iOSBuildNumber = "0",
        iOSApplicationDisplayName = "Q7 Dev";
}
