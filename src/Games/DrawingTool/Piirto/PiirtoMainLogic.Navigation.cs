namespace Mox.Kaprio.Piirto;

/// <summary>The tools and the Ready button: they go aside while a finger draws, and come back when it rests.</summary>
public sealed partial class PiirtoMainLogic
{
    /// <summary>Seconds from the last touch of the paper until they come back.</summary>
    const float Rest = 1.5f;

    bool areToolsIn;

    public void hideNavigationMenuAndButtonReady(bool imgSaved)
    {
        CancelCalls(nameof(doShowNavigationMenuAndButtonReady));
        areToolsIn = false;
        Slide(navigationMenu, isIn: false);
        if (imgSaved)
            Slide(buttonReady, isIn: false, seconds: 0.6f).Delay(0.2f).Then(() => Data.showAnimationControlRigPiirtoPlayRig(animRig));
        else tweenedHidingButtonReady();
    }

    public void doShowNavigationMenuAndButtonReady()
    {
        areToolsIn = true;
        Slide(navigationMenu, isIn: true);
        if (!isVisibleSubMenu()) tweenedShowingButtonReady();
    }

    public void tweenedHidingButtonReady() => Slide(buttonReady, isIn: false);

    public void tweenedShowingButtonReady() => Slide(buttonReady, isIn: true);

    /// <summary>A finger is on the paper: out of its way, and back later.</summary>
    void reissueDelayedAnimationRequest()
    {
        if (!Data.IsAutoHidingLeftNavigator()) return;
        if (areToolsIn) hideNavigationMenuAndButtonReady(imgSaved: false);
        CancelCalls(nameof(doShowNavigationMenuAndButtonReady));
        CallLater(nameof(doShowNavigationMenuAndButtonReady), Rest);
    }

    bool HandleButtonReadyInitializer(GameObject touched)
    {
        if (!touched.IsWithin(buttonReady)) return false;
        if (!Data.disableTappingTwiceOnSaveButton) Data.ButtonReadyActivateTouchDownTouchUpLook(true, buttonReady);
        return true;
    }

    bool? HandleButtonReadySelectionLeaving(ToolFinger finger, GameObject from, GameObject to)
    {
        if (!from.IsWithin(buttonReady)) return null;
        if (to.IsWithin(buttonReady)) return true;
        Data.ButtonReadyActivateTouchDownTouchUpLook(false, buttonReady);
        finger.Element = to;
        return true;
    }

    bool HandleButtonReadyFinalizer(GameObject touched)
    {
        if (!touched.IsWithin(buttonReady)) return false;
        if (Data.disableTappingTwiceOnSaveButton) return true;
        Data.ButtonReadyActivateTouchDownTouchUpLook(false, buttonReady);
        OnReadyButton();
        return true;
    }

    void OnReadyButton()
    {
        Data.disableTappingTwiceOnSaveButton = true;
        foreach (ToolFinger finger in currentFingers) (finger.IsPainting, finger.IsOver) = (false, true);
        Analytics.Analytics.Event("minigameEvent", ("contentName", "mg_Piirtotyokalu"), ("eventType", "Level Completed"));
        if (rawImageOffLimitImage is { } offLimits) offLimits.IsActive = false;
        Data.OnReadyButton();
    }
}
