/*
 * Shows passing time by stretching the lower sand and shrinking the upper one in FixedUpdate, as
 * long as isCounting holds. A full round pauses the count, turns the glass and resumes through
 * RecoverFromFlip.
 */
namespace Pao.Racing;

/// <summary>Sand runs while the race does. When it is through, the glass turns over.</summary>
public sealed class HourglassController : Component
{
    const float FlipTime = 0.25f, Aside = -3;

    public float fullHourglassTime = 20;
    public required GameObject sandUpper, sandLower;

    bool isCounting;
    double startTime;

    public void StartCounting()
    {
        (startTime, isCounting) = (Time.Now, true);
        if (!GeneralSettings.disableExtras) GameObject.PunchScale(0.3f, 0.6f);
    }

    public void StopCounting()
    {
        isCounting = false;
        // A stop during a flip must also cancel the waiting call, or it would set the sand running
        // again.
        CancelCalls(nameof(RecoverFromFlip));
        if (!GeneralSettings.disableExtras) GameObject.ShakeRotation(16, 0.9f);
    }

    /// <summary>In a reduced build it takes the place of what isn't there.</summary>
    protected override void Start()
    {
        if (GeneralSettings.disableExtras) LocalPosition += new Vector3(Aside, 0, 0);
    }

    protected override void FixedUpdate()
    {
        if (!isCounting) return;
        float passed = CalculateSpentPercent();
        sandLower.LocalScale = new Vector3(1, passed, 1);
        sandUpper.LocalScale = new Vector3(1, 1 - passed, 1);
        // Clamp returns exactly 1 once the time is up, so the comparison is reliable. After 5 of
        // 20 seconds passed is 0.25.
        if (passed == 1) ResetHourglass();
    }

    /// <summary>0 to 1.</summary>
    float CalculateSpentPercent() => Math.Clamp((float)(Time.Now - startTime) / fullHourglassTime, 0, 1);

    void ResetHourglass()
    {
        // Taken before the flip, so the turn counts towards the next round, which resumes at about
        // 0.25 / 20 = 0.0125.
        startTime = Time.Now;
        isCounting = false;
        GameObject.RotateFrom(180, FlipTime, Ease.OutBack);
        CallLater(nameof(RecoverFromFlip), FlipTime);
    }

    void RecoverFromFlip() => isCounting = true;
}
