using System.Diagnostics;
using Mox.Kaprio.App;
using Pao.Tools.Sounds;

namespace Pao.Tests;

/// <summary>
/// Listens while somebody plays, and notes what a child can't hear: a sound that is cut off as it begins, whenever it begins, and words
/// that somebody says over their own.
/// </summary>
/// <remarks>
/// A new touch may cut off what an earlier one began, and whoever leaves takes all sounds along. A sound that only begins anew is heard,
/// and a loop is no sound to wait for: it tells how long something lasts.
/// </remarks>
sealed class LostSounds
{
    /// <summary>In seconds: so much of two sentences may overlap, as they end softly.</summary>
    const double Breath = 0.4;

    /// <summary>Who says what, but for the children: there are many.</summary>
    static readonly ILookup<string, SpokenLine> lines =
        SpokenLine.FindAll().Where(line => line.Character != "barn").ToLookup(line => line.Name);

    readonly List<Sounding> sounding = [];
    readonly Dictionary<Clip, (int Begun, int Lost, string Where)> fates = [];
    readonly Dictionary<string, string> spokenOver = [];
    int lastTouch;

    public LostSounds()
    {
        World.Current.Mixer.Ordered = Hear;
        Gestures.TouchStart += _ => lastTouch = Time.Frame;
        Gestures.TouchUp += _ => lastTouch = Time.Frame;
    }

    readonly record struct Sounding(Voice Voice, Clip Clip, bool IsOneShot, string? Speaker, int Frame, double End);

    /// <summary>Each with where, when and by whom it happened.</summary>
    /// <param name="chances">Two things may happen to meet: so often it is no fault.</param>
    public string[] FindFaults(int chances = 1) =>
    [
        .. from fate in fates
           where fate.Value.Lost == fate.Value.Begun && fate.Value.Lost > chances
           select $"'{fate.Key.Name}' is cut off as it begins{fate.Value.Where}",
        .. spokenOver.Select(fault => fault.Key + fault.Value),
    ];

    /// <inheritdoc cref="FindFaults"/>
    public void AssertNone(int chances = 1) => Assert.True(FindFaults(chances) is [], string.Join('\n', FindFaults(chances)));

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
        if (speaker is not null && sounding.Find(other => other.Speaker == speaker && other.End > begin + Breath) is { Clip: { } other })
            spokenOver.TryAdd($"{speaker} says '{clip.Name}' over '{other.Name}'", Where());
        double end = begin + (clip.Length - (double)order.Position / clip.Rate) / voice.Pitch;
        sounding.Add(new(voice, clip, order.Kind == OrderKind.OneShot, speaker, Time.Frame, end));
        (int begun, int lost, string where) = fates.GetValueOrDefault(clip);
        fates[clip] = (begun + 1, lost, where);
    }

    void Silence(Voice voice, bool isOneShot, Clip? next = null)
    {
        foreach (Sounding one in sounding.FindAll(one => one.Voice == voice && one.IsOneShot == isOneShot))
        {
            sounding.Remove(one);
            bool isMeant = lastTouch > one.Frame || one.Clip == next || voice.Loop || AppFlowManager.Instance is { IsLoading: true };
            if (isMeant || Time.Frame - one.Frame > 1) continue;
            (int begun, int lost, _) = fates[one.Clip];
            fates[one.Clip] = (begun, lost + 1, Where());
        }
    }

    static string? SpeakerOf(Clip clip) => lines[clip.Name]
        .FirstOrDefault(line => Clip.Load(Path.Combine(Path.GetRelativePath("src", line.Folder), line.Name + ".ogg")) == clip)?.Character;

    /// <summary>With who in the app asked for it.</summary>
    static string Where()
    {
        IEnumerable<string> callers =
            from frame in new StackTrace().GetFrames()
            let method = frame.GetMethod()
            let module = method?.Module.Name ?? ""
            where module.StartsWith("Pao.") && module is not ("Pao.Engine.dll" or "Pao.Tests.dll")
            select $"{method.DeclaringType?.Name}.{method.Name}";
        return $", in {World.Scenes.Active.Name} after {Time.UnscaledNow:0.0} s, by {string.Join(" < ", callers.Take(3))}";
    }
}
