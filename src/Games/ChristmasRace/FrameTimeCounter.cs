/*
 * Averages Time.Delta over five frames picked 0.2 seconds apart, so the label changes about once a
 * second for as long as the routine runs.
 */
using System.Globalization;

namespace Pao.Games.ChristmasRace;

/// <summary>Shows how long a frame takes: the mean of five readings.</summary>
public sealed class FrameTimeCounter : Component
{
    const int Readings = 5;
    const float Pause = 0.2f;

    public required Label _text;
    public string s = "Frame time: ";

    protected override void Start() => StartRoutine(Count());

    IEnumerator<Wait> Count()
    {
        while (true)
        {
            float sum = 0;
            for (int i = 0; i < Readings; i++)
            {
                yield return Wait.Seconds(Pause);
                sum += Time.Delta;
            }
            // Seconds become milliseconds: a sum of 0.08 over five readings shows as 16.00ms.
            _text.Text = string.Create(CultureInfo.InvariantCulture, $"{s}{sum / Readings * 1000:0.00}ms");
        }
    }
}
