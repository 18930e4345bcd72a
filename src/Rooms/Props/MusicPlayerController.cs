using Mox.Kaprio.Analytics;

namespace Pao.Rooms.Props;

/// <summary>Plays its music on a tap and stops it on the next one. Reports how much of it was heard.</summary>
public sealed class MusicPlayerController : Component
{
    public required AudioSource music;

    /// <summary>The notes that fly out.</summary>
    public required ParticleSystem ps;

    /// <summary>Its animator knows "Gramophone_startPlay" and "Gramophone_stopPlay".</summary>
    public required GameObject gramophone;

    float audioLength => music.Clip!.Length;

    public void toggleMusic()
    {
        if (music.IsPlaying)
        {
            SendStoppingAnalytics(music.Clip!.Name, music.Time);
            Stop();
            gramophone.Need<Animator>().Trigger("Gramophone_stopPlay");
            return;
        }
        music.Play();
        ps.Play();
        gramophone.Need<Animator>().Trigger("Gramophone_startPlay");
    }

    /// <summary>Something else wants to be heard.</summary>
    public void MakeWay()
    {
        if (music.IsPlaying) toggleMusic();
    }

    public void SendStoppingAnalytics(string name, float stopTime) => Analytics.Event("audioPlayerStop",
        ("contentName", name),
        ("playbackStoppedAtPercentage", GetPercentOfDuration(stopTime, audioLength)));

    /// <summary>In steps of ten.</summary>
    public int GetPercentOfDuration(float stopTime, float totalDuration) =>
        stopTime == 0 ? 0 : (int)MathF.Round(stopTime * 100 / totalDuration / 10, MidpointRounding.ToEven) * 10;

    /// <summary>The gramophone begins anew: a trigger would wait for its next tune.</summary>
    protected override void OnDisable()
    {
        if (music.Time > 0) SendStoppingAnalytics(music.Clip!.Name, music.Time);
        Stop();
    }

    void Stop()
    {
        music.Stop();
        ps.Stop();
    }
}
