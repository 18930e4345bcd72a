namespace Mox.Kaprio.Zuzerovavev;

/// <summary>Where the canvases of the strip stand, and which of them are on.</summary>
public sealed partial class ContentSequenceManager
{
    const int FirstSortingOrder = 10;

    /// <summary>
    /// Moves canvases from one end of the strip to the other: the first ones to the end for positive counts, the last ones to the
    /// front for negative ones. The others keep their places, unless all are to be laid out afresh.
    /// </summary>
    public void ShiftScenes(int sequencesDir, bool updateStaying)
    {
        GameObject[] before = [.. Strip.Children];
        int split = sequencesDir >= 0 ? sequencesDir : before.Length + sequencesDir;
        RectTransform[] canvases = [.. before[split..].Concat(before[..split]).Select(canvas => canvas.Rect!)];
        foreach ((int i, RectTransform canvas) in canvases.Index())
        {
            canvas.GameObject.SiblingIndex = i;
            Vector3 place = canvas.Position;
            canvas.AnchorMin = canvas.AnchorMax = canvas.Pivot = new Vector2(0.5f);
            canvas.Position = place;
        }

        RectF around = Strip.Parent!.Rect!.WorldRect;
        if (updateStaying) PlaceRightwards(canvases, around.Center.X, around.Center.Y);
        else if (sequencesDir > 0)
            PlaceRightwards(canvases[^sequencesDir..], canvases[^(sequencesDir + 1)].WorldRect.Right, around.Center.Y);
        else if (sequencesDir < 0)
            PlaceLeftwards(canvases[..-sequencesDir], canvases[-sequencesDir].WorldRect.X, around.Center.Y);
        contentHolder.ResizeToChildren();
    }

    static void PlaceRightwards(RectTransform[] canvases, float left, float y)
    {
        foreach (RectTransform canvas in canvases)
        {
            float width = canvas.WorldRect.Width;
            canvas.Position = new Vector3(left + width / 2, y, 0);
            left += width;
        }
    }

    static void PlaceLeftwards(RectTransform[] canvases, float right, float y)
    {
        foreach (RectTransform canvas in canvases.Reverse())
        {
            float width = canvas.WorldRect.Width;
            canvas.Position = new Vector3(right - width / 2, y, 0);
            right -= width;
        }
    }

    /// <summary>The first sequence comes into the middle, and the camera goes to where the child left the hub.</summary>
    void CompleteLayout()
    {
        if (Strip.Children.Count == 0) throw new InvalidOperationException("The hub has no sequence to show.");
        GameObject chosen = Strip.Children.FirstOrDefault(canvas => canvas.Name == _returnToContentSequence) ?? Strip.Children[0];
        ShiftScenes((1 - Strip.Children.Count) / 2, updateStaying: true);

        // The room itself may not be shown yet.
        ContentSequenceFocus? focus = chosen.GetAllInChildren<ContentSequenceFocus>(includeInactive: true)
            .Where(marker => marker.GameObject.IsActive).OrderBy(marker => marker.Priority).LastOrDefault();
        Vector2 centre = ((focus is null ? null : focus.GameObject.Rect) ?? chosen.Rect!).WorldRect.Center;
        ContentSequenceManagerCamera camera = ContentSequenceManagerCamera.Instance!;
        camera.Position = new Vector3(centre, 0);
        camera.ResetPosition();
        OnInitialLayoutDone.InvokeWithCatch();
        initDone = true;
    }

    /// <summary>
    /// Before the view reaches an end of the strip, a third of it moves there. A short strip has to wait until the view is there.
    /// </summary>
    void Wrap(RectF view)
    {
        RectF strip = contentHolder.WorldRect;
        int count = Strip.Children.Count, third = Math.Max(1, count / 3);
        if (count < 2) return;
        if (view.Right <= strip.Center.X - strip.Width / 3 || view.X < strip.X) ShiftScenes(-third, updateStaying: false);
        else if (view.X >= strip.Center.X) ShiftScenes(third, updateStaying: false);
    }

    void SortAndShow(RectF view)
    {
        var near = new RectF(view.X - view.Width / 2, view.Y, view.Width * 2, view.Height);
        for (int i = 0; i < Strip.Children.Count; i++)
            if (Strip.Children[i].Get<Canvas>() is { } canvas)
            {
                canvas.OverrideSorting = true;
                canvas.SortingOrder = FirstSortingOrder + i;
                canvas.SortingLayer = "Default";
            }
        foreach (SequenceInfo info in ActiveSequences.Values)
            if (info.Canvas is { } canvas)
                canvas.GameObject.IsActive = canvas.GameObject.Rect!.WorldRect.IntersectsWith(near);
    }
}
