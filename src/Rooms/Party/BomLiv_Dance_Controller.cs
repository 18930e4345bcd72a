namespace Pao.Rooms.Party;

/// <summary>A couple that dances to another song each time.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class BomLiv_Dance_Controller : Component
{
    const string IsDancing = "IsDancing", DanceNum = "DanceNum", Idle = "Idle";

    /// <summary>The dancers stop at this share of the music, a little before the last note has died away.</summary>
    const float Danced = 0.96f;

    public required List<Clip> songs;
    public int currSong;
    public Clip? currClip;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>For scenes: one dance for each song.</summary>
    internal void Learn(Animation rest, params Animation[] dances)
    {
        Animator plan = Need<Animator>();
        AnimatorState idle = plan.State(Idle, rest);
        foreach ((int i, Animation dance) in dances.Index())
        {
            idle.To(dance.Name).When(IsDancing).WhenEqual(DanceNum, i).Fade(0.15f);
            plan.State(dance.Name, dance).To(Idle).Unless(IsDancing).Fade(0.3f);
        }
    }

    public void OnTap()
    {
        if (Animator.IsSet(IsDancing)) return;
        Animator.Set(IsDancing, true);
        Animator.Set(DanceNum, currSong);
        Audio.Clip = currClip = songs[currSong];
        Audio.Play();
        CallLater(nameof(OnMusicEnd), Danced * currClip.Length);
    }

    /// <summary>Something else wants to be heard.</summary>
    public void MakeWay()
    {
        if (!Animator.IsSet(IsDancing)) return;
        Audio.Stop();
        CancelCalls(nameof(OnMusicEnd));
        OnMusicEnd();
    }

    public void OnMusicEnd()
    {
        Animator.Set(IsDancing, false);
        currSong = (currSong + 1) % songs.Count;
    }

    protected override void OnDisable()
    {
        Animator.Set(IsDancing, false);
        CancelCalls(nameof(OnMusicEnd));
    }
}
