namespace Pao.Games.ISpy;

/// <summary>Something that was lost. Only the one that is searched can be found.</summary>
[Requires(typeof(AudioSource))]
public sealed class ISpyItem : Component
{
    /// <summary>The drawing order of what is drawn before everything.</summary>
    public const int InFront = 10;

    const float TimeToBeAdmired = 2.2f, TimeToShelf = 0.5f, WaySpeed = 10;

    public required ISpyUIController uiController;
    public required Animator animator;
    public required Clip audioHint1, audioHint2, itemNameAudio, spinningAudio, notYetAudio;

    /// <summary>On only while it is searched.</summary>
    public required TouchArea col;

    Vector3 originalParentPos;
    bool itemFound;

    public Sprite Picture => Need<SpriteRenderer>().Sprite!;

    GameObject HidingPlace => GameObject.Parent!;

    public void ActivateItem() => col.Enabled = true;

    /// <summary>Its turn comes later.</summary>
    public void Wobble()
    {
        if (itemFound) return;
        GameObject.PunchRotation(14, 0.5f);
        Need<AudioSource>().PlayOneShot(notYetAudio);
    }

    public void ItemFound()
    {
        uiController.PauseClues();
        uiController.kit.Praise(Position);
        HidingPlace.GetInParents<ISpyHiddenItems>()!.itemsFound++;
        col.Enabled = false;
        Need<SpriteRenderer>().SortingOrder = InFront;
        StartRoutine(ShowItself());
    }

    protected override void Awake() => col.Enabled = false;

    protected override void Start() => originalParentPos = HidingPlace.Position;

    /// <summary>Comes to the middle of the view, even if that moves.</summary>
    protected override void Update()
    {
        if (!itemFound) return;
        Vector3 way = Camera.Main!.Position with { Y = 0, Z = 0 } - HidingPlace.Position;
        float step = WaySpeed * Time.Delta;
        HidingPlace.Position += way.Length() <= step ? way : Vector3.Normalize(way) * step;
    }

    IEnumerator<Wait> ShowItself()
    {
        AudioSource voice = uiController.audioSource;
        itemFound = true;
        yield return Wait.Seconds(1);

        voice.Stop();
        voice.PlayOneShot(itemNameAudio);
        Need<AudioSource>().PlayOneShot(spinningAudio);
        animator.Set("ItemFound", true);
        yield return Wait.Seconds(TimeToBeAdmired);
        this.MoveTo(uiController.PlaceOnStrip, TimeToShelf, Ease.InOutSine);
        yield return Wait.Seconds(TimeToShelf);

        uiController.FoundItemUI();
        HidingPlace.GetInParents<ISpyHiddenItems>()!.NewSearch();
        yield return Wait.Seconds(1);

        HidingPlace.Position = originalParentPos;
        itemFound = false;
        GameObject.Destroy();
    }
}
