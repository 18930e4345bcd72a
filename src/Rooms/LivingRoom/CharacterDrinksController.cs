/*
 * Turns taps into drinking and blowing by turns, and lets the animations do the rest. A tap loads
 * the fitting sound and sets triggers, then the bird's clips call back the public methods here to
 * play the sound, shake the glass, release bubbles and ask for a refill. A tap on a glass that
 * isn't full changes nothing, not even whose turn it is.
 */
namespace Pao.Rooms.LivingRoom;

/// <summary>Somebody with a glass of carrot juice: one tap empties it, the next blows bubbles into it.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class CharacterDrinksController : Component
{
    const int bubbleAmount = 20, bubbleMaxAmount = 30;
    const float BetweenBubbles = 0.1f;
    const string Drinks = "drinks", Blows = "blows";

    /// <summary>The glass.</summary>
    public required GameObject juice;

    public required Bubble bubble;

    public required Clip bubblingSound, drinkingSound, afterDrinkSound;

    /// <summary>Where bubbles appear, as its children.</summary>
    public required GameObject bubbleSpawn;

    /// <summary>Those that float, the oldest first.</summary>
    public List<Bubble> bubbleList = [];

    string nextState = Drinks;

    Animator Animator => field ??= Need<Animator>();
    Animator JuiceAnimator => field ??= juice.Need<Animator>();
    CarrotJuiceController JuiceController => field ??= juice.Need<CarrotJuiceController>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnCharacterClicked()
    {
        if (!JuiceController.juiceIsFull)
        {
            Log.Info("Click registered, juice not reset", this);
            return;
        }
        Log.Info($"Click registered, nextState is {nextState}", this);
        if (nextState == Drinks) DrinkJuice();
        else BlowJuice();
        nextState = nextState == Drinks ? Blows : Drinks;
    }

    public void PlayDrinkSound() => Audio.Play();

    public void RefillJuice() => JuiceAnimator.Trigger("Refill");

    public void PlayAfterDrinkSound()
    {
        Audio.Clip = afterDrinkSound;
        Audio.Play();
    }

    public void StartBubbleGenerate()
    {
        StartRoutine(nameof(GenerateBubble));
        Audio.Play();
    }

    public void StartJuiceShake() => JuiceAnimator.Set("Blows", true);

    public void StopJuiceShake() => JuiceAnimator.Set("Blows", false);

    /// <summary>Both animators begin anew then, too.</summary>
    protected override void OnEnable() => nextState = Drinks;

    void DrinkJuice()
    {
        Audio.Clip = drinkingSound;
        // Cleared at once, so further taps are refused until the refill clip calls ResetJuiceFull.
        // Blowing leaves it alone, so a tap can cut the blowing short with a drink.
        JuiceController.juiceIsFull = false;
        Animator.Trigger("Drink");
        JuiceAnimator.Trigger("Drink");
    }

    void BlowJuice()
    {
        // Loaded now but played later, when the blow clip calls StartBubbleGenerate.
        Audio.Clip = bubblingSound;
        Animator.Trigger("Blow");
    }

    /// <summary>
    /// Twenty bubbles at 0.1 seconds take about two seconds, close to the time the blow clip shakes
    /// the glass.
    /// </summary>
    IEnumerator<Wait> GenerateBubble()
    {
        for (int i = 0; i < bubbleAmount; i++)
        {
            GameObject made = bubble.GameObject.Copy(bubbleSpawn, bubbleSpawn.Position);
            Bubble fresh = made.Need<Bubble>();
            // Must come before the bubble is made active, because its Start reads the list through
            // this field.
            fresh.juiceDrinker = this;
            made.IsActive = true;
            bubbleList.Add(fresh);
            // With 20 still floating from the last time, the eleventh new one makes 31 and the
            // oldest has to go.
            if (bubbleList.Count > bubbleMaxAmount)
            {
                Bubble oldest = bubbleList[0];
                // Taken out here and not left to the bubble, which removes itself only after its
                // popping animation, so the count is right at once.
                bubbleList.RemoveAt(0);
                oldest.PopBubble();
            }
            yield return Wait.Seconds(BetweenBubbles);
        }
    }
}
