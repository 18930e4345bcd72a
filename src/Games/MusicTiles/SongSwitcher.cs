namespace Pao.Games.MusicTiles;

/// <summary>A bauble with the picture of a song.</summary>
public sealed class SongSwitcher : Component
{
    public required GameController gc;
    public required SongAsseto song;
    public required GameObject selFrame;

    public SongAsseto GetSong() => song;

    public void ShowFrame() => selFrame.IsActive = true;

    public void HideFrame() => selFrame.IsActive = false;

    public void OnTouchStart()
    {
        GameObject.PunchRotation(12, 0.9f);
        gc.SwitchSong(this);
    }
}
