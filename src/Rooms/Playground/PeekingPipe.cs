using static Pao.Rooms.Playground.PlaygroundInteractionCounter;

namespace Pao.Rooms.Playground;

/// <summary>Somebody else looks out of it each time. It swallows toys, which come to light again in the box.</summary>
[Requires(typeof(AudioSource))]
public sealed class PeekingPipe : Component
{
    const string Launch = "Jump";

    static readonly string[] animationStates = ["Peek", "Wave", Launch];

    public required Animator pipeAnimator;
    public required Clip swallowingSound, peekingSound, launchingSound;

    /// <summary>Hidden ones, to be copied.</summary>
    public required List<GameObject> hostHolderPrefabs;

    public required GameObject hostHolderSpawnPoint;

    readonly List<GameObject> availableHosts = [];
    PlaygroundInteractionCounter? counter;
    GameObject? previousHost;
    string previousAnimState = "";

    /// <summary>Who is to be seen.</summary>
    public GameObject? hostHolder { get; private set; }

    public void DoHostPeekingAnimation()
    {
        ShowNextHost();
        previousAnimState = PickOther(animationStates, previousAnimState);
        hostHolder!.Need<PeekingHostAudioHandler>().SetAnimState(previousAnimState);
        hostHolder!.Need<Animator>().Play(previousAnimState);
        if (previousAnimState == Launch) pipeAnimator.Trigger("LaunchHost");
        PlayAudio(previousAnimState == Launch ? launchingSound : peekingSound);
        counter?.AddInteractionCount(InteractionSource.PIPE);
    }

    public void DoSwallowAnimation()
    {
        pipeAnimator.Trigger("SwallowItem");
        PlayAudio(swallowingSound);
    }

    public void PlayAudio(Clip? audio) => Need<AudioSource>().PlayOneShot(audio);

    protected override void Start() => counter = Find();

    protected override void OnDisable() => StopAllRoutines();

    /// <summary>Everybody has had a turn before anybody has another.</summary>
    void ShowNextHost()
    {
        if (availableHosts.Count == 0) availableHosts.AddRange(hostHolderPrefabs);
        GameObject next = PickOther(availableHosts, previousHost);
        previousHost = next;
        availableHosts.Remove(next);

        foreach (GameObject host in hostHolderSpawnPoint.Children.ToArray()) host.Destroy();
        hostHolder = next.Copy(hostHolderSpawnPoint);
        hostHolder.LocalPosition = Vector3.Zero;
        hostHolder.IsActive = true;
    }

    /// <summary>Any but the last one, unless there is no other.</summary>
    static T PickOther<T>(IReadOnlyList<T> things, T? last) where T : class
    {
        T[] others = [.. things.Where(thing => !ReferenceEquals(thing, last))];
        return Chance.Pick(others.Length > 0 ? others : things);
    }
}
