namespace Pao.Rooms.Garden;

/// <summary>Takes a breath and sings, never the same song twice in a row.</summary>
public sealed class BlueBirdController : Component
{
    const float Breath = 1;

    /// <summary>The part of a song after which it closes its beak.</summary>
    const float Sung = 0.9f;

    public required List<Clip> audioList;

    Clip? prevClip, nextClip;
    bool isSinging;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnBirdClicked()
    {
        if (isSinging) return;
        Animator.Trigger("Sing");
        StartRoutine(Sing());
    }

    /// <summary>Its beak is closed.</summary>
    public void StopSong()
    {
        Audio.Stop();
        Audio.Time = 0;
    }

    protected override void Start() => prevClip = nextClip = audioList[0];

    protected override void OnDisable()
    {
        StopAllRoutines();
        isSinging = false;
    }

    IEnumerator<Wait> Sing()
    {
        isSinging = true;
        yield return Wait.Seconds(Breath);
        if (Audio.Clip is { } last) prevClip = last;
        nextClip = audioList[RandomIndex.Other(audioList.Count, audioList.IndexOf(prevClip!))];
        Audio.Clip = nextClip;
        Audio.Time = 0;
        Audio.Play();
        yield return Wait.Seconds(Sung * nextClip.Length);
        Animator.Trigger("StopSinging");
        isSinging = false;
    }
}
