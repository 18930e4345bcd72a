namespace Pao.Racing;

/// <summary>Sand runs while the race does. When it is through, the glass turns over.</summary>
public sealed class HourglassController : Component
{
    const float FlipTime = 0.25f;

    public float fullHourglassTime = 20;
    public GameObject sandUpper = null!, sandLower = null!;

    bool isCounting;
    double startTime;

    public void StartCounting() => (startTime, isCounting) = (Time.Now, true);

    public void StopCounting() => isCounting = false;

    protected override void FixedUpdate()
    {
        if (!isCounting) return;
        float passed = Math.Clamp((float)(Time.Now - startTime) / fullHourglassTime, 0, 1);
        sandLower.LocalScale = new Vector3(1, passed, 1);
        sandUpper.LocalScale = new Vector3(1, 1 - passed, 1);
        if (passed == 1) Flip();
    }

    void Flip()
    {
        startTime = Time.Now;
        isCounting = false;
        GameObject.RotateFrom(180, FlipTime, Ease.OutBack);
        CallLater(nameof(RecoverFromFlip), FlipTime);
    }

    void RecoverFromFlip() => isCounting = true;
}
