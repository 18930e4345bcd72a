using Microsoft.Xna.Framework.Input;
using Pao.Goos.Journey;

namespace Pao.Goos;

/// <summary>Stands on the level's camera and shows what may follow once all lie in the bath.</summary>
public sealed class GUIScript : Component
{
    const float Joy = 2.5f;

    /// <summary>In points of the screen: how high the buttons reach and how far to either side, and how far they can go aside.</summary>
    const float High = 300, Wide = 375, Aside = 570;

    /// <summary>How far bathers reach from the middle of their bath.</summary>
    const float Splash = 2.7f;

    public required GameKit kit;
    public required GameObject toMap;
    public PauseMenuButtonScript pauseMenuButton = null!;

    /// <summary>Null but at a world's end.</summary>
    public LevelOpenedEffectScript? nextWorld;

    /// <summary>Null where the level doesn't begin with one.</summary>
    public LevelCameraAnimator? film;

    /// <summary>Null where the level has none.</summary>
    public CollectableScript? crystal;

    bool isShown;

    string Level => GameObject.Scene.Name;

    public void ShowMenu()
    {
        if (isShown) return;
        isShown = true;
        if (crystal != null) KeepCrystal(crystal);
        nextWorld?.CheckLevel();
        if (pauseMenuButton.forestGoalScript.target is { } bath) kit.buttonsAt.X = PlaceBeside(bath) / 100;
        kit.Finish(LevelConfigScript.NextLevelName(Level) is null ? [kit.again, toMap] : [kit.again, toMap, kit.next]);
    }

    /// <summary>Where the buttons hide nobody who is glad, in points to the right of the screen's middle.</summary>
    static float PlaceBeside(GameObject bath)
    {
        Camera eye = Camera.Main!;
        Vector3 middle = eye.WorldToScreen(bath.Position);
        float reach = Splash * Screen.Height / (2 * eye.OrthographicSize), x = middle.X - Screen.Width / 2f;
        bool isHidden = middle.Y - reach < High && MathF.Abs(x) < Wide + reach;
        return isHidden ? x < 0 ? Aside : -Aside : 0;
    }

    /// <summary>All around it trembles with joy when it is new.</summary>
    void KeepCrystal(CollectableScript crystal)
    {
        var joy = crystal.gem.Need<ShakeParentScript>();
        joy.shakeEnabled = crystal.CollectiblePickedUpFirstTime;
        joy.ShakeParent(Joy);
        if (!crystal.CollectiblePickedUpFirstTime) return;
        DataStorage.CollectCollectable(Level);
        crystal.gem.Need<PlayCrystalCollectionSound>().PlaySound();
        crystal.gem.PunchScale(0.6f, 1);
    }

    public void LoadNextLevel()
    {
        string next = LevelConfigScript.NextLevelName(Level)!;
        DataStorage.UnlockLevel(next);
        LevelLoadAnimation.LoadLevel(next);
    }

    public void ReloadLevel() => LevelLoadAnimation.LoadLevel(Level);

    public void GoToMap() => LevelLoadAnimation.LoadLevel(LevelLoadAnimation.MapBelow);

    /// <summary>Another scene is on its way.</summary>
    public void DisableEvents() => pauseMenuButton.goos.Send(Messages.DisableTouch);

    /// <summary>Once the level is won, the back key leads home as everywhere.</summary>
    protected override void Update()
    {
        bool isAsked = Input.IsPressed(Keys.Apps) || !LevelLoadAnimation.loading && !pauseMenuButton.AreGoosWinning && Input.TakeBack();
        if (!isAsked || film is { animationEnded: false }) return;
        if (pauseMenuButton.IsPaused) pauseMenuButton.Resume();
        else pauseMenuButton.ActivateEvent();
    }
}
