namespace Pao.Games.Gears;

/// <summary>Each wheel that turns adds a voice to the tune, and sings while it does.</summary>
public sealed class BarrelOrgan : Component
{
    const float Volume = 0.55f, FadeTime = 0.5f;

    public required GearTrain train;
    public required Clip groan;

    readonly List<AudioSource> voices = [];
    bool wasStuck;

    protected override void Awake()
    {
        while (World.Scenes.Find($"voice-{voices.Count + 1}") is { } voice) voices.Add(voice.Need<AudioSource>());
        foreach (AudioSource voice in voices) voice.Volume = 0;
    }

    /// <summary>Each waits until its own file has been read that far, so they wait for each other.</summary>
    protected override void Start()
    {
        foreach (AudioSource voice in voices.Skip(1)) voice.PlayInStepWith(voices[0]);
    }

    protected override void Update()
    {
        int turning = train.Placed.Count(wheel => wheel.IsTurning);
        float step = Volume * Time.Delta / FadeTime;
        foreach ((int i, AudioSource voice) in voices.Index())
            voice.Volume += Math.Clamp((i < turning ? Volume : 0) - voice.Volume, -step, step);

        bool isStuck = !train.driver.IsTurning;
        if (isStuck && !wasStuck) Sound.Play(groan);
        wasStuck = isStuck;
    }
}
