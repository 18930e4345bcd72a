using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>The app's memory as the system sees it.</summary>
/// <remarks>
/// On Linux a graphics driver without a card keeps all textures in it. Large ones must go back to the system as soon as they are freed, or
/// the gaps between them add up; giving back every little as well would stop frames.
/// </remarks>
public static unsafe class Memory
{
    const int Megabyte = 1 << 20;

    /// <summary>Below that, two scenes fit in side by side.</summary>
    const long Ample = 400L * Megabyte;

    static readonly delegate* unmanaged[Cdecl]<int, int, int> setOption = (delegate* unmanaged[Cdecl]<int, int, int>)Find("mallopt");
    static readonly delegate* unmanaged[Cdecl]<nuint, int> trim = (delegate* unmanaged[Cdecl]<nuint, int>)Find("malloc_trim");

    /// <summary>Frees what nobody uses any more. It takes some frames, one of them long: do it behind a loading screen.</summary>
    public static IEnumerator<Wait> Tidy()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        GC.WaitForPendingFinalizers();
        yield return Wait.Frame;   // The card's textures go with the frame's end.
        Trim();
    }

    /// <summary>Between two scenes: lets the pictures of the old one go before those of the new one come.</summary>
    public static void MakeRoom()
    {
        if (Environment.WorkingSet > Ample) GC.Collect();
    }

    static void Trim()
    {
        if (trim != null) trim(0);
    }

    /// <summary>To be called before anything is drawn, and before many threads run: each would keep freed memory for itself.</summary>
    internal static void SetUp()
    {
        if (setOption == null) return;
        const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3, MostArenas = -8;
        setOption(MostArenas, 2);
        setOption(MapThreshold, 1 * Megabyte);
        setOption(TrimThreshold, 64 * Megabyte);
        setOption(TopPad, 16 * Megabyte);
    }

    static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out nint found) ? found : 0;
}
