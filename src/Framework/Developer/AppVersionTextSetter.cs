using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>Writes the app's version on the label of its object.</summary>
public sealed class AppVersionTextSetter : Component
{
    /// <summary>"%U" stands for the version, "&lt;br&gt;" for a new line.</summary>
    public string versionText = "";

    public void UpdateText()
    {
        if (Get<Label>() is not { } label) LogUtils.LogError("TextElement was null.");
        else label.Text = versionText.Replace("%U", AppConfig.Instance.VersionString).Replace("<br>", "\n");
    }

    protected override void Start() => UpdateText();
}
