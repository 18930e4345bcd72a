namespace Mox.Kaprio.Piirto;

/// <summary>
/// All that makes <see cref="PiirtoMainLogic"/> the drawing tool of one app: pictures, colours, names of the pieces that are touched,
/// and how they look when chosen. It stands on the same object. An index of -1 means that nothing is chosen.
/// </summary>
public abstract partial class PiirtoDataBase : DebuggableKompo
{
    public Color currentDrawColor;

    /// <summary>The drawing is finished: Ready doesn't answer before the next one.</summary>
    public bool disableTappingTwiceOnSaveButton;

    /// <summary>Whether a finger is on these buttons.</summary>
    public bool buttonSaveAndDownloadTouched, againButtonTouched;

    /// <summary>They take touches and do nothing, until the next drawing begins.</summary>
    public bool disableTappingTwiceOnSaveAndDownloadButton, disableTappingTwiceOnAgainButton;

    /// <summary>Where each menu and button that slides has its places.</summary>
    public readonly Dictionary<GameObject, MenuPositions> menuPositions = [];

    public Dictionary<GameObject, MenuPositions> getMenuPositions() => menuPositions;

    /// <summary>Where a piece of the canvas is, for a data set that limits the drawing to it.</summary>
    public static RectF GetWorldRect(RectTransform rt, Vector2 scale)
    {
        Vector3 corner = rt.GameObject.ToWorld(new Vector3(rt.Area.Min, 0));
        return new RectF(corner.X, corner.Y, rt.Size.X * scale.X, rt.Size.Y * scale.Y);
    }

    /// <summary>Whether the background can be changed under a drawing.</summary>
    public virtual bool IsOnTheFlyBackgroundSwitchingWanted() => false;

    /// <summary>Whether strokes are kept apart from the background.</summary>
    public virtual bool IsWantedToCollectDrawingChanges() => false;

    public virtual bool IsBackgroundSwitchingOnEraserMenu() => IsOnTheFlyBackgroundSwitchingWanted();

    public virtual string GetMaterialNameForDrawing() => "";

    /// <summary>Whether the tools go aside while a finger draws.</summary>
    public virtual bool IsAutoHidingLeftNavigator() => true;

    /// <summary>What happens to a finger that goes down on a tool and lifts over the paper: nothing, or the tool is chosen.</summary>
    public virtual bool DontChangeLeftNavigatorSelectionIfTouchUpHappensAboveTheDrawingSurface() => true;

    public virtual bool IsCameraItemInBgMenu(ref int cameraBgMenuSheetIndex, ref int cameraBgMenuItemInSheet) => false;

    public virtual RawImage? GetCameraButtonRawImage() => null;

    /// <summary>Shown until the camera was asked for.</summary>
    public virtual string GetCameraButtonPng() => @"Piirto\taustakuvat\laatikko_kamera-300";

    public virtual string GetCameraButtonNoAccessPng() => @"Piirto\taustakuvat\laatikko_kamera-ei-kaytossa-300";

    /// <param name="rect">The part of the canvas that can be drawn on, from its lower left.</param>
    public virtual bool LimitDrawingToVisibleScreenRectangle(out RectF rect)
    {
        rect = default;
        return false;
    }

    /// <summary>Whether a background shows as soon as a finger is on it.</summary>
    public virtual bool IsChangingBackgroundBeforeLeavingBackgroundSelectionDialog() => true;

    /// <summary>Whether a finger on the small mirror leaves the paper as it is. Otherwise the paper shows the child, too.</summary>
    public virtual bool UseToStaticImageForCameraBackgroundPreview() => false;

    /// <param name="quality">Without effect: photos are always saved at 75.</param>
    public virtual bool SavingDrawingsAsJpg(out int quality)
    {
        quality = 75;
        return true;
    }

    public abstract string SavedFilesPrefix();

    public virtual bool CloseSubMenuIfOpenAndClickedAgain() => false;

    public virtual void ButtonReadyActivateTouchDownTouchUpLook(bool touchDown, GameObject buttonReady) { }

    /// <summary>Finishes the drawing.</summary>
    public virtual void OnReadyButton() { }

