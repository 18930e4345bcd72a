using Mox.Kaprio.Collections;
using Mox.Kaprio.Seasons;
using Mox.Kaprio.Zuzerovavev;

namespace Mox.Kaprio.App;

/// <summary>Where the child has been, and the way back.</summary>
public sealed partial class AppFlowManager
{
    const string BusyWithStackError = "Can't change state during loading.";

    readonly Stack<AppFlowState> _stateStack = new();
    readonly LimitedQueue<AppFlowState> _rawStateHistory = new(6);

    /// <summary>Hears the back stack whenever it changes.</summary>
    public static event Action<Stack<AppFlowState>>? OnStackChanged;

    public bool CanGoBack => _stateStack.Count > 1;

    /// <summary>The back stack, its top first.</summary>
    public AppFlowState[] StateHistory => [.. _stateStack];

    /// <summary>The newest states shown, oldest first.</summary>
    public AppFlowState[] RawStateHistory => [.. _rawStateHistory];

    /// <summary>None before the first load has completed. Setting it adds to the history.</summary>
    public AppFlowState? CurrentState
    {
        get => _rawStateHistory.LastOrDefault();
        set
        {
            if (value is not null) _rawStateHistory.Enqueue(value);
        }
    }

    public string CurrentStateIdentifier => CurrentState?.Name ?? "No State";

    AppFlowState? LastState => _rawStateHistory.Count > 1 ? _rawStateHistory.ElementAt(_rawStateHistory.Count - 2) : null;

    /// <summary>Returns to the state below the top of the stack.</summary>
    public void Back()
    {
        if (RefuseWhileBusy(BusyWithStackError)) return;
        if (!CanGoBack)
        {
            LogError("There is no state to go back to.");
            return;
        }
        AppFlowState left = _stateStack.Pop(), target = _stateStack.Peek();
        OnStackChanged?.Invoke(_stateStack);

        target.Parameters.AddRecord(FrameworkParameter.IS_BACK_ACTION, true, overrideIfExists: true);
        target.Parameters.AddRecord(FrameworkParameter.STORE_STATE, false, overrideIfExists: true);
        if (target.Parameters.GetValueOrDefault(FrameworkParameter.CSM_CONFIG) is ContentSequenceManagerConfigDefinition hub)
            RefreshHubScenes(target, hub);
        CoverLike(left, target.Parameters);
        if (left.Parameters.GetValueOrDefault(FrameworkParameter.PERSISTENT_SCENES_ALS) is string[] persistent)
            _currentPersistentScenePaths.RemoveAll(persistent.Contains);
        StartToLoad(target);
    }

    /// <summary>Loads the current state afresh, if need be with other scenes.</summary>
    public void ReloadState(string[]? modifiedScenesList = null)
    {
        if (RefuseWhileBusy(BusyWithStackError)) return;
        if (CurrentState is not { } current || !_stateStack.TryPop(out AppFlowState? popped))
        {
            LogError("There is no state to reload.");
            return;
        }
        var parameters = new Parameters(current.Parameters);
        if (modifiedScenesList is not null) parameters[FrameworkParameter.SCENES_ASSET_LOCATIONS] = modifiedScenesList;
        parameters[FrameworkParameter.IS_RELOAD_ACTION] = true;
        parameters.AddRecord(FrameworkParameter.STORE_STATE, true, overrideIfExists: true);
        CoverLike(popped, parameters);
        StartToLoad(new AppFlowState(current.Name, parameters));
    }

    public void ResetStack()
    {
        if (_stateStack.TryPeek(out AppFlowState? top)) CurrentState = top;
        _stateStack.Clear();
        OnStackChanged?.Invoke(_stateStack);
    }

    public void PrintStack() => _stateStack.ForEach((i, state) => Log($"Entry no. {i + 1}\n{state.DebugString}"));

    /// <summary>One press goes back one state, or leaves the app from the last one. A press during a load is lost.</summary>
    void AnswerBackKey()
    {
        if (IsLoading || !Input.TakeBack()) return;
        if (CanGoBack) Back();
        else World.Current.RequestQuit();
    }

    /// <summary>The hub shows what is in season on the day of the return.</summary>
    static void RefreshHubScenes(AppFlowState hub, ContentSequenceManagerConfigDefinition config)
    {
        if (TimedEventsManager.Instance != null) TimedEventsManager.Instance.UpdateDateAndTime(notify: false);
        IEnumerable<string> rooms = config.Sequences.Select(ContentSequenceManager.SequenceInfo.ActiveScene)
            .OfType<SceneReference>().Select(scene => scene.AssetLocatorString).Distinct();
        hub.Parameters[FrameworkParameter.SCENES_ASSET_LOCATIONS] = (string[])[hub.MainScenePath, .. rooms];
    }

    /// <summary>The screen that covered the way in covers the way out.</summary>
    static void CoverLike(AppFlowState left, Parameters target)
    {
        if (left.Parameters.TryGetValue(FrameworkParameter.DYNAMIC_TRANSITION_TYPE, out object? screen))
            target.AddRecord(FrameworkParameter.DYNAMIC_TRANSITION_TYPE, screen, overrideIfExists: true);
    }
}
