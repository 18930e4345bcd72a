namespace Pao.Engine;

/// <summary>
/// One thing that sounds: a clip that can be moved about in, and any number of one-shots over it.
/// It belongs to the game's thread. What changes within a frame reaches the mixer all at once, so voices
/// that start, move or change pitch in the same frame stay in step to the sample.
/// </summary>
public sealed class Voice(Mixer mixer)
{
    /// <summary>Moving to where the voice nearly is would only crackle.</summary>
    const int SamePlace = Mixer.Rate / 100;

    readonly VoiceChannel channel = new();
    readonly List<VoiceOrder> orders = [];
    Clip? clip;
    bool isOn, isHeld, isAwake;
    int oneShots, heldOneShots, position;

    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Pan { get; set; }

    public bool Loop { get; set; }
    public bool IgnoresListenerVolume { get; set; }
    public Bus Bus { get; set; } = mixer.Master;

    /// <summary>Another clip stops the one that plays; one-shots ring on.</summary>
    public Clip? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            clip = value;
            if (isOn) Give(new(OrderKind.End));
            isOn = isHeld = false;
            position = 0;
        }
    }

    /// <summary>Includes one-shots and a delayed start; false while paused.</summary>
    public bool IsPlaying => (isOn && !isHeld) || HasOneShots;

    internal bool HasOneShots => oneShots > 0;

    /// <summary>In samples of the clip, as of the last frame. A new position is heard from this frame on.</summary>
    public int Position
    {
        get => position;
        set
        {
            if (isOn && Math.Abs(value - position) < SamePlace) return;
            position = Math.Max(0, value);
            if (isOn) Give(new(OrderKind.Move, Position: position));
        }
    }

    /// <summary>
    /// Starts the clip at the very place where another voice is in its own, or from the beginning if that one doesn't play.
    /// </summary>
    public void PlayInStepWith(Voice other)
    {
        if (clip == null || other == this) return;
        position = 0;
        Start(new(OrderKind.Start, clip, Leader: other.channel));
    }

    /// <summary>Starts the clip, from the beginning if it plays already; goes on with a paused one.</summary>
    public void Play(float delay = 0)
    {
        if (clip == null) return;
        if (isHeld)
        {
            Resume();
            return;
        }
        if (isOn) position = 0;
        Start(new(OrderKind.Start, clip, Position: position, Delay: (int)(delay * Mixer.Rate)));
    }

    /// <summary>Lets a sound ring out over whatever else plays, but not twice at the same moment.</summary>
    public void PlayOneShot(Clip sound, float volume = 1)
    {
        if (!mixer.Begin(sound, this, volume * Volume)) return;
        oneShots++;
        Need(sound);
        Give(new(OrderKind.OneShot, sound, volume));
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        isHeld = isOn;
        heldOneShots += oneShots;
        oneShots = 0;
        Give(new(OrderKind.Hold));
    }

    public void Resume()
    {
        if (!isHeld && heldOneShots == 0) return;
        isHeld = false;
        oneShots += heldOneShots;
        heldOneShots = 0;
        Give(new(OrderKind.Release));
    }

    /// <summary>Ends the clip and all one-shots, and goes back to the beginning.</summary>
    public void Stop()
    {
        if (isOn) Give(new(OrderKind.End));
        if (oneShots + heldOneShots > 0) Give(new(OrderKind.EndOneShots));
        isOn = isHeld = false;
        oneShots = heldOneShots = position = 0;
    }

    /// <summary>The newest samples that this voice sent out, before the listener's volume. Silent when asked for the first time.</summary>
    public void GetOutput(Span<float> samples, int channelNumber = 0) => History.Read(samples, channelNumber);

    /// <inheritdoc cref="SampleHistory.GetSpectrum"/>
    public void GetSpectrum(Span<float> bins, int channelNumber = 0, SpectrumWindow window = SpectrumWindow.Hann) =>
        History.GetSpectrum(bins, channelNumber, window);

    SampleHistory History => channel.History ??= new();

    void Start(VoiceOrder order)
    {
        (isOn, isHeld) = (true, false);
        Need(order.Clip!);
        Give(order);
    }

    /// <summary>Played live, it sounds as soon as its beginning has been read; in simulated time nothing may depend on reading.</summary>
    void Need(Clip sound)
    {
        mixer.Started++;
        if (mixer.IsLive) sound.BeginToRead();
        else sound.GetReady();
    }

    void Give(VoiceOrder order)
    {
        mixer.Ordered?.Invoke(this, order);
        orders.Add(order);
        if (isAwake) return;
        isAwake = true;
        mixer.Add(this);
    }

    /// <summary>The mixer calls the rest, holding its lock.</summary>
    internal void HandOver()
    {
        channel.Volume = Volume;
        channel.Pitch = Math.Clamp(Pitch, 0, 4);
        channel.Pan = Math.Clamp(Pan, -1, 1);
        channel.IsLooping = Loop;
        channel.IgnoresListenerVolume = IgnoresListenerVolume;
        channel.Bus = Bus;
        foreach (var order in orders) channel.Follow(order);
        orders.Clear();
    }

    /// <summary>False when nothing is left to be heard.</summary>
    internal bool TakeBack()
    {
        if (isOn) position = (int)channel.Clip.Position;
        isOn = channel.Clip.IsOn;
        isHeld = isOn && channel.Clip.IsHeld;
        channel.CountOneShots(out oneShots, out heldOneShots);
        isAwake = !channel.IsQuiet;
        if (!isAwake) channel.History?.Clear();
        return isAwake;
    }

    internal void FallIntoStep() => channel.FallIntoStep();

    internal void Mix(Span<float> scratch, float listenerFrom, float listenerTo) => channel.Mix(scratch, listenerFrom, listenerTo);
}
