namespace Mox.Kaprio.Piirto;

/// <summary>The sheets on which a child finds something to draw on. While one is there, nobody draws.</summary>
public sealed partial class PiirtoMainLogic
{
    const float SheetTime = 0.7f, BlinkTime = 0.6f;

    /// <summary>How far and for how long a finger wipes a sheet aside; a slower one looks for its picture.</summary>
    const float Wipe = 250, WipeTime = 1;

    static readonly Color refusal = new(233, 196, 0);

    /// <summary>The sheets, and the items that lie on each. The last sheet is for the child's own drawings.</summary>
    public List<GameObject> backgroundMenus = [];
    public List<List<GameObject>> bgIndicators = [];

    /// <summary>The sheet that is shown.</summary>
    public int currentBgMenuIndex;

    /// <summary>What lies under the drawing, or is about to: an item and its sheet.</summary>
    int currentBgIndex, currentBgIndexMenuSheet;

    /// <summary>Whether the child is choosing what to draw on.</summary>
    public bool isBackgroundMenuVisible { get; private set; }

    bool bgSelectionDone, firstTimeBgMenu = true;

    /// <summary>A finger is on a dot or an arrow.</summary>
    bool bgMenuSheetTransitionStarted;

    int SheetCount => Data.getMenusBgDotNames().Length;

    GameObject Sheet => backgroundMenus[currentBgMenuIndex];

    /// <summary>Asks what to draw on.</summary>
    /// <param name="trash">Keeps the present background until another is chosen.</param>
    public void OnBackgroundMenuSelected(bool trash)
    {
        bgSelectionDone = bgMenuSheetTransitionStarted = false;
        Data.disableTappingTwiceOnSaveButton = Data.disableTappingTwiceOnSaveAndDownloadButton = false;
        Data.disableTappingTwiceOnAgainButton = false;
        foreach (ToolFinger finger in currentFingers) (finger.IsPainting, finger.IsOver) = (false, true);
        if (!trash) changeInitialBackground(initialDrawingBackgroundColor);
        hideNavigationMenuAndButtonReady(imgSaved: false);
        prepareBackgroundMenus();
        currentBgMenuIndex = currentBgIndexMenuSheet;
        Data.SetBgIndicators(currentBgIndex);
        showBackgroundTabSelector(currentBgMenuIndex, showChangingTo: true);
        UpdateCameraButton();
        ResumeCameraForViewfinding();
        Slide(Sheet, isIn: true, SheetTime);
        closeOtherMenus(null);
        isBackgroundMenuVisible = true;
    }

    /// <summary>Takes an item of the shown sheet.</summary>
    public void OnBackgroundMenuItemSelected(int index)
    {
        bgSelectionDone = true;
        if (isCameraButton(currentBgMenuIndex, index))
        {
            bgSelectionDone = HandlePrepareCameraCapture();
            return;
        }
        (currentBgIndex, currentBgIndexMenuSheet) = (index, currentBgMenuIndex);
        Preview(index);
        hideBackgroundMenu();
    }

    /// <summary>The sheet goes, and the child can draw.</summary>
    void hideBackgroundMenu()
    {
        firstTimeBgMenu = resetBackgroundOnlyOnClearButton = isBackgroundMenuVisible = false;
        shownBackground = null;
        Data.SetBgIndicators(-1);
        resetDefaultDrawingValues();
        PlayAudioClip(audioSelectBg);
        PauseCameraToSavePower();
        Slide(Sheet, isIn: false, SheetTime);
        CallLater(nameof(showingNavigationMenuAndReadyButtonFirstTimeAfterBackgroundHiding), SheetTime);
    }

    /// <summary>The sheet has gone. Whoever draws already gets the tools later.</summary>
    public void showingNavigationMenuAndReadyButtonFirstTimeAfterBackgroundHiding()
    {
        if (drawing || isBackgroundMenuVisible) return;
        PlayAudioClip(audioShowMenu);
        doShowNavigationMenuAndButtonReady();
    }

    /// <summary>A tap beside the sheet means what is highlighted; but a first drawing begins with a choice.</summary>
    void TakeHighlightedBackground()
    {
        if (bgMenuSheetTransitionStarted || bgSelectionDone || firstTimeBgMenu) return;
        if (isCameraButton(currentBgIndexMenuSheet, currentBgIndex))
        {
            // The large mirror opens over its own page only, which stays there for whoever changes their mind.
            if (currentBgMenuIndex == currentBgIndexMenuSheet) OnBackgroundMenuItemSelected(currentBgIndex);
            return;
        }
        // What is highlighted may be on another page than the shown one.
        Slide(Sheet, isIn: false, SheetTime);
        currentBgMenuIndex = currentBgIndexMenuSheet;
        OnBackgroundMenuItemSelected(currentBgIndex);
    }

    bool HandleBackgroundSelectionInitializer(GameObject touched)
    {
        if (!touched.IsWithin(Sheet)) return false;
        if (bgMenuSheetTransitionStarted || bgSelectionDone) return true;
        int item = ItemOf(touched);
        if (item >= 0 && isCameraButton(currentBgMenuIndex, item) && cameraButtonGameObject is null) JustBlinkBgIndicator(item);
        else if (item >= 0)
        {
            (currentBgIndex, currentBgIndexMenuSheet) = (item, currentBgMenuIndex);
            Data.SetBgIndicators(item);
            if (Data.IsChangingBackgroundBeforeLeavingBackgroundSelectionDialog()) Preview(item);
        }
        else if (SheetBehind(touched) is { } sheet)
        {
            bgMenuSheetTransitionStarted = true;
            showBackgroundTabSelector(sheet, showChangingTo: true);
            ShowArrowPressed(touched, true);
        }
        return true;
    }

