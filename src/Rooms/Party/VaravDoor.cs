namespace Pao.Rooms.Party;

/// <summary>Has somebody else behind it each time it is opened.</summary>
[Requires(typeof(Animator))]
public sealed class VaravDoor : Component
{
    public const string IsOpen = "isOpen", Idle = "Idle";

    /// <summary>A guest, and for how many seconds the door stays open.</summary>
    public sealed record BehindDoorScene(GameObject holder, float doorTime, SimpleAudio audio);

    public required List<BehindDoorScene> _scenes;
    public required Clip _openAudio, _closeAudio;
    public required AudioSource _audioDoor, _audioCharacter;

    int _sceneIndex;

    Animator Animator => field ??= Need<Animator>();

    /// <summary>For scenes: how it moves.</summary>
    internal void Learn(Animation open, Animation close)
    {
        Animator plan = Need<Animator>();
        plan.State(Idle).To("Open").When(IsOpen);
        plan.State("Open", open).To("Closing").Unless(IsOpen);
        plan.State("Closing", close).To(Idle);
    }

    public void Open()
    {
        if (Animator.IsSet(IsOpen) || Animator.CurrentState != Idle) return;
        BehindDoorScene guest = _scenes[_sceneIndex];
        _audioDoor.PlayOneShot(_openAudio);
        Animator.Set(IsOpen, true);
        guest.holder.IsActive = true;
        _audioCharacter.Play(guest.audio);
        CallLater(nameof(Close), guest.doorTime);
    }

    public void Close()
    {
        _audioDoor.PlayOneShot(_closeAudio);
        Animator.Set(IsOpen, false);
        _scenes[_sceneIndex].holder.IsActive = false;
        _sceneIndex = (_sceneIndex + 1) % _scenes.Count;
    }

    /// <summary>A door that was left open closes by itself, seen or not.</summary>
    protected override void Start()
    {
        Animator.KeepsState = true;
        foreach (BehindDoorScene guest in _scenes) guest.holder.IsActive = false;
    }
}
