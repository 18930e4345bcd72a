/*
 * The rate is the number of pictures drawn since the last reading, divided by the real time that
 * has passed. OnEnable notes both starting values, and Update calls it again after each reading to
 * begin the next span. UpdateStatus shows or hides the whole object by the kept preference, so a
 * hidden counter measures nothing.
 */
using System.Globalization;

namespace Pao.Goos;

/// <summary>Shows how many pictures a second reach the screen. It stays from run to run while <see cref="ShowFPS"/> is kept as 1.</summary>
[Requires(typeof(Label))]
public sealed class HUDFPS : Component
{
    public const string ShowFPS = "ShowFPS";

    const int Bad = 10, Fair = 30;

    static readonly Color fair = new(255, 235, 4);

    int picturesBefore;
    double since;

    public static void Build(GameObject screen)
    {
        var counter = new GameObject("frame rate", screen);
        counter.Add(new Label { IsTouchTarget = false, FontSize = 40, Outline = 5 });
        counter.Rect!.Pin(0, 0, new Vector2(20, 20)).SizeDelta = new Vector2(260, 60);
        counter.Add<HUDFPS>().UpdateStatus();
    }

    public void UpdateStatus() => GameObject.IsActive = Preferences.GetInt(ShowFPS) != 0;

    /// <summary>
    /// Limits belong to the better colour: 9.99 is red, 10 is yellow, 30 is lime.
    /// </summary>
    public static Color ColorOf(double rate) => rate < Bad ? Color.Red : rate < Fair ? fair : Color.Lime;

    protected override void OnEnable() => (picturesBefore, since) = (Graphics.PicturesDrawn, Time.UnscaledNow);

    protected override void Update()
    {
        double passed = Time.UnscaledNow - since;
        if (passed < updateInterval) return;
        // With 30 pictures in 0.5 seconds this gives 60. The wait above also keeps the divisor
        // from being zero.
        double rate = (Graphics.PicturesDrawn - picturesBefore) / passed;
        var label = Need<Label>();
        (label.Text, label.Color) = (string.Create(CultureInfo.InvariantCulture, $"{rate:F2} FPS"), ColorOf(rate));
        OnEnable();
    }

    // No scene sets this.
    public float updateInterval = 0.5f;
}
