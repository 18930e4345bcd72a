using Mox.Kaprio.App;
using static Mox.Kaprio.LocalizationUtils;

namespace Pao.Shell.Content;

/// <summary>The app's built-in assets. The program registers them before it loads its first scene.</summary>
public static class AppAssets
{
    public static void Register()
    {
        Resources.Add("Preconfigured/AppConfig", () => new AppConfig
        {
            _keptScenes = [new SceneReference("Assets/Boot.scena")],
            _splashSceneRef = new SceneReference("Assets/Splash.scena"),
            _mainScene = new SceneReference("Assets/Hub/Kitchen.scena"),
            language = ELanguage.SWEDISH,
            _adobeProductName = "pao",
        });
        YearTable.Register();
    }
}
