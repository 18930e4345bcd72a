namespace Mox.Kaprio.App;

/// <summary>A component that hears when a change of state begins and when it is over.</summary>
public abstract class AppKompo : DebuggableKompo
{
    protected virtual void OnAwake() { }

    protected virtual void OnStateLoadingComplete() { }

    /// <summary>Its scene may be about to go.</summary>
    protected virtual void OnStateClosing() { }

    protected sealed override void Awake()
    {
        AppFlowManager.OnLoadingTransitionStart += NoteClosing;
        AppFlowManager.OnLoadingTransitionEnd += NoteComplete;
        OnAwake();
    }

    protected override void OnDestroy()
    {
        AppFlowManager.OnLoadingTransitionStart -= NoteClosing;
        AppFlowManager.OnLoadingTransitionEnd -= NoteComplete;
    }

    void NoteClosing(AppFlowState? from, AppFlowState to) => OnStateClosing();

    void NoteComplete(AppFlowState? from, AppFlowState to) => OnStateLoadingComplete();
}
