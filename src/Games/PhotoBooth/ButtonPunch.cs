namespace Pao.Games.PhotoBooth;

/// <summary>Lets a button bounce when a finger comes down on it.</summary>
public sealed class ButtonPunch : Component
{
    public required GameObject button;
    public float pressTime = 0.2f, releaseTime = 0.2f, scaleAmount = 0.9f;

    Vector3 origScale;

    public void OnButtonTouchStart() => button.ScaleTo(origScale * scaleAmount, pressTime, Ease.OutQuad).Then(scaleUp);

    void scaleUp() => button.ScaleTo(origScale, releaseTime, Ease.OutQuad);

    protected override void Awake() => origScale = LocalScale;
}
