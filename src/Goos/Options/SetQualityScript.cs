namespace Pao.Goos;

/// <summary>Draws pictures as finely as grown-ups wish: slow graphics keep up with coarse ones.</summary>
public sealed class SetQualityScript : Component
{
    /// <summary>Where the chosen level is kept.</summary>
    public const string Key = "Quality";

    public void SetQuality(int level) => Graphics.QualityLevel = level;

    protected override void Start() => SetQuality(Preferences.GetInt(Key, Graphics.BestQuality));
}
