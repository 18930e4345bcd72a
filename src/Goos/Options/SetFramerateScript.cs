namespace Pao.Goos;

/// <summary>Shows as many pictures a second as grown-ups wish: an old computer stays cooler with fewer.</summary>
public sealed class SetFramerateScript : Component
{
    /// <summary>Where the chosen one's place is kept.</summary>
    public const string Key = "Framerate";

    public static readonly int[] Rates = [30, 60];

    public void SetFramerate(int choice) => Graphics.TargetFrameRate = Rates[choice];

    protected override void Start() => SetFramerate(Math.Clamp(Preferences.GetInt(Key, 1), 0, Rates.Length - 1));
}
