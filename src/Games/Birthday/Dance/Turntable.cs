namespace Pao.Games.Birthday;

/// <summary>A record that goes round while any of its pads sings. What is switched on joins in at the same beat.</summary>
public sealed class Turntable : Component
{
    /// <summary>Degrees a second at full pitch.</summary>
    const float Spin = 1000;

    /// <summary>A pad and what it sings on each record.</summary>
    public sealed record SoundPadButton(AudioSource audioSource, SpriteRenderer face, Sprite off, Sprite on, Clip[] tracks);

    public required DancingController dancing;
    public required List<SoundPadButton> soundPadButtons;

    /// <summary>The record.</summary>
    public required GameObject graphics;

    public required Clip scratch;

    public required SliderWorldspace volumeSlider, pitchSlider;

    /// <summary>At the other end of a volume that two turntables share.</summary>
    public bool reverseVolume;

    int trackIndex;

    public bool IsPlaying => soundPadButtons.Exists(pad => pad.audioSource.IsPlaying);

    public bool IsOn(int pad) => soundPadButtons[pad].audioSource.IsPlaying;

    public void PlayButton(int i)
    {
        SoundPadButton pad = soundPadButtons[i];
        if (pad.audioSource.IsPlaying) Stop(pad);
        else Play(pad);
        pad.face.GameObject.PunchScale(0.15f, 0.4f);
        dancing.SetBaseMove();
    }

    /// <summary>Turns the record over: whoever sings goes on with another tune.</summary>
    public void SwitchTracks()
    {
        Sound.Play(scratch);
        trackIndex = (trackIndex + 1) % soundPadButtons[0].tracks.Length;
        List<SoundPadButton> singing = soundPadButtons.FindAll(pad => pad.audioSource.IsPlaying);
        foreach (SoundPadButton pad in soundPadButtons)
        {
            pad.audioSource.Stop();
            pad.audioSource.Clip = pad.tracks[trackIndex];
        }
        foreach (SoundPadButton pad in singing) Play(pad);
        graphics.PunchScale(new Vector3(-0.15f, -0.15f, 0));
    }

    protected override void OnEnable()
    {
        volumeSlider.onValueChange += SetVolume;
        pitchSlider.onValueChange += SetPitch;
        SetVolume();
        SetPitch();
        StartRoutine(BeginWithAny());
    }

    protected override void OnDisable()
    {
        foreach (SoundPadButton pad in soundPadButtons) Stop(pad);
        pitchSlider.Reset();
        volumeSlider.Reset();
        volumeSlider.onValueChange -= SetVolume;
        pitchSlider.onValueChange -= SetPitch;
    }

    protected override void Update()
    {
        if (IsPlaying) graphics.LocalAngle -= pitchSlider.Value * Spin * Time.Delta;
    }

    void Play(SoundPadButton pad)
    {
        pad.face.Sprite = pad.on;
        if (dancing.FindLeader(this) is { } leader) pad.audioSource.PlayInStepWith(leader);
        else pad.audioSource.Play();
    }

    static void Stop(SoundPadButton pad)
    {
        pad.audioSource.Stop();
        pad.face.Sprite = pad.off;
    }

    void SetPitch()
    {
        foreach (SoundPadButton pad in soundPadButtons) pad.audioSource.Pitch = 2 * pitchSlider.Value;
    }

    void SetVolume()
    {
        float volume = reverseVolume ? 1 - volumeSlider.Value : volumeSlider.Value;
        foreach (SoundPadButton pad in soundPadButtons) pad.audioSource.Volume = 2 * volume;
    }

    /// <summary>Both turntables must be there.</summary>
    IEnumerator<Wait> BeginWithAny()
    {
        yield return Wait.Frame;
        PlayButton(Chance.Next(soundPadButtons.Count));
    }
}
