using Microsoft.Xna.Framework.Input;
using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Cheats;

namespace Pao.Goos;

/// <summary>
/// For developers: passes levels without playing them, on the map and in each level. Its button counts who lies in the bath.
/// </summary>
public sealed class DevScript : CheatsWindow
{
    /// <summary>Null on the map.</summary>
    public GoalScript? forestGoalScript;

    public Clip? goalSound;

    const float Slowly = 0.25f;

    /// <summary>Where three fingers open the list, too, and how soon the first of them must be another one.</summary>
    const float LeftEdge = 150, Quick = 1;

    /// <summary>Off in a release build, which has this window for a frame, too.</summary>
    bool playGoalSound = !AppConfig.IsReleaseBuild;

    bool areAnimationsStopped;
    int triggerCount, touchId;
    double lastTripleDebugTouch = double.MinValue;

    protected override string Status => forestGoalScript is null ? base.Status
        : $"{LevelNameScript.GetName(LevelName)}  {forestGoalScript.GetGooCount()}/{forestGoalScript.triggerLimit}";

    string LevelName => GameObject.Scene.Name;

    protected override void ListCheats(List<Cheat> cheats)
    {
        if (forestGoalScript is not null)
        {
            cheats.Add("Pass this level", PassLevel);
            cheats.Add("Pass it and play the next", NextLevel);
            cheats.Add("Pass it and play the one before", PreviousLevel);
            if (LevelConfigScript.GetLevelNumberFromLevelName(LevelName) == LevelConfigScript.Puzzle)
                cheats.Add("Begin this world's puzzle anew", ClearPuzzle);
            cheats.Add(playGoalSound ? "No sound for who gets into the bath" : "A sound for who gets into the bath", ToggleGoalSound);
            cheats.Add("Pass this whole world", UnlockWorld);
            cheats.Add("Go slowly, or as usual", ToggleSlowMotion);
            cheats.Add("Go slowly once somebody bathes", SlowDownInBath);
            cheats.Add("Stop all animations, or no longer", ToggleAnimations);
            cheats.Add("Show every wrinkle of the goos, or none", ToggleSmoothing);
            var places = GameObject.GetOrAdd<SaveLoadPos>();
            cheats.Add(places.hasColliders ? "Let goos through everything" : "Let goos bump into things again", places.RemoveCollider);
            cheats.Add("Remember where all stand (P)", Keys.P, places.Save);
            cheats.Add("Put them back there (O)", Keys.O, places.Load);
        }
        cheats.Add(DataStorage.DevMode ? "Let levels sleep until they are reached" : "Wake all levels on the map", ToggleDevMode);
        cheats.Add("Pass all levels, with their crystals", CompleteAllLevels);
        cheats.Add("Keep only what the first version would have kept", CreateTestData);
        cheats.Add("Hide the button above, or show it", ToggleImages);
        DeveloperTools.List(cheats, GameObject);
    }

    /// <summary>So that nothing of it is on pictures.</summary>
    public void ToggleImages()
    {
        var buttonImages = GameObject.GetOrAdd<CanvasGroup>();
        buttonImages.Alpha = 1 - buttonImages.Alpha;
    }

    static void ToggleSmoothing()
    {
        foreach (GooSkin skin in World.Scenes.FindAll<GooSkin>()) skin.smoothOut = !skin.smoothOut;
    }

    void ClearPuzzle()
    {
        DataStorage.ClearPuzzleData(LevelName);
        LevelLoadAnimation.LoadLevel(LevelName);
    }

    void CreateTestData()
    {
        PatchConversionScript.CreateTestData();
        LevelLoadAnimation.LoadLevel(LevelLoadAnimation.splashScene);
    }

    protected override void Start()
    {
        base.Start();
        HUDFPS.Build(GameObject);
    }

    protected override void Update()
    {
        base.Update();
        if (Input.Touches is [var first, _, _] && first.Position.X < LeftEdge) FeelThreeFingers(first.Finger);
        if (forestGoalScript is null || forestGoalScript.GetGooCount() == triggerCount) return;
        if (forestGoalScript.GetGooCount() > triggerCount && playGoalSound) Sound.Play(goalSound);
        triggerCount = forestGoalScript.GetGooCount();
    }

    /// <summary>They may rest there as long as they like: only a change among them counts.</summary>
    void FeelThreeFingers(int first)
    {
        if (first != touchId && Time.Now < lastTripleDebugTouch + Quick) OpenCheats_OnCheatPressed();
        (lastTripleDebugTouch, touchId) = (Time.Now, first);
    }

    void ToggleGoalSound() => playGoalSound = !playGoalSound;

    void UnlockWorld()
    {
        foreach ((_, string level) in LevelConfigScript.LevelNames[LevelConfigScript.GetWorldFromLevelName(LevelName)])
            DataStorage.PassLevel(level);
        LevelLoadAnimation.LoadLevel(LevelName);
    }

    void PassLevel() => DataStorage.PassLevel(LevelName);

    void NextLevel() => PassAndLoad(LevelConfigScript.NextLevelName(LevelName));

    void PreviousLevel() => PassAndLoad(LevelConfigScript.PreviousLevelName(LevelName));

    /// <summary>Before the first and after the last there is nothing to load.</summary>
    void PassAndLoad(string? neighbour)
    {
        PassLevel();
        if (neighbour is not null) LevelLoadAnimation.LoadLevel(neighbour);
    }

    void ToggleSlowMotion() => GameObject.GetOrAdd<SetTimeScale>().SetScale(Time.Scale < 1 ? 1 : Slowly);

    void SlowDownInBath()
    {
        GameObject.GetOrAdd<SetTimeScale>(); // as usual again in the next level
        forestGoalScript!.GameObject.Add(new SetTimeScaleOnTriggerEnter { timeScale = Slowly, visitorTag = "Goo" });
    }

    void ToggleAnimations()
    {
        areAnimationsStopped = !areAnimationsStopped;
        var all = GameObject.GetOrAdd<SetAnimatorEnabled>();
        if (areAnimationsStopped) all.animators = [.. World.Scenes.FindAll<AnimationPlayer>()];
        all.SetAnimators(!areAnimationsStopped);
    }

    void ToggleDevMode()
    {
        DataStorage.DevMode = !DataStorage.DevMode;
        LevelLoadAnimation.LoadLevel(LevelName);
    }

    void CompleteAllLevels()
    {
        DataStorage.CompleteAllLevels();
        LevelLoadAnimation.LoadLevel(LevelName);
    }
}
