namespace Pao.Games.Letters;

/// <summary>What follows when a letter is done.</summary>
public sealed partial class GameManager
{
    const int UnderReward = 20, OverReward = 38;

    /// <summary>The letter is full of paint: its word, and then it turns into it.</summary>
    public void ShapeCompleted()
    {
        kit.Praise(shapeParent.Position);
        foreach (Path path in pathTracer.Paths) path.Sparkle(CompleteSFX);
        wasLastPoemLocked = DataManager.IsPoemLocked(Id);
        if (wasLastPoemLocked) completedShapesCount++;
        DataManager.SavePoemLockedStatus(Id, false);
        page!.PunchScale(0.12f, 0.8f);
        rewarding = StartRoutine(ShowReward(pronouncer.SpellWord(Letter)));
    }

    /// <summary>A tap on the picture. A grey one only points at the letter, and one that acts laughs.</summary>
    public void TapReward()
    {
        if (needToTransition || cake.IsCakeRewardPlaying) return;
        if (currentGameState == GameState.Reward) Tickle?.Laugh();
        else if (DataManager.IsPoemLocked(Id))
        {
            page!.PunchScale(0.3f, 0.8f);
            AudioSources.PlayOneShotClipAt(lockedSFX);
        }
        else if (pathTracer.shape is { completed: false }) JustShowReward();
        else reward!.PunchRotation(12, 0.6f); // Its turn comes when the word has been said.
    }

    public void BeginDragOnReward() => Tickle?.BeginDrag();

    public void DragOnReward(Gesture gesture) => Tickle?.Drag(gesture);

    /// <summary>Of a picture in colour.</summary>
    TickleController? Tickle => reward != null && !reward!.isLocked ? reward!.Need<TickleController>() : null;

    void JustShowReward()
    {
        pathTracer.ResetShape();
        rewarding = StartRoutine(ShowReward(0));
    }

    public void SpellWord()
    {
        if (currentGameState == GameState.Tracing && pathTracer.shape is { completed: false }) pronouncer.SpellWord(Letter);
        writeText.PunchScale(0.15f, 0.5f);
    }

    /// <summary>Trace the same letter again, or go on.</summary>
    public void ResetShape()
    {
        rewarding?.Stop();
        pathTracer.ResetShape();
        currentGameState = GameState.Tracing;
        nextBtn.Select();
        pronouncer.BeQuiet();
        ShowArea(false);
        reward!.ResetToTracing();
        beam.IsActive = false;
        RewardContainer.ScaleTo(1, 0.4f, Ease.OutCubic);
        page!.MoveTo(Vector3.Zero, 0.5f, Ease.OutCubic, Space.Local);
        page!.ScaleTo(1, 0.5f, Ease.OutBack);
        StartProgressAnimation();
        kit.hand.Shows(NextMove);
    }

    bool IsComplete => completedShapesCount == Alphabet.Letters.Length;

    /// <summary>One comes after some letters, and one after the last. One that a child ran away from waits.</summary>
    bool IsCakeDue => cakeRewardThreshold >= 2 && completedShapesCount > DataManager.LettersAtLastCake
        && (IsComplete || completedShapesCount / cakeRewardThreshold > DataManager.LettersAtLastCake / cakeRewardThreshold);

    /// <summary>The jar has risen: is it time for a cake?</summary>
    public void ProgressAnimationComplete()
    {
        if (!IsCakeDue) return;
        ShowArea(true, OverReward);
        pathTracer.DisableTracing();
        if (cake.IsCakeRewardPlaying) return; // It came while the page was turned.
        cake.ShowCakeReward(IsComplete ? Cake.Layers : completedShapesCount / cakeRewardThreshold, completedShapesCount,
            Alphabet.Letters.Length);
        kit.Celebrate();
    }

    public void HideCakeReward()
    {
        DataManager.LettersAtLastCake = completedShapesCount;
        ShowArea(false);
        pathTracer.EnableTracing();
        kit.Choose();
        kit.hand.Shows(NextMove);
    }

    /// <summary>There the small letter that is left of the page can't be seen.</summary>
    const float BehindThePaper = 2;

    IEnumerator<Wait> ShowReward(float pause)
    {
        yield return Wait.Seconds(pause);
        currentGameState = GameState.Reward;
        ShowArea(true);
        page!.MoveTo(RewardContainer.Position with { Z = BehindThePaper }, 0.45f, Ease.InCubic);
        page!.ScaleTo(0.05f, 0.45f, Ease.InCubic);
        beam.IsActive = true;
        beam.LocalScale = Vector3.One;
        beam.ScaleFrom(0.1f, 0.45f, Ease.OutBack);
        yield return Wait.Seconds(0.4f);
        reward!.Play(pronouncer.Recite(Letter));
        RewardContainer.ScaleTo(Large, 0.7f, Ease.OutElastic);
    }

    void StartProgressAnimation()
    {
        if (wasLastPoemLocked) progress.SetProgress(completedShapesCount, animate: true);
        else ProgressAnimationComplete();
        wasLastPoemLocked = false;
    }

    void ShowArea(bool isShown, int order = UnderReward)
    {
        area.SortingOrder = order;
        area.GameObject.FadeTo(isShown ? 0.55f : 0, 0.4f, Ease.Linear);
    }
}
