namespace Pao.Tools;

/// <summary>An empty data folder of its own, so that a run finds nothing of earlier ones; or a named one that stays.</summary>
sealed class DataForThisRun : IDisposable
{
    readonly string? passing;

    public DataForThisRun(string? named)
    {
        if (named is null) passing = Directory.CreateTempSubdirectory("pao-").FullName;
        DataFolder.Path = named ?? passing!;
    }

    public void Dispose()
    {
        if (passing is not null) Directory.Delete(passing, recursive: true);
    }
}
