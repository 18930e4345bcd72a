using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>They work in the time that nobody else needs: sound, touches and pictures come first.</summary>
static partial class PatientThreads
{
    /// <summary>The system's measure of patience, from -20 to 19. Everybody else has 0.</summary>
    const int Patience = 10;

    /// <summary>Milliseconds. Whoever still waits says so again.</summary>
    const int HurryTime = 1000;

    static readonly BlockingCollection<Action> waiting = [];

    static long hurryEnd;

    [ThreadStatic]
    static bool isPatient;

    static PatientThreads()
    {
        for (int i = 0; i < Math.Max(1, Environment.ProcessorCount - 1); i++)
            new Thread(Work) { IsBackground = true, Name = "patient", Priority = ThreadPriority.BelowNormal }.Start();
    }

    /// <summary>Whether the caller runs on one of them.</summary>
    public static bool IsCurrent => isPatient;

    /// <summary>While somebody waits for their work, it goes to the pool's threads, which are as quick as everybody else.</summary>
    public static bool AreTooSlow => Environment.TickCount64 < Volatile.Read(ref hurryEnd);

    /// <summary>Somebody waits for their work.</summary>
    public static void Hurry() => Volatile.Write(ref hurryEnd, Environment.TickCount64 + HurryTime);

    public static void Queue(Action work)
    {
        if (AreTooSlow) ThreadPool.UnsafeQueueUserWorkItem(static work => work(), work, preferLocal: false);
        else waiting.Add(work);
    }

    public static Task<T> Run<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        Queue(task.RunSynchronously);
        return task;
    }

    static void Work()
    {
        isPatient = true;
        // There the runtime doesn't pass a thread's priority on.
        if (OperatingSystem.IsLinux()) SetPriority(0, 0, Patience);
        foreach (Action work in waiting.GetConsumingEnumerable()) work();
    }

    /// <summary>Of the calling thread, with two zeros before it.</summary>
    [LibraryImport("libc", EntryPoint = "setpriority")]
    private static partial int SetPriority(int which, int who, int value);
}
