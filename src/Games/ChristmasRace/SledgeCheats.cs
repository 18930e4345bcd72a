using Mox.Kaprio.Cheats;

namespace Pao.Games.ChristmasRace;

/// <summary>For developers: how the race looks from elsewhere, and without walls of snow.</summary>
public sealed class SledgeCheats : CheatsWindow
{
    public required Game game;

    protected override void ListCheats(List<Cheat> cheats)
    {
        foreach (CameraPreset preset in Enum.GetValues<CameraPreset>().Skip(1))
            cheats.Add($"Look from {preset}", () =>
            {
                game.cameraPreset = preset;
                game.SetCameraToPreset();
            });
        cheats.Add("Take the walls of snow away", game.DisableBanks);
    }

    protected override void Start()
    {
        base.Start();
        (Label text, statusText) = (statusText!, null);
        text.GameObject.Add(new FrameTimeCounter { _text = text });
    }
}
