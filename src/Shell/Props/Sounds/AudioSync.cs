namespace Pao.Shell;

/// <summary>Hears the beats of a sound. What derives from it moves to them.</summary>
public class AudioSync : Component
{
    /// <summary>Listens to all that is heard instead of one source.</summary>
    public bool _syncGlobal;

    public required AudioSource syncSource;

    /// <summary>How finely the sound is taken apart: a power of two from 64 on. More makes the lowest part, which beats, lower.</summary>
    public int sampleSize = 128;

    public SpectrumWindow window;

    /// <summary>How loud the lowest part has to be to count as a beat, from 0 to 100.</summary>
    public float bias;

    /// <summary>The least time between beats, in seconds.</summary>
    public float timeStep;

    float[] _audioSpectrum = [];
    float _audioValue, _timer;

    /// <summary>A reaction to a beat goes on.</summary>
    public bool isBeat { get; protected set; }

    protected override void Start() => _audioSpectrum = new float[sampleSize];

    protected sealed override void LateUpdate() => OnUpdate();

    /// <summary>Every frame, after the updates.</summary>
    protected virtual void OnUpdate()
    {
        if (_syncGlobal) Sound.Mixer.GetSpectrum(_audioSpectrum, 0, window);
        else if (syncSource.IsPlaying) syncSource.GetSpectrum(_audioSpectrum, 0, window);
        else return;

        _audioValue = _audioSpectrum[0] * 100;
        if (_audioValue > bias && _timer > timeStep) OnBeat();
        _timer += Time.Delta;
    }

    protected virtual void OnBeat()
    {
        _timer = 0;
        isBeat = true;
    }
}
