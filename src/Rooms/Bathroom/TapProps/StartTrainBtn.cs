namespace Pao.Rooms.Bathroom;

/// <summary>Whistles and lets the train go.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class StartTrainBtn : Component
{
    public required TrainAnimationController trainAnimationController;

    bool isAnimating;

    public void TouchStart()
    {
        if (!isAnimating)
        {
            isAnimating = true;
            Need<Animator>().Trigger("Pull");
            Need<AudioSource>().Play();
        }
        trainAnimationController.StartTrainAnimation();
    }

    /// <summary>Called at the end of the pull.</summary>
    public void ResetBtn() => isAnimating = false;

    protected override void OnDisable() => ResetBtn();
}
