namespace Pao.Shell;

/// <summary>Fades the sound of its object evenly. A newer fade of the same object takes over from an older one.</summary>
public sealed class FadeVolume : Component
{
    const float Afterlife = 0.5f;

    public float _from, _to;

    /// <summary>Volume a second.</summary>
    public float _speed;

    bool removesItself;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void StartFade()
    {
        StopAllRoutines();
        foreach (FadeVolume other in GameObject.GetAll<FadeVolume>())
            if (other != this)
                other.End();
        StartRoutine(Fade());
    }

    /// <summary>Fades once and then removes the component.</summary>
    public void StartFade(float from, float to, float speed)
    {
        _from = from;
        _to = to;
        _speed = speed;
        removesItself = true;
        StartFade();
    }

    IEnumerator<Wait> Fade()
    {
        Audio.Volume = _from;
        // A source is never louder than 1, so a fade beyond it would go on for ever.
        float to = Math.Clamp(_to, 0, 1);
        int direction = Math.Sign(to - _from);
        while ((to - Audio.Volume) * direction > 0)
        {
            Audio.Volume += direction * _speed * Time.Delta;
            yield return Wait.Frame;
        }
        End();
    }

    void End()
    {
        StopAllRoutines();
        if (removesItself) Destroy(Afterlife);
    }
}

public static class FadeVolumeExtension
{
    /// <summary><c>music.FadeVolume(1, 0.3f, 0.5f)</c></summary>
    /// <param name="speed">Volume a second.</param>
    public static void FadeVolume(this AudioSource source, float from, float to, float speed) =>
        source.GameObject.Add<FadeVolume>().StartFade(from, to, speed);
}
