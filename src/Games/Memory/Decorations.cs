namespace Pao.Games.Memory;

/// <summary>Glides a little into the picture as it opens.</summary>
public sealed class CameraZoom : Component
{
    public float moveAmount = 2, moveSpeed = 2;

    protected override void Start() => this.MoveBy(new Vector3(0, 0, moveAmount), moveSpeed);
}

public sealed class SunController : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 8;

    protected override void Update() => GameObject.Rotate(0, 0, rotateSpeed * Time.Delta);
}

/// <summary>Rocks to and fro for ever.</summary>
public sealed class WiggleObject : Component
{
    /// <summary>Of a whole turn.</summary>
    public float rotation = 0.05f;

    /// <summary>Degrees a second.</summary>
    public float speed = 50;

    protected override void Start()
    {
        GameObject.Rotate(0, 0, -rotation * 360 / 2);
        this.RotateBy(rotation * 360, 1, Ease.InOutQuad).AtSpeed(speed).PingPong();
    }
}

/// <summary>Plays one state of its animator, with its sound.</summary>
[Requires(typeof(Animator))]
public sealed class PlayAnimation : Component
{
    public string animName = "";
    public bool PlayOnStart;
    public AudioSource? audio;

    public void PlayAnim()
    {
        Get<Animator>()!.Play(animName);
        if (audio != null) audio.Play();
    }

    protected override void Start()
    {
        audio = Get<AudioSource>();
        if (PlayOnStart) PlayAnim();
    }
}

public sealed class ChangeScene : Component
{
    public SceneReference ChangeTo = new();

    public void LoadScene() => GameFlow.GoTo(ChangeTo);
}
