namespace Pao.Games.ISpy;

/// <summary>
/// The shelf for what is found, and the lens that whispers. The first clue is a riddle; whoever asks for more hears an easier one, then
/// the name, with the thing's shape on the shelf, and at last sparks fly to where it is.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class ISpyUIController : Component
{
    const int Clues = 3, ShapeIsShown = 2;

    const float Up = 2.4f, SizeOnStrip = 0.8f;

    static readonly Color shape = new(58, 42, 68, 150);

    public required GameKit kit;
    public required GameObject strip, magnifyingGlass;
    public required Animator hintAnimator;
    public required SpriteRenderer[] hiddenItemsUIImage;
    public required ParticleSystem particleHint;
    public required Clip itemToUISound, particleHintSound, clickForHints;
    public FoundThings shelf = null!;

    /// <summary>For each thing its two clues and its name. The first is the next to be said.</summary>
    readonly List<Clip?> audioHints = [];

    bool showUI, canAsk, incrementIndex;
    float hintTimer = 40, repeatHintTimer = 20;
    int uiIndex, clueIndex;

    public AudioSource audioSource => field ??= Need<AudioSource>();

    /// <summary>Where the present thing will stand.</summary>
    public Vector3 PlaceOnStrip => hiddenItemsUIImage[uiIndex].Position;

    static ISpyHiddenItems? Room => World.Scenes.Find<ISpyHiddenItems>();

    public void AskForClue()
    {
        if (!canAsk)
        {
            if (Room is { } room) room.SearchNow();
            return;
        }
        IncrementHintIndex();
        Hint();
    }

    public void IncrementHintIndex() => incrementIndex = true;

    /// <summary>Says the present clue, or the next one if a child has asked for more.</summary>
    public void Hint()
    {
        repeatHintTimer = 20;
        if (clueIndex < Clues && audioHints.Count == 0) return;
        if (clueIndex < Clues && incrementIndex)
        {
            incrementIndex = false;
            audioHints.RemoveAt(0);
            clueIndex++;
            hiddenItemsUIImage[uiIndex].Enabled = clueIndex >= ShapeIsShown;
        }
        if (clueIndex == Clues)
        {
            if (!audioSource.IsPlaying) ShowTheWay();
            return;
        }
        if (clueIndex > 0) audioSource.Stop();
        audioSource.PlayOneShot(audioHints[0]);
        hintTimer = 10;
        canAsk = true;
    }

    /// <summary>Lets the shelf come down, or go up with all that stands on it.</summary>
    public void AnimateUI()
    {
        showUI = !showUI;
        strip.MoveTo(Axis.Y, showUI ? strip.LocalPosition.Y - Up : strip.LocalPosition.Y + Up, 0.8f, showUI ? Ease.OutCubic : Ease.InBack,
            Space.Local);
        if (!showUI)
        {
            uiIndex = 0;
            incrementIndex = false;
            hintTimer = 60;
            repeatHintTimer = 40;
        }
    }

    public void AddUIItem(ISpyItem item)
    {
        SpriteRenderer image = hiddenItemsUIImage[uiIndex];
        (image.Sprite, image.Color, image.Enabled) = (item.Picture, shape, false);
        audioHints.AddRange([item.audioHint1, item.audioHint2, item.itemNameAudio]);
        uiIndex = (uiIndex + 1) % hiddenItemsUIImage.Length;
    }

    /// <summary>Something is found, perhaps before its riddle was told: now it is its turn to be looked at.</summary>
    public void PauseClues()
    {
        CancelCalls(nameof(Hint));
        (canAsk, hintTimer, repeatHintTimer) = (false, 45, 20);
    }

    public void FoundItemUI()
    {
        SpriteRenderer image = hiddenItemsUIImage[uiIndex];
        (image.Color, image.Enabled) = (Color.White, true);
        image.GameObject.PunchScale(new Vector3(0.25f), 0.5f);
        audioSource.PlayOneShot(itemToUISound);
        shelf.Keep(image.Sprite!);
        uiIndex++;
        audioHints.RemoveRange(0, Clues - clueIndex);
        clueIndex = 0;
        incrementIndex = false;
        hintTimer = 30;
        repeatHintTimer = 20;
    }

    public void DoParticleHintAudio() => audioSource.PlayOneShot(particleHintSound);

    protected override void Awake()
    {
        magnifyingGlass.IsActive = false;
        strip.LocalPosition += new Vector3(0, Up, 0);
        foreach (SpriteRenderer image in hiddenItemsUIImage) image.LocalScale = new Vector3(SizeOnStrip);
    }

    protected override void Update()
    {
        hintTimer -= Time.Delta;
        repeatHintTimer -= Time.Delta;
        if (repeatHintTimer <= 0) Hint();
        if (hintTimer > 0) return;
        hintTimer = 30;
        if (!canAsk) return;
        hintAnimator.Play("MagnifyingGlassClue");
        audioSource.PlayOneShot(clickForHints);
    }

    void ShowTheWay()
    {
        if (Room?.Searched is not { } item) return;
        hintTimer = 30;
        particleHint.Position = Camera.Main!.Position with { Z = 0 };
        particleHint.MoveTo(item.Position + new Vector3(0, 0.6f, 0), 2, Ease.Linear).Delay(0.5f);
        particleHint.Stop();
        particleHint.Play();
        CallLater(nameof(DoParticleHintAudio), 2.5f);
    }
}

/// <summary>A button's own sound, which doesn't cut into what is said.</summary>
[Requires(typeof(AudioSource))]
public sealed class ISpyButtonSFX : Component
{
    public required Clip buttonSFX;

    public void PlayPushSound() => Need<AudioSource>().PlayOneShot(buttonSFX);
}
