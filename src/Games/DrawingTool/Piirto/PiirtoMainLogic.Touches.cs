namespace Mox.Kaprio.Piirto;

/// <summary>Finds out whom a finger means, and tells it: in every frame while the finger rests there, and once as it lifts.</summary>
public sealed partial class PiirtoMainLogic : IHearsTouches
{
    readonly List<ToolFinger> currentFingers = [];

    Func<GameObject, bool>[] ContactHandlers => field ??=
    [
        HandleButtonReadyInitializer, Data.HandleAgainButtonInitializer, Data.HandleSaveAndDownloadButtonInitializer,
        HandleToolMenuInitializer, HandleMenuSelectionInitializer,
        HandleCameraCaptureInitializer, HandleCameraSwitcherInitializer, HandleBackgroundSelectionInitializer,
    ];

    Func<GameObject, bool>[] ReleaseHandlers => field ??=
    [
        HandleButtonReadyFinalizer, Data.HandleAgainButtonFinalizer, Data.HandleSaveAndDownloadButtonFinalizer,
        HandleCameraCaptureFinalizer, HandleCameraSwitcherFinalizer, HandleCameraViewFinalizer,
        HandleRawImageFinalizer, HandleToolMenuFinalizer, HandleMenuSelectionFinalizer, HandleBackgroundSelectionFinalizer,
    ];

    /// <summary>What slides in can't be hit yet.</summary>
    public bool isAnyTweeningOngoing() =>
        visibleMenu is { } menu && menu.IsTweening() || isBackgroundMenuVisible && backgroundMenus[currentBgMenuIndex].IsTweening();

    /// <summary>While nobody draws, one finger counts.</summary>
    bool MultitouchEventToBeFilteredOut(Gesture gesture) => !gesture.Leads && !(multitouchDrawing && drawing);

    void IHearsTouches.OnTouchHeld(Gesture gesture) => OnOverUITouchOngoing(gesture);

    void IHearsTouches.OnTouchUp(Gesture gesture) => OnOverUITouchEnds(gesture);

    void OnOverUITouchOngoing(Gesture gesture)
    {
        ToolFinger finger = Follow(gesture);
        if (finger.IsOver || MultitouchEventToBeFilteredOut(gesture) || isAnyTweeningOngoing()) return;
        if (finger.IsPainting)
        {
            if (!gesture.Rests) reissueDelayedAnimationRequest();
            return;
        }
        if (TouchHelpers.GetForegroundUIElement(gesture) is not { } touched) return;

        GameObject? before = finger.Element;
        bool isStill = before == touched;
        finger.IsOnFirstElement = before == null || finger.IsOnFirstElement && isStill;
        if (before != null && !isStill && OnOverUITouchLeaving(finger, before, touched)) return;
        finger.Element = touched;
        if (!IsPaper(touched)) LetGoOf(touched, finger);
        if (HandleRawImageInitializer(finger)) return;
        foreach (Func<GameObject, bool> takes in ContactHandlers)
            if (takes(touched))
                return;
    }

    void OnOverUITouchEnds(Gesture gesture)
    {
        ToolFinger finger = Follow(gesture);
        if (finger.IsPainting)
        {
            GatherMoves(finger);
            Gather(finger, finger.Place);
        }
        currentFingers.Remove(finger);
        if (finger.IsOver || finger.Element is not { } touched || touched == null || TurnsPage(gesture, touched)) return;
        foreach (Func<GameObject, bool> takes in ReleaseHandlers)
            if (takes(touched))
                return;
    }

    ToolFinger Follow(Gesture gesture)
    {
        ToolFinger? finger = currentFingers.Find(one => one.Id == gesture.Finger);
        if (finger is null) currentFingers.Add(finger = new ToolFinger(gesture.Finger));
        finger.Place = gesture.Position;
        return finger;
    }

    /// <summary>The newest finger owns what it touches.</summary>
    void LetGoOf(GameObject touched, ToolFinger owner)
    {
        foreach (ToolFinger other in currentFingers)
            if (other != owner && other.Element == touched)
                other.Element = null;
    }

    /// <summary>A finger has slid from one thing to another. True when nobody needs to hear of it.</summary>
    bool OnOverUITouchLeaving(ToolFinger finger, GameObject from, GameObject to) =>
        HandleBackgroundSelectionLeaving(finger, from, to)
        ?? HandleButtonReadySelectionLeaving(finger, from, to)
        ?? HandleMenuSelectionLeaving(from, to)
        ?? false;

    bool IsPaper(GameObject thing) => thing.IsWithin(rawImage);

    bool HandleRawImageInitializer(ToolFinger finger)
    {
        if (!IsPaper(finger.Element!)) return false;
        if (isVisibleSubMenu()) hideVisibleSubMenu();
        else if (isBackgroundMenuVisible) return true;
        if (!finger.IsOnFirstElement) return true;
        finger.IsPainting = true;
        reissueDelayedAnimationRequest();
        return true;
    }

    bool HandleRawImageFinalizer(GameObject released)
    {
        if (!IsPaper(released)) return false;
        if (isBackgroundMenuVisible) TakeHighlightedBackground();
        else if (candidateLeftNavigatorMenuButtonIndex != currentLeftNavigatorMenuButtonIndex)
        {
            if (Data.DontChangeLeftNavigatorSelectionIfTouchUpHappensAboveTheDrawingSurface())
                SetMenuIndicator(currentLeftNavigatorMenuButtonIndex);
            else OnSubMenuSelected(candidateLeftNavigatorMenuButtonIndex);
        }
        return true;
    }
}
