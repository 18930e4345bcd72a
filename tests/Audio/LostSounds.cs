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
    readonly Dictionary<Clip, Fate> fates = [];
    readonly Dictionary<string, string> spokenOver = [];
    int lastTouch;

    public LostSounds()
    {
        World.Current.Mixer.Ordered = Hear;
        Gestures.TouchStart += _ => lastTouch = Time.Frame;
        Gestures.TouchUp += _ => lastTouch = Time.Frame;
    }

    readonly record struct Sounding(Voice Voice, Clip Clip, bool IsOneShot, string? Speaker, int Frame, double End);

    /// <summary>What became of a sound, each time it began.</summary>
    sealed class Fate
    {
        public int Begun, Lost;
        public bool WasSilent;
        public string? Where;

        /// <summary>Two things may happen to meet, but not in the very same frame, and not again.</summary>
        public bool IsFault => Lost == Begun && (WasSilent || Lost > 1);
    }

    /// <summary>Each with where, when and by whom it happened first.</summary>
    public IEnumerable<string> Faults =>
    [
        .. from fate in fates where fate.Value.IsFault select $"'{fate.Key.Name}' is cut off as it begins{fate.Value.Where}",
        .. spokenOver.Select(fault => fault.Key + fault.Value),
    ];

    public void AssertNone() => Assert.True(!Faults.Any(), string.Join('\n', Faults));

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
        fates.TryAdd(clip, new());
        fates[clip].Begun++;
    }

    void Silence(Voice voice, bool isOneShot, Clip? next = null)
    {
        foreach (Sounding one in sounding.FindAll(one => one.Voice == voice && one.IsOneShot == isOneShot))
        {
            sounding.Remove(one);
            bool isMeant = lastTouch > one.Frame || one.Clip == next || voice.Loop || AppFlowManager.Instance is { IsLoading: true };
            int frames = Time.Frame - one.Frame;
            if (isMeant || frames > 1) continue;
            Fate fate = fates[one.Clip];
            fate.Lost++;
            fate.WasSilent |= frames == 0;
            fate.Where ??= Where();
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
