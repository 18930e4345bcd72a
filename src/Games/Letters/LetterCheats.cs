using Mox.Kaprio.Cheats;

namespace Pao.Games.Letters;

/// <summary>For developers: other rules of tracing, and how long a letter takes.</summary>
public sealed class LetterCheats : CheatsWindow
{
    public required PathTracer pathTracer;
    public required Timer timer;

    protected override string Status => $"{base.Status} {timer.timeInSeconds} s";

    protected override void ListCheats(List<Cheat> cheats)
    {
        cheats.Add(pathTracer.AllowTraceOutsideShape ? "Keep fingers on the letter" : "Let fingers leave the letter",
            () => pathTracer.AllowTraceOutsideShape ^= true);
        cheats.Add("Begin any stroke of this letter", () => Change(path => path.shape.enablePriorityOrder = false));
        cheats.Add("Let a stroke that fails empty those before it", () => Change(path => path.failCancelPrevious = true));
    }

    void Change(Action<Path> change)
    {
        foreach (Path path in pathTracer.Paths) change(path);
    }
}
