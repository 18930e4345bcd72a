namespace Pao.Goos;

/// <summary>
/// The game's own rules of physics: no gravity, and who meets whom. They hold from when its scene wakes until it ends; while it is built
/// the scene before still runs.
/// </summary>
public sealed class PhysicsSettingsAdapter : Component
{
    /// <summary>The rules hold now. Who comes too late for this asks <see cref="IsRulpotMatrixSet"/>.</summary>
    public static event Action<bool>? RulpotMatrixDone;

    public static bool IsRulpotMatrixSet { get; private set; }

    protected override void OnEnable()
    {
        Physics2D.Gravity = Vector2.Zero;
        for (int layer = 0; layer < GooLayers.Masks.Length; layer++) Physics2D.Layers[layer] = GooLayers.Masks[layer];
        IsRulpotMatrixSet = true;
        RulpotMatrixDone?.Invoke(true);
    }

    protected override void OnDisable() => IsRulpotMatrixSet = false;
}
