namespace Pao.Goos.Journey;

/// <summary>What every map answers beside its levels: ways out, and sleepers who yawn.</summary>
public sealed class MapDoors : Component
{
    public SoundShelf sounds = null!;

    public bool IsLeaving { get; private set; }

    internal void AddWayToWorlds(SceneBuilder scene, GameKit kit) =>
        scene.Draw("book-button.svg", kit.GameObject).Piece("worlds").ShrinkOnPress()
            .OnTap(this, d => d.GoTo(LevelConfigScript.LevelMapScenes[LevelConfigScript.State.WorldSelect]));

    public void GoTo(string scene)
    {
        if (IsLeaving) return;
        IsLeaving = true;
        Sound.Play(sounds.Find("page"));
        StartRoutine(LevelLoadAnimation.LoadWhenFree(scene));
    }

    public void Splash(GameObject bath)
    {
        Sound.Play(sounds.Find("giggle"));
        bath.PunchScale(0.12f, 0.6f);
    }

    public void Tickle(GameObject sleeper)
    {
        Sound.Play(sounds.Find("yawn"));
        sleeper.PunchRotation(7, 0.9f);
    }
}
