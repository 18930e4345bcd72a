using System.Diagnostics;
using Mox.Kaprio.App;
using Pao.Tools.Sounds;

namespace Pao.Tests;

/// <summary>
/// Listens while somebody plays, and notes what a child can't hear: a sound that is cut off as it begins, and words that somebody says over
/// their own. At its end there may be none.
/// </summary>
/// <remarks>
/// A new touch may cut off what an earlier one began, and whoever leaves takes all sounds along. A sound that only begins anew is heard,
/// and a loop is no sound to wait for: it tells how long something lasts.
/// </remarks>
sealed class LostSounds : IDisposable
{
    /// <summary>In seconds: so much of two sentences may overlap.</summary>
    const double Breath = 0.2;

    /// <summary>"A child", of whom there are many.</summary>
    const string Anybody = "barn";

    static readonly ILookup<string, SpokenLine> lines = SpokenLine.FindAll().ToLookup(line => line.Name);

    readonly List<Sounding> sounding = [];
    readonly Dictionary<string, string> faults = [];
    readonly HashSet<string> chances = [];
    int lastTouch;

    public LostSounds()
    {
        World.Current.Mixer.Ordered = Hear;
        Gestures.TouchStart += _ => lastTouch = Time.Frame;
        Gestures.TouchUp += _ => lastTouch = Time.Frame;
    }

    readonly record struct Sounding(Voice Voice, Clip Clip, bool IsOneShot, string? Speaker, int Frame, double End);

    /// <summary>Each with where, when and by whom it happened first.</summary>
    public IEnumerable<string> Faults => faults.Select(fault => fault.Key + fault.Value);

    public void Dispose()
    {
        World.Current.Mixer.Ordered = null;
        Assert.True(faults.Count == 0, string.Join('\n', Faults));
    }

    void Hear(Voice voice, VoiceOrder order)
    {
        sounding.RemoveAll(one => one.End <= Time.UnscaledNow);
        if (order.Kind is OrderKind.Start or OrderKind.End) Silence(voice, isOneShot: false, order.Clip);
        if (order.Kind is OrderKind.EndOneShots) Silence(voice, isOneShot: true);
        if (order.Kind is OrderKind.Start or OrderKind.OneShot && voice.Volume * order.Volume > 0) Begin(voice, order);
    }

    void Begin(Voice voice, VoiceOrder order)
    {
        Clip clip = order.Clip!;
        double begin = Time.UnscaledNow + (double)order.Delay / Mixer.Rate;
        string? speaker = SpeakerOf(clip);
        if (speaker is not null)
            foreach (Sounding other in sounding)
                if (speaker == other.Speaker && (speaker != Anybody || voice == other.Voice) && other.End > begin + Breath)
                    Note($"{speaker} says '{clip.Name}' over '{other.Clip.Name}'", Callers());
        double end = begin + (clip.Length - (double)order.Position / clip.Rate) / voice.Pitch;
        sounding.Add(new(voice, clip, order.Kind == OrderKind.OneShot, speaker, Time.Frame, end));
    }

    void Silence(Voice voice, bool isOneShot, Clip? next = null)
    {
        foreach (Sounding one in sounding.FindAll(one => one.Voice == voice && one.IsOneShot == isOneShot))
        {
            sounding.Remove(one);
            int frames = Time.Frame - one.Frame;
            bool isMeant = lastTouch > one.Frame || one.Clip == next || voice.Loop || AppFlowManager.Instance is { IsLoading: true };
            if (frames > 1 || isMeant) continue;
            string by = Callers();
            // Two things may happen to meet, but not twice.
            if (frames == 0 || !chances.Add(by)) Note($"'{one.Clip.Name}' is cut off as it begins", by);
        }
    }

    void Note(string fault, string by) =>
        faults.TryAdd(fault, $", in {World.Scenes.Active.Name} after {Time.UnscaledNow:0.0} s, by {by}");

    static string? SpeakerOf(Clip clip) => lines[clip.Name]
        .FirstOrDefault(line => Clip.Load(Path.Combine(Path.GetRelativePath("src", line.Folder), line.Name + ".ogg")) == clip)?.Character;

    /// <summary>Who in the app asked for it.</summary>
    static string Callers() => string.Join(" < ",
        (from frame in new StackTrace().GetFrames()
         let method = frame.GetMethod()
         let module = method?.Module.Name ?? ""
         where module.StartsWith("Pao.") && module is not ("Pao.Engine.dll" or "Pao.Tests.dll")
         select $"{method.DeclaringType?.Name}.{method.Name}").Take(3));
}
