namespace Pao.Rooms.Jetty;

/// <summary>An anchor on the beach that stands up when it is touched, and lies down again.</summary>
[Requires(typeof(Animator))]
public sealed class AnchorController : Component
{
    public const string Stand = "Stand", Down = "Down";

    public required AudioSource audio;
    public Clip? StandUpAudio, LayDownAudio;

    bool isStanding;

    public void OnTouchStart()
    {
        Need<Animator>().Trigger(isStanding ? Down : Stand);
        audio.Clip = isStanding ? LayDownAudio : StandUpAudio;
        audio.Play();
        isStanding = !isStanding;
    }

    /// <summary>Its animator begins anew as well.</summary>
    protected override void OnDisable() => isStanding = false;
}
