namespace Pao.Shell;

/// <summary>
/// Binds something to the life of an object:
/// <c>room.Add&lt;GameObjectEvents&gt;().onEnable.Add(music, m => m.Play())</c>
/// </summary>
public sealed class GameObjectEvents : Component
{
    public SceneEvent onEnable { get; } = new();
    public SceneEvent onDisable { get; } = new();
    public SceneEvent awake { get; } = new();
    public SceneEvent start { get; } = new();

    protected override void Awake() => awake.Invoke();

    protected override void OnEnable() => onEnable.Invoke();

    protected override void Start() => start.Invoke();

    protected override void OnDisable() => onDisable.Invoke();
}