    /// <summary>Keeps the drawing.</summary>
    public virtual void OnSaveAndDownloadButton() { }

    /// <summary>Begins a new one.</summary>
    public virtual void OnAgainButton() { }

    /// <summary>A finger rests on something, or has left it. True when the button is concerned.</summary>
    public virtual bool HandleAgainButtonInitializer(GameObject gosTouched) => false;

    public virtual bool HandleAgainButtonFinalizer(GameObject gosTouched) => false;

    public virtual bool HandleSaveAndDownloadButtonInitializer(GameObject gosTouched) => false;

    public virtual bool HandleSaveAndDownloadButtonFinalizer(GameObject gosTouched) => false;

    /// <summary>
    /// For each sheet what its items lay under the drawing: "&amp;2" the second newest saved drawing, "#ffe08f" a colour,
    /// "CameraViewFinder" a photo, and anything else a picture.
    /// </summary>
    public virtual List<List<string>> getDrawingBackGroundsList() => [];

    public virtual string[] getMenuColorNames(BrushTypeMenuColorIndex index) => [];

    /// <summary>From small to large.</summary>
    public virtual string[] getMenuLineWidthNames(BrushTypeMenuColorIndex index) => [];

    public virtual string getMenuColorsContainerName(BrushTypeMenuColorIndex index) => "";

    public virtual string getMenuLineWidthsContainerName(BrushTypeMenuColorIndex index) => "";

    public virtual Color[] getBrushTypeColorTable(BrushTypeMenuColorIndex index) => [];

    public virtual void LoadBrushes() { }

    /// <summary>Where a kind of brush begins among <see cref="getBrushData"/>; -1 when there is none.</summary>
    public virtual int getBrushIndexNames(BrushIndexNames name) => -1;

    /// <summary>Pencil, paintbrush, spray and eraser, then the stamps.</summary>
    public virtual BrushData[] getBrushData() => [];

    /// <summary>The same, for whoever only asks of what type they are.</summary>
    public virtual BrushData[] getBrushes() => getBrushData();

    public virtual void initControlPositions() { }

    public virtual void ResetLineWeightIndicatorsToDefault() { }

    public virtual void SetPencilLineWeightIndicators(int lineWeight, List<GameObject> indicators) { }

    public virtual void SetPaintbrushLineWeightIndicators(int lineWeight, List<GameObject> indicators) { }

    public virtual void SetSprayLineWeightIndicators(int lineWeight, List<GameObject> indicators) { }

    public virtual void SetPencilColorIndicators(int colorIndex, List<GameObject> indicators) { }

    public virtual void SetPaintbrushColorIndicators(int colorIndex, List<GameObject> indicators) { }

    public virtual void SetSprayColorIndicators(int colorIndex, List<GameObject> indicators) { }

    public virtual void SetStampColorIndicators(int colorIndex, List<GameObject> indicators) { }

    public virtual void SetStampIndicators(int stampIndex, List<GameObject> indicators) { }

    public virtual void SetEraserIndicators(int eraserIndex, List<GameObject> indicators) { }

    public virtual List<string[]> getMenusBgIndicatorNames() => [];

    /// <summary>One for each sheet.</summary>
    public virtual string[] getMenusBgDotNames() => [];

    public virtual Color getMenusBgDotNotSelectedColor() => default;

    public virtual Color getMenusBgDotTransitioningToBeSelectedColor() => new(71, 72, 73);

    public virtual Color getMenusBgDotSelectedColor() => Color.White;

    /// <summary>Left and right.</summary>
    public virtual string[] getMenusBgArrowNames() => [];

    public virtual void SetBgIndicators(int bgIndex) { }

    /// <summary>Collects the items of all sheets.</summary>
    public virtual void initBgIndicators() { }

    public virtual string[] getMenuNavigatorNames() => [];

    public virtual string[] getMenuStampNames() => [];

    /// <summary>Three sizes, then the bin, then another background under the same drawing.</summary>
    public virtual string[] getMenuEraserNames() => [];

    public virtual Color getLeftNavigatorItemSelectionColor() => default;

    /// <summary>The drawing is finished, and its button has gone.</summary>
    public virtual void showAnimationControlRigPiirtoPlayRig(GameObject? animRig) { }
}
