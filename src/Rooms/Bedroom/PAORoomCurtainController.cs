namespace Pao.Rooms.Bedroom;

/// <summary>
/// A curtain that a touch opens and closes. Whenever it closes, another view is put behind it. All curtains of the app are open or
/// closed together, and remember it.
/// </summary>
/// <remarks>Its animator should keep its state, so that the curtain stays as it is while its room is off.</remarks>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class PAORoomCurtainController : Component, IHearsTouches
{
    const string ViewKey = "roomViewNum", OpenKey = "curtainOpen";

    /// <summary>They follow one another in a circle. One with an audio source sounds while the curtain is open.</summary>
    public required GameObject[] windowViews;

    public bool curtainIsOpen;

    AudioSource? currAmbience;
    GameObject? currView, prevView;
    int viewCount;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void ToggleCurtains()
    {
        curtainIsOpen = !curtainIsOpen;
        // Two fingers may open and close it in one frame: the last one counts.
        Animator.Set(curtainIsOpen ? "CurtainClose" : "CurtainOpen", false);
        Animator.Trigger(curtainIsOpen ? "CurtainOpen" : "CurtainClose");
        if (curtainIsOpen) StartAmbience(currView);
        else
        {
            StopAmbience();
            SetView(viewCount);
        }
        StoreCurtainState();
        Audio.Play();
    }

    protected override void Awake() => RetrieveView();

    protected override void OnEnable()
    {
        if (curtainIsOpen) StartAmbience(currView);
    }

    protected override void Start() => RetrieveCurtainState();

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked == GameObject && !gesture.Repeats) ToggleCurtains();
    }

    /// <summary>Called by the curtain's animation.</summary>
    internal void PlayCurtainSound() => Audio.Play();

    void RetrieveView()
    {
        try
        {
            viewCount = PrefsManager.LoadInt(ViewKey);
        }
        catch (Exception)
        {
            viewCount = 0;
        }
        SetView(viewCount);
    }

    /// <summary>Another curtain may have stored the number of a view that this one doesn't have.</summary>
    void SetView(int i)
    {
        viewCount = (int)((uint)i % windowViews.Length);
        currView = windowViews[viewCount];
        currView.IsActive = true;
        StoreView(viewCount);
        if (prevView != null && prevView != currView) prevView.IsActive = false;
        prevView = currView;
        UpdateCount();
    }

    void UpdateCount() => viewCount = (viewCount + 1) % windowViews.Length;

    static void StoreView(int view) => PrefsManager.SaveInt(ViewKey, view);

    void RetrieveCurtainState()
    {
        try
        {
            curtainIsOpen = PrefsManager.LoadBool(OpenKey);
        }
        catch (Exception)
        {
            curtainIsOpen = false;
        }
        Animator.Trigger(curtainIsOpen ? "IsOpen" : "IsClosed");
        if (curtainIsOpen) StartAmbience(currView);
    }

    void StoreCurtainState() => PrefsManager.SaveBool(OpenKey, curtainIsOpen);

    void StartAmbience(GameObject? view)
    {
        Log.Info("Start Ambience fired");
        currAmbience = view?.Get<AudioSource>();
        currAmbience?.Play();
    }

    void StopAmbience() => currAmbience?.Stop();
}
