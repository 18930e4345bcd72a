namespace Pao.Shell;

/// <summary>Routines for the caller to start: <c>StartRoutine(AudioFade.FadeOut(train, 2))</c></summary>
public static class AudioFade
{
    /// <summary>How much of the volume a fade-in gains in its fade time. It is slow on purpose, so that ambience creeps in.</summary>
    const float Gain = 0.2f;

    /// <summary>Stops the source in the end, and leaves its volume at 0.</summary>
    public static IEnumerator<Wait> FadeOut(AudioSource audio, float fadeTime)
    {
        for (float start = audio.Volume; audio.Volume > 0;)
        {
            audio.Volume -= start * Time.Delta / fadeTime;
            yield return Wait.Frame;
        }
        audio.Stop();
    }

    /// <summary>Raises the volume of a source that plays already, from 0 to full in five times the fade time.</summary>
    public static IEnumerator<Wait> FadeIn(AudioSource audio, float fadeTime)
    {
        for (audio.Volume = 0; audio.Volume < 1;)
        {
            audio.Volume += Gain * Time.Delta / fadeTime;
            yield return Wait.Frame;
        }
    }
}
