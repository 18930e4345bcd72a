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

    public Clip? bubblingSound, drinkingSound, afterDrinkSound;

    /// <summary>Where bubbles appear, as its children.</summary>
    public required GameObject bubbleSpawn;

    /// <summary>Those that float, the oldest first.</summary>
    public List<Bubble> bubbleList = [];

    Animator anim = null!, juiceAnim = null!;
    CarrotJuiceController juiceController = null!;
    AudioSource audio = null!;
    string nextState = Drinks;

    public void OnCharacterClicked()
    {
        if (!juiceController.juiceIsFull)
        {
            Log.Info("Click registered, juice not reset", this);
            return;
        }
        Log.Info($"Click registered, nextState is {nextState}", this);
        if (nextState == Drinks) DrinkJuice();
        else BlowJuice();
        nextState = nextState == Drinks ? Blows : Drinks;
    }

    public void PlayDrinkSound() => audio.Play();

    public void RefillJuice() => juiceAnim.Trigger("Refill");

    public void PlayAfterDrinkSound()
    {
        audio.Clip = afterDrinkSound;
        audio.Play();
    }

    public void StartBubbleGenerate()
    {
        StartRoutine(nameof(GenerateBubble));
        audio.Play();
    }

    public void StartJuiceShake() => juiceAnim.Set("Blows", true);

    public void StopJuiceShake() => juiceAnim.Set("Blows", false);

    protected override void Awake()
    {
        anim = Need<Animator>();
        audio = Need<AudioSource>();
        juiceAnim = juice.Need<Animator>();
        juiceController = juice.Need<CarrotJuiceController>();
    }

    /// <summary>Both animators begin anew then, too.</summary>
    protected override void OnEnable() => nextState = Drinks;

    void DrinkJuice()
    {
        audio.Clip = drinkingSound;
        juiceController.juiceIsFull = false;
        anim.Trigger("Drink");
        juiceAnim.Trigger("Drink");
    }

    void BlowJuice()
    {
        audio.Clip = bubblingSound;
        anim.Trigger("Blow");
    }

    IEnumerator<Wait> GenerateBubble()
    {
        for (int i = 0; i < bubbleAmount; i++)
        {
            GameObject made = bubble.GameObject.Copy(bubbleSpawn, bubbleSpawn.Position);
            Bubble fresh = made.Need<Bubble>();
            fresh.juiceDrinker = this;
            made.IsActive = true;
            bubbleList.Add(fresh);
            if (bubbleList.Count > bubbleMaxAmount)
            {
                Bubble oldest = bubbleList[0];
                bubbleList.RemoveAt(0);
                oldest.PopBubble();
            }
            yield return Wait.Seconds(BetweenBubbles);
        }
    }
}
