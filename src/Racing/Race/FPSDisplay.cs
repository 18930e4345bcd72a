namespace Pao.Racing;

/// <summary>For developers: how long a frame takes, evened out.</summary>
public sealed class FPSDisplay : Component
{
    const float Share = 0.1f;

    float deltaTime = 1 / 60f;

    public string Text => $"{deltaTime * 1000:0.0} ms ({1 / deltaTime:0.} fps)";

    protected override void Update() => deltaTime += (Time.UnscaledDelta - deltaTime) * Share;
}
