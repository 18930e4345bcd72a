namespace Pao.Games.Counting;

/// <summary>So much bubblegum makes a very large bubble. Somebody has to pop it.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class MathShootingOutro : Component
{
    const float TimeToGrow = 20, BeforeNextScene = 1;

    public required GameKit kit;
    public required Character gunner;
    public required SceneReference nextScene;
    public required GameObject pointingHand, playAgainButton, bubblegumBall;
    public required Clip inflateSound, popSound, laughterVO, againVO, swallow, burp;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>That was the end: nobody has to wait for the volley that follows.</summary>
    public void PopBubble()
    {
        Animator.Trigger("Pop");
        bubblegumBall.IsActive = false;
        Audio.PlayOneShot(popSound);
        pointingHand.IsActive = false;
        kit.Celebrate();
        kit.Offer(playAgainButton);
        StartRoutine(new AudioQueue([laughterVO]).PlayQueue(Audio));
    }

    public void EatCarrot()
    {
        Animator.Trigger("Eat");
        pointingHand.IsActive = false;
    }

    public void Swallow() => Audio.PlayOneShot(swallow);

    public void Burp() => Audio.PlayOneShot(burp);

    /// <summary>The button has hidden itself by now, so this happens once.</summary>
    public void PlayAgain()
    {
        gunner.Say(againVO);
        CallLater(nameof(GoToNextScene), BeforeNextScene);
    }

    public void GoToNextScene()
    {
        if (GameObject.Scene.Name == "mg_Math_4") Preferences.SetInt(MathChain.IntroDisabled, 1);
        GameFlow.GoTo(nextScene);
    }

    protected override void OnEnable()
    {
        bubblegumBall.ScaleTo(new Vector3(2, 2, 1), TimeToGrow);
        Audio.PlayOneShot(inflateSound);
    }
}
