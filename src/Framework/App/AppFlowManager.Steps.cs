using Mox.Kaprio.App.Operations;
using Mox.Kaprio.Collections;

namespace Mox.Kaprio.App;

/// <summary>The running load: at most one step a frame, and a frame of rest after each that frees or loads scenes.</summary>
public sealed partial class AppFlowManager
{
    readonly Queue<string> _queuedFreeSceneOperations = new(), _queuedLoadSceneOperations = new();
    readonly KaprioDictionary<OperationWrapperBase, string> _onGoingOperations = [];
    readonly List<string> _freedScenes = [];

    bool _waitAFrameAfterOperation, _beforeSceneLoadingCalled, _callingOnComplete, _firstLoadingComplete;

    /// <summary>What to free and what to load for a state; its main scene comes last.</summary>
    void QueueScenes(AppFlowState next)
    {
        List<string> present = [.. World.Scenes.All.Select(scene => scene.Path)], wanted = [.. next.ScenePaths];
        bool isReload = next.Is(FrameworkParameter.IS_RELOAD_ACTION);
        foreach (string path in _currentPersistentScenePaths)
            if (present.Remove(path))
            {
                if (isReload) wanted.Remove(path);
            }
            else if (!wanted.Contains(path))
            {
                Log("Adding new scene to persistently loaded scenes: " + path);
                wanted.Add(path);
            }
        if (!isReload)
            foreach (string path in wanted.Where(SceneUtility.IsSceneActive).ToArray())
            {
                LogError("Warning, tried to load already loaded scene " + path);
                wanted.Remove(path);
                present.Remove(path);
            }

        bool loadsMain = wanted.Remove(next.MainScenePath);
        Log($"Triggering loading {string.Join(' ', wanted)} :: Freeing {string.Join(' ', present)}");
        if (loadsMain) wanted.Add(next.MainScenePath);
        foreach (string path in wanted) _queuedLoadSceneOperations.Enqueue(path);
        foreach (string path in present) _queuedFreeSceneOperations.Enqueue(path);
    }

    void StepLoading()
    {
        if (!_isLoading || _callingOnComplete || !FinishOperations()) return;
        if (_waitAFrameAfterOperation) _waitAFrameAfterOperation = false;
        else if (_queuedFreeSceneOperations.Count > 0) FreeScenes();
        else if (!_beforeSceneLoadingCalled) PassTheMiddle();
        else if (_queuedLoadSceneOperations.Count > 0) LoadScenes();
        else
        {
            _callingOnComplete = true;
            StartRoutine(CompletionRoutine());
        }
    }

    /// <summary>False while one is still under way.</summary>
    bool FinishOperations()
    {
        while (_onGoingOperations.Count > 0)
        {
            OperationWrapperBase operation = _onGoingOperations.GetAt(0).Key;
            operation.Update(Time.Delta);
            if (!operation.IsDone) return false;
            _onGoingOperations.RemoveAt(0);
            (operation as LoadSceneWrapper)?.Activate();
        }
        return true;
    }

    void FreeScenes()
    {
        Log("Purging old scenes from memory.");
        while (_queuedFreeSceneOperations.TryDequeue(out string? path))
        {
            Log("Starting to free scene " + path);
            _onGoingOperations.Add(new FreeSceneWrapper(path), path);
            _freedScenes.Add(path);
        }
        _waitAFrameAfterOperation = true;
    }

    void PassTheMiddle()
    {
        Log("Mid loading reached.");
        Sound.Volume = 1;
        Memory.MakeRoom();
        OnMidLoading.DynamicInvokeWithCatch(CurrentState, _stateToLoad);
        _beforeSceneLoadingCalled = true;
    }

    /// <summary>All but the last together, switched off; the last one alone and held back until it is ready.</summary>
    void LoadScenes()
    {
        Log("Queue load scenes.");
        bool isLast = _queuedLoadSceneOperations.Count == 1;
        do
        {
            string locator = _queuedLoadSceneOperations.Dequeue();
            bool loadAsDisabled = !isLast && !_currentPersistentScenePaths.Contains(locator);
            _onGoingOperations.Add(new LoadSceneWrapper(locator, loadAsDisabled), locator);
        }
        while (_queuedLoadSceneOperations.Count > 1);
        _waitAFrameAfterOperation = true;
    }

    IEnumerator<Wait> CompletionRoutine()
    {
        AppFlowState state = _stateToLoad!;
        while (!SceneUtility.IsSceneActive(state.MainScenePath)) yield return Wait.Frame;
        World.Scenes.Active = World.Scenes.Get(state.MainScenePath)!;
        while (!Graphics.HasAllPictures) yield return Wait.Frame;

        var onComplete = state.Parameters.GetValueOrDefault(FrameworkParameter.ON_COMPLETE) as OnLoadingCompleted;
        state.ResetOnceUsedParameters();
        Input.AllowsSeveralFingers = !state.Is(FrameworkParameter.IS_SINGLE_TOUCH_STATE);
        OnLoadingEnd.DynamicInvokeWithCatch(CurrentState, state);
        try
        {
            onComplete?.Invoke([.. _freedScenes], state.ScenePaths);
        }
        catch (Exception e)
        {
            LogException(e);
        }

        // What the new scenes show first may be known only now.
        while (!Graphics.HasAllPictures) yield return Wait.Frame;
        // What loading leaves behind is much, and now nobody notices the pause.
        if (RegisteredScreen() is not null) yield return Wait.For(Memory.Tidy());
        if (RegisteredScreen() is { } screen)
            screen.TransitionOut(() =>
            {
                screen.Show(false);
                Finish(state);
            });
        else
        {
            yield return Wait.Frame;
            if (loadingScreen != null) loadingScreen.IsActive = false;
            Finish(state);
        }

        if (_firstLoadingComplete) yield break;
        _firstLoadingComplete = true;
        OnFirstStateComplete();
    }

    AppFlowManagerLoadingWithTransition? RegisteredScreen() =>
        _loadingScreenType is null ? null : AppFlowManagerLoadingWithTransition.GetLoadingScreen(_loadingScreenType);

    void Finish(AppFlowState state)
    {
        Input.TakeBack(); // Lost, too: the new scene, which may want the key for itself, hasn't been asked yet.
        _loadingScreenType = null;
        CurrentState = state;
        _isLoading = _callingOnComplete = false;
        OnLoadingTransitionEnd.DynamicInvokeWithCatch(LastState, state);
        if (backgroundCamera != null) backgroundCamera.GameObject.IsActive = true;
        Log($"Completed loading state: {state.Name} Scenes: {string.Join(',', state.ScenePaths)}");
    }
}
