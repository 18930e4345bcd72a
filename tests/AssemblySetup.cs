// The engine runs one world at a time, and physics worlds share working memory.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

static class AssemblySetup
{
    /// <summary>Tests never touch the user's own data.</summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void UseTemporaryData()
    {
        var folder = Directory.CreateTempSubdirectory("pao-tests-").FullName;
        DataFolder.Path = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }
}
