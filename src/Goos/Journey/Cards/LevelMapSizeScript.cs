namespace Pao.Goos.Journey;

/// <summary>A card grows while it comes near the middle.</summary>
public sealed class LevelMapSizeScript : Component
{
    /// <summary>From here on it is as small as all others.</summary>
    const float Far = 8.5f;

    /// <summary>Parts of the difference in a second.</summary>
    const float Pace = 6;

    float lastScale = 1;

    protected override void OnEnable() => lastScale = TargetScale();

    protected override void LateUpdate()
    {
        lastScale = MathHelper.Lerp(lastScale, TargetScale(), 1 - MathF.Exp(-Pace * Time.Delta));
        LocalScale = new Vector3(lastScale);
    }

    float TargetScale() => MathF.Abs(Position.X) < Far ? 1 + (MathF.Cos(Position.X / Far * MathF.PI) + 1) / MathF.Tau : 1;
}