    bool HandleBackgroundSelectionFinalizer(GameObject touched)
    {
        if (!touched.IsWithin(Sheet)) return false;
        if (bgSelectionDone) return true;
        if (bgMenuSheetTransitionStarted && SheetBehind(touched) is { } sheet)
        {
            ShowArrowPressed(touched, false);
            if (sheet != currentBgMenuIndex) showNewBackgroundTab(sheet);
        }
        else if (!bgMenuSheetTransitionStarted && ItemOf(touched) is >= 0 and int item) OnBackgroundMenuItemSelected(item);
        bgMenuSheetTransitionStarted = false;
        return true;
    }

    /// <summary>Whoever wipes a sheet aside wants the next one, and not the picture or the arrow on which the finger ends.</summary>
    bool TurnsPage(Gesture gesture, GameObject touched)
    {
        Vector2 way = gesture.Swipe;
        if (!isBackgroundMenuVisible || bgSelectionDone || !gesture.Leads || isAnyTweeningOngoing()) return false;
        if (gesture.Duration > WipeTime || MathF.Abs(way.X) < Math.Max(Wipe, 2 * MathF.Abs(way.Y))) return false;
        GameObject? first = TouchHelpers.GetForegroundUIElement(gesture with { Position = gesture.StartPosition });
        if (first?.IsWithin(Sheet) != true || PagerOf(first) >= 0) return false;
        ShowArrowPressed(touched, false);
        bgMenuSheetTransitionStarted = false;
        showNewBackgroundTab((currentBgMenuIndex + (way.X < 0 ? 1 : SheetCount - 1)) % SheetCount);
        return true;
    }

    /// <summary>Whoever slides off a dot or an arrow doesn't want to turn the page.</summary>
    bool? HandleBackgroundSelectionLeaving(ToolFinger finger, GameObject from, GameObject to)
    {
        if (!isBackgroundMenuVisible || !from.IsWithin(Sheet) && !to.IsWithin(Sheet)) return null;
        // Its pressed look lies in front of it.
        if (PagerOf(from) is >= 0 and int pager && pager == PagerOf(to)) return true;
        if (bgMenuSheetTransitionStarted)
        {
            ShowArrowPressed(from, false);
            showBackgroundTabSelector(currentBgMenuIndex, showChangingTo: false);
            // Nor the picture that lies beside it.
            bgMenuSheetTransitionStarted = ItemOf(to) >= 0;
        }
        if (ItemOf(from) >= 0 || ItemOf(to) >= 0) return null;
        finger.Element = to;
        return true;
    }

    /// <summary>Fades the shown sheet out over the new one.</summary>
    void showNewBackgroundTab(int newIndex)
    {
        GameObject old = Sheet;
        currentBgMenuIndex = newIndex;
        Sheet.LocalPosition = Data.menuPositions[Sheet].visiblePosition;
        Sheet.SiblingIndex = int.MaxValue;
        old.SiblingIndex = int.MaxValue;
        // It may just have been turned away.
        CanvasGroup fresh = Sheet.GetOrAdd<CanvasGroup>();
        fresh.StopTweens();
        (fresh.Alpha, fresh.BlocksTouches) = (1, true);
        CanvasGroup group = old.GetOrAdd<CanvasGroup>();
        group.BlocksTouches = false;
        group.FadeTo(0, SheetTime).Then(() =>
        {
            if (old != Sheet) old.LocalPosition = Data.menuPositions[old].hiddenPosition;
            (group.Alpha, group.BlocksTouches) = (1, true);
        });
        showBackgroundTabSelector(newIndex, showChangingTo: true);
    }

    /// <summary>Colours the dots: the shown sheet's, and the one of a sheet that a finger asks for.</summary>
    void showBackgroundTabSelector(int index, bool showChangingTo)
    {
        foreach ((int i, string name) in Data.getMenusBgDotNames().Index())
            Sheet.Find(name)!.Children[0].Need<Image>().Color =
                i == currentBgMenuIndex ? Data.getMenusBgDotTransitioningToBeSelectedColor()
                : i == index && showChangingTo ? Data.getMenusBgDotSelectedColor()
                : Data.getMenusBgDotNotSelectedColor();
    }

    /// <summary>Answers a finger on an item that can't be taken. What is chosen stays highlighted.</summary>
    void JustBlinkBgIndicator(int bgIndex)
    {
        Image card = bgIndicators[currentBgMenuIndex][bgIndex].Need<Image>();
        card.Color = refusal;
        card.ColorTo(Color.White, BlinkTime, Ease.InQuad);
    }

    void ShowArrowPressed(GameObject touched, bool isPressed)
    {
        if (IndexOf(touched, Data.getMenusBgArrowNames()) is >= 0 and int arrow)
            Sheet.Find(Data.getMenusBgArrowNames()[arrow])!.Children[0].Children[0].IsActive = isPressed;
    }

    int ItemOf(GameObject touched) => IndexOf(touched, Data.getMenusBgIndicatorNames()[currentBgMenuIndex]);

    /// <summary>Which dot or arrow it is, or -1.</summary>
    int PagerOf(GameObject touched) => IndexOf(touched, [.. Data.getMenusBgDotNames(), .. Data.getMenusBgArrowNames()]);

    /// <summary>Where a dot or an arrow leads; null for anything else.</summary>
    int? SheetBehind(GameObject touched)
    {
        if (IndexOf(touched, Data.getMenusBgDotNames()) is >= 0 and int dot) return dot;
        return IndexOf(touched, Data.getMenusBgArrowNames()) switch
        {
            0 => (currentBgMenuIndex + SheetCount - 1) % SheetCount,
            1 => (currentBgMenuIndex + 1) % SheetCount,
            _ => null,
        };
    }
}
