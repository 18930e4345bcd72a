namespace Pao.Goos.Journey;

/// <summary>What every map answers beside its levels: ways out, and sleepers who yawn.</summary>
public sealed class MapDoors : Component
{
    public required MenuSfxScript sfxScript;

    public bool IsLeaving { get; private set; }

    internal void AddWayToWorlds(SceneBuilder scene, GameKit kit) =>
        scene.Draw("book-button.svg", kit.GameObject).Piece("worlds").ShrinkOnPress()
            .OnTap(this, d => d.GoTo(LevelConfigScript.LevelMapScenes[LevelConfigScript.State.WorldSelect])).Add<OnlyTapped>();

    public void GoTo(string scene)
    {
        if (IsLeaving) return;
        IsLeaving = true;
        sfxScript.PlayPaperSound();
        StartRoutine(LevelLoadAnimation.LoadLevelDelayed(scene));
    }

    public void Splash(GameObject bath)
    {
        sfxScript.PlaySound("giggle");
        bath.PunchScale(0.12f, 0.6f);
    }

    public void Tickle(GameObject sleeper)
    {
        sfxScript.PlaySound("yawn");
        sleeper.PunchRotation(7, 0.9f);
    }
}
