using Mox.Kaprio.App;

namespace Pao.Shell;

/// <summary>A button in a room of the hub that opens an activity. The child comes back to the room that it left from.</summary>
/// <example><code>room.Piece("cupboard").Opens&lt;MemoryScene&gt;();</code></example>
public abstract class SceneOpener : Component
{
    const float Shrunk = 0.9f;

    /// <summary>Seconds from the tap to the load, so that the press can be seen and heard.</summary>
    public float _delay = 0.2f;

    public AudioSource? buttonSound;

    ContentSequence? _owner;
    Vector3? origScale;

    /// <summary>Read once: it may be switched off in the middle of a press.</summary>
    Vector3 RestScale => origScale ??= LocalScale;

    public void OnClick()
    {
        if (IsCallPending(nameof(LoadScene))) return;
        buttonSound?.Play();
        CallLater(nameof(LoadScene), _delay);
    }

    public void ButtonDown() => this.ScaleTo(RestScale * Shrunk, _delay);

    public void ButtonUp() => this.ScaleTo(RestScale, _delay);

    public void LoadScene()
    {
        if (AppFlowManager.Instance is not { IsLoading: false, CurrentState: { } here }) return;
        if (_owner is not null) here.Parameters[FrameworkParameter.CALLING_OBJECT] = _owner.Name;
        PAOAppFlowUtils.OpenActivity(ChooseScene());
    }

    protected abstract SceneReference ChooseScene();

    protected override void Awake() => _ = RestScale;

    protected override void Start() => _owner = GameObject.GetInParents<ContentSequence>();

    protected override void OnDisable()
    {
        CancelCalls(nameof(LoadScene));
        LocalScale = RestScale;
    }
}
