namespace Pao.Rooms.Party;

/// <summary>A couple that dances to another song each time.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class BomLiv_Dance_Controller : Component
{
    const string IsDancing = "IsDancing", DanceNum = "DanceNum", Idle = "Idle";

    /// <summary>The dancers stop at this share of the music, a little before the last note has died away.</summary>
    const float Danced = 0.96f;

    public List<Clip> songs = [];
    public int currSong;
    public Clip? currClip;

    Animator animator = null!;
    AudioSource source = null!;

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
        if (animator.IsSet(IsDancing)) return;
        animator.Set(IsDancing, true);
        animator.Set(DanceNum, currSong);
        source.Clip = currClip = songs[currSong];
        source.Play();
        CallLater(nameof(OnMusicEnd), Danced * currClip.Length);
    }

    public void OnMusicEnd()
    {
        animator.Set(IsDancing, false);
        currSong = (currSong + 1) % songs.Count;
    }

    protected override void Awake()
    {
        animator = Need<Animator>();
        source = Need<AudioSource>();
    }

    protected override void OnDisable()
    {
        animator.Set(IsDancing, false);
        CancelCalls(nameof(OnMusicEnd));
    }
}
