using Mox.Kaprio.App;

namespace Pao.Shell;

/// <summary>A curtain that rolls down over the screen. When it is down, the app goes back behind it.</summary>
public sealed class CurtainController : Component
{
    const float Seconds = 0.5f, Down = -580, SpinnerSpeed = -50, SpinnerStep = 10;

    /// <summary>The spinner on it.</summary>
    public required GameObject loadingAnim;

    public string loadingScene = "", transitionScene = "";

    Vector2 origPos, stopPos;

    public bool curtainIsDown { get; private set; }

    RectTransform curtainTransform => GameObject.Rect!;

    public void RollDownCurtain(string loadingScene, string transitionScene)
    {
        (this.loadingScene, this.transitionScene) = (loadingScene, transitionScene);
        this.TweenValue(origPos, stopPos, Seconds, RollCurtain).InRealTime().Then(Leave);
    }

    public void RollUpCurtain() => this.TweenValue(stopPos, origPos, Seconds, RollCurtain).Then(() => curtainIsDown = false);

    public void RollCurtain(Vector2 position) => curtainTransform.AnchoredPosition = position;

    public void RotateLoading() => loadingAnim.Rotate(0, 0, SpinnerSpeed * Time.Delta);

    public void AsyncLoadProgressHandlerInstance(float progress)
    {
        if (progress is 0 or 1) loadingAnim.Need<Image>().Enabled = progress == 0;
        else loadingAnim.Rotate(0, 0, SpinnerStep);
    }

    protected override void Awake()
    {
        origPos = curtainTransform.AnchoredPosition;
        stopPos = origPos with { Y = Down };
    }

    void Leave()
    {
        curtainIsDown = true;
        // Opened alone, a scene has no app around it; and the child may already be on the way home.
        if (AppFlowManager.Instance is { IsLoading: false }) PAOAppFlowUtils.GoBack();
    }
}

/// <summary>A back button that lets the curtain fall first.</summary>
public sealed class PAOBackToMain : Component
{
    public required GameObject transitionCurtain;

    public string loadingScene = "", masterScene = "PaoMaster";

    CurtainController CurtainController => field ??= transitionCurtain.Need<CurtainController>();

    public void OnClick()
    {
        if (!CurtainController.curtainIsDown) CurtainController.RollDownCurtain(loadingScene, masterScene);
    }
}
