namespace Pao.Games.Counting;

/// <summary>So much bubblegum makes a very large bubble. Somebody has to pop it.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class MathShootingOutro : Component
{
    const float TimeToGrow = 20, BeforeNextScene = 1;

    public required GameKit kit;
    public SceneReference nextScene = new();
    public required GameObject pointingHand, playAgainButton;
    public GameObject? bubblegumBall;
    public Clip? inflateSound, popSound, laughterVO, againVO, swallow, burp;

    Animator myAnimator = null!;
    AudioSource myAudio = null!;

    /// <summary>That was the end: nobody has to wait for the volley that follows.</summary>
    public void PopBubble()
    {
        myAnimator.Trigger("Pop");
        bubblegumBall!.IsActive = false;
        myAudio.PlayOneShot(popSound);
        pointingHand.IsActive = false;
        kit.Celebrate();
        kit.Offer(playAgainButton);
        StartRoutine(new AudioQueue([laughterVO]).PlayQueue(myAudio));
    }

    public void EatCarrot()
    {
        myAnimator.Trigger("Eat");
        pointingHand.IsActive = false;
    }

    public void Swallow() => myAudio.PlayOneShot(swallow);

    public void Burp() => myAudio.PlayOneShot(burp);

    /// <summary>The button has hidden itself by now, so this happens once.</summary>
    public void PlayAgain()
    {
        myAudio.PlayOneShot(againVO);
        CallLater(nameof(GoToNextScene), BeforeNextScene);
    }

    public void GoToNextScene()
    {
        if (GameObject.Scene.Name == "mg_Math_4") Preferences.SetInt(MathChain.IntroDisabled, 1);
        GameFlow.GoTo(nextScene);
    }

    protected override void OnEnable()
    {
        (myAnimator, myAudio) = (Need<Animator>(), Need<AudioSource>());
        if (bubblegumBall == null) return;
        bubblegumBall.ScaleTo(new Vector3(2, 2, 1), TimeToGrow);
        myAudio.PlayOneShot(inflateSound);
    }
}
