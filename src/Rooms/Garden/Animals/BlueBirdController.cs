namespace Pao.Rooms.Garden;

/// <summary>Takes a breath and sings, never the same song twice in a row.</summary>
public sealed class BlueBirdController : Component
{
    const float Breath = 1;

    /// <summary>The part of a song after which it closes its beak.</summary>
    const float Sung = 0.9f;

    public List<Clip> audioList = [];

    Animator animator = null!;
    AudioSource audioSource = null!;
    Clip? prevClip, nextClip;
    bool isSinging;

    public void OnBirdClicked()
    {
        if (isSinging) return;
        animator.Trigger("Sing");
        StartRoutine(Sing());
    }

    /// <summary>Its beak is closed.</summary>
    public void StopSong()
    {
        audioSource.Stop();
        audioSource.Time = 0;
    }

    protected override void Start()
    {
        animator = Need<Animator>();
        audioSource = Need<AudioSource>();
        prevClip = nextClip = audioList[0];
    }

    protected override void OnDisable()
    {
        StopAllRoutines();
        isSinging = false;
    }

    IEnumerator<Wait> Sing()
    {
        isSinging = true;
        yield return Wait.Seconds(Breath);
        if (audioSource.Clip is { } last) prevClip = last;
        nextClip = audioList[RandomIndex.Other(audioList.Count, audioList.IndexOf(prevClip!))];
        audioSource.Clip = nextClip;
        audioSource.Time = 0;
        audioSource.Play();
        yield return Wait.Seconds(Sung * nextClip.Length);
        animator.Trigger("StopSinging");
        isSinging = false;
    }
}
