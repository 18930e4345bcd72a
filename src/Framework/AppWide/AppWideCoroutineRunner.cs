namespace Mox.Kaprio.App.AppWide;

/// <summary>Runs routines of code that has no object of its own. None of them outlives its state.</summary>
public sealed class AppWideCoroutineRunner : AppWideKompo<AppWideCoroutineRunner>
{
    public override bool DebugThisClass => false;

    public override string Namespace => "App";

    protected override void Awake() => AppFlowManager.OnLoadingStart += StopAll;

    protected override void OnDestroy() => AppFlowManager.OnLoadingStart -= StopAll;

    void StopAll(AppFlowState? from, AppFlowState to) => StopAllRoutines();
}

public static class AWCourutine
{
    public static Routine StartCourutine(IEnumerator<Wait> routine) => AppWideCoroutineRunner.Instance!.StartRoutine(routine);

    public static void StopCourutine(IEnumerator<Wait> routine) => AppWideCoroutineRunner.Instance!.StopRoutine(routine);
}
