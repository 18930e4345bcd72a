using Mox.Kaprio.Permissions;
using static Pao.Shell.ParentsPanelController;

namespace Pao.Games.TalkBack;

/// <summary>
/// The red button: the echo leans forward and listens until the child has had enough, then says it all again. It asks first whether it may
/// listen at all; if not, a sleeping microphone is shown instead, and a long press on that tells the grown-ups why.
/// </summary>
public sealed class PumloMicrophoneController : MicrophoneRecorder
{
    const float ShortestRecording = 0.5f, MoveTime = 1.5f, LongPress = 1.2f;

    public required GameObject AccessButton, RecButtonHolder, StartButton, StopButton;
    public required Image progressFill;
    public required PumloController pumloController;
    public required Animator pumloAnimator;
    public required GameObject PumloHolder, microphone, micRecPos, pumloRecPos;
    public float pumloRecSize = 1.08f;
    public required AudioSource introVoiceover;
    public required Sprite noPermissionsIcon;
    public string noPermissionsText = "Ekot hör inget. Det behöver en mikrofon, och lov att lyssna.";
    public required Clip noPermissionsVO;

    /// <summary>Said when it may not listen, and when there was nothing to hear.</summary>
    public required Clip deafSound, silenceSound;

    public Recorder listener = null!;
    public EchoSong song = null!;

    Vector3 micOriginalPos, pumloOriginalPos, pumloOriginalSize;

    public bool HasAccess { get; private set; }

    /// <summary>Once the child sees the scene: a question would come too early before.</summary>
    public void OnLoadingEnd()
    {
        // Opened on its own, the scene has nobody to ask.
        if (Permissions.Instance is not { } permissions) SetAccess(false);
        else if (permissions.IsPermissionDecided(EPermission.Microphone)) SetAccess(permissions.HasPermission(EPermission.Microphone));
        else RequestAccess();
    }

    public void RequestAccess()
    {
        Permissions.OnPermissionDecided -= OnPermissionDecided;
        Permissions.OnPermissionDecided += OnPermissionDecided;
        Permissions.Instance!.RequestPermission(EPermission.Microphone);
    }

    public void SetAccess(bool hasMicAccess)
    {
        HasAccess = hasMicAccess;
        RecButtonHolder.IsActive = listener.Enabled = hasMicAccess;
        AccessButton.IsActive = !hasMicAccess;
    }

    /// <summary>For a song: nobody listens meanwhile.</summary>
    public void Rest() => RecButtonHolder.IsActive = AccessButton.IsActive = listener.Enabled = false;

    /// <summary>A microphone may have been plugged in since.</summary>
    public void TryAgain()
    {
        OnLoadingEnd();
        if (!HasAccess && pumloController.IsIdle) pumloController.Say(deafSound);
    }

    public void AwaitGrownUp() => CallLater(nameof(ShowNoPermissionsError), LongPress);

    public void LetGo() => CancelCalls(nameof(ShowNoPermissionsError));

    public void ShowNoPermissionsError()
    {
        if (instance != null) instance.SetActive(PanelSize.large, noPermissionsIcon, noPermissionsText, noPermissionsVO);
    }

    /// <summary>The drawn one does what the button does.</summary>
    public void TapMicrophone()
    {
        microphone.PunchRotation(8, 0.5f);
        if (StopButton.IsActiveInHierarchy) StopRecording();
        else if (StartButton.IsActiveInHierarchy) StartRecording();
        else if (AccessButton.IsActive) TryAgain();
    }

    public override void StartRecording()
    {
        introVoiceover.Stop();
        listener.StandBack();
        base.StartRecording();
        if (!recording)
        {
            SetAccess(false);
            return;
        }
        CancelCalls(nameof(StopTalkingAnimation));
        StartButton.IsActive = false;
        pumloController.Turn(Acts.Listen);
        Lean(micRecPos.Position, pumloRecPos.Position, new Vector3(pumloRecSize));
    }

    public override void StopRecording()
    {
        if (!recording) return;
        base.StopRecording();
        progressFill.FillAmount = 0;
        StartButton.IsActive = true;
        StopButton.IsActive = false;
        pumloAnimator.Trigger(Acts.RecordingOver);
        float rounded = MathF.Round(TimeRecorded, 2);
        CallLater(nameof(StopTalkingAnimation), rounded);
        Log.Info($"Recorded: {TimeRecorded} Rounded: {rounded}");
        Lean(micOriginalPos, pumloOriginalPos, pumloOriginalSize);
    }

    public void StopTalkingAnimation()
    {
        if (recording) return;
        if (song.Remember(playbackClip!)) pumloController.StopTalking();
        else pumloController.Say(silenceSound);
    }

    protected override void Start()
    {
        base.Start();
        micOriginalPos = microphone.Position;
        (pumloOriginalPos, pumloOriginalSize) = (PumloHolder.Position, PumloHolder.LocalScale);
    }

    protected override void Update()
    {
        if (!recording) return;
        progressFill.FillAmount = TimeRecorded / maxLength;
        if (TimeRecorded > ShortestRecording) StopButton.IsActive = true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Permissions.OnPermissionDecided -= OnPermissionDecided;
    }

    void OnPermissionDecided(EPermission permission, bool given)
    {
        if (permission != EPermission.Microphone) return;
        Permissions.OnPermissionDecided -= OnPermissionDecided;
        SetAccess(given);
    }

    void Lean(Vector3 microphoneTo, Vector3 pumloTo, Vector3 size)
    {
        microphone.MoveTo(microphoneTo, MoveTime);
        PumloHolder.MoveTo(pumloTo, MoveTime);
        PumloHolder.ScaleTo(size, MoveTime);
    }
}
