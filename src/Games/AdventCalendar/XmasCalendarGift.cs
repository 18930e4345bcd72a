namespace Pao.Games.AdventCalendar;

/// <summary>Stored: the values are fixed.</summary>
public enum GiftState { locked = 0, unlocked = 1, opened = 2, played = 3 }

public enum GiftType { item = 0, scene = 1 }

/// <summary>
/// A door of the calendar. On its day a tap opens it, and each further tap gives its present: things for the bear to wear, or a game.
/// </summary>
public sealed partial class XmasCalendarGift : Component
{
    /// <summary>Where the opening animation ends.</summary>
    public const string Opened = "XmasGift_Opened";

    /// <summary>So wide the door of the day is at least. The halo was drawn for it.</summary>
    const float WidthOfToday = 1.75f;

    /// <summary>So high it stands at least: the screen's edge would cut off its light.</summary>
    const float HeightOfToday = -3.95f;

    public int number;

    /// <summary>What the bear gets. After a game it simply lies there.</summary>
    public required List<GameObject> giftItems;

    /// <summary>Flies to the middle of the screen. Its first child carries the things.</summary>
    public required GameObject giftEffectPrefab;

    /// <summary>The game behind the door, if there is one.</summary>
    public SceneReference? giftScene;

    public GiftType giftType => giftScene is null ? GiftType.item : GiftType.scene;

    /// <summary>What an open door shows, and where.</summary>
    public required Sprite giftPreviewSprite;
    public required GameObject previewObject;

    public required XmasCalendarController controller;
    public GiftState giftState;

    Animator Animator => field ??= Need<Animator>();

    AudioSource audioSource => controller.Need<AudioSource>();

    /// <summary>An open door hides it.</summary>
    Label NumberLabel => GameObject.GetInChildren<Label>(includeInactive: true)!;

    string Key => KeyOf(number);

    /// <summary>Holds the door that gave its present last.</summary>
    string LatestKey => $"Christmas_{controller.xmasYear}_latest";

    public void Init()
    {
        NumberLabel.Text = $"{number}";
        InitState();
        LoadGiftState(number);
        ShowState();
    }

    /// <summary>By the date alone.</summary>
    public void InitState()
    {
        DateTime date = controller.date;
        bool isOpenDay = date.Year == controller.xmasYear && date.Month == 12 && date.Day >= number;
        if (isOpenDay || date.Year == controller.xmasYear + 1) giftState = GiftState.unlocked;
    }

    public void LoadGiftState(int giftNum)
    {
        if (!Preferences.Has(KeyOf(giftNum))) return;
        giftState = (GiftState)Preferences.GetInt(KeyOf(giftNum));
        CreatePreview();
        // The shelves are set up first. The latest present comes last, so that it lies on top.
        if (giftState == GiftState.played) CallLater(nameof(UnlockItems), Preferences.GetInt(LatestKey) == number ? 0.2f : 0.1f);
    }

    public void ReInitAnimator()
    {
        if (!Preferences.Has(Key)) InitState();
        ShowState();
    }

    public void Forget()
    {
        Preferences.Delete(Key);
        giftState = GiftState.locked;
        previewObject.IsActive = false;
        Animator.Trigger("Reset");
    }

    public void CreatePreview()
    {
        previewObject.GetInChildren<SpriteRenderer>(includeInactive: true)!.Sprite = giftPreviewSprite;
        previewObject.IsActive = true;
    }

    public void HandleTouch()
    {
        switch (giftState)
        {
            case GiftState.locked:
                audioSource.Play(controller.lockedGiftSound);
                Animator.Trigger("LockedTap");
                break;
            case GiftState.unlocked:
                StartRoutine(Open());
                break;
            default:
                Play();
                break;
        }
    }

    public void Play()
    {
        if (controller.opening || controller.IsGifting)
        {
            Log.Info("Another gifting in progress");
            audioSource.Play(controller.unlockGiftSound);
        }
        else controller.giftingRoutine = StartRoutine(Give());
    }

    /// <summary>The door of the day comes forward, and light shines all around it.</summary>
    public void StandOut(GameObject halo)
    {
        const int inFront = 3;
        float width = Need<SpriteRenderer>().Sprite!.Size.X, grown = Math.Max(width, WidthOfToday);
        halo.Position = Position = Position with { Y = Math.Max(Position.Y, HeightOfToday) };
        halo.SiblingIndex = GameObject.Parent!.Children.Count - 1;
        GameObject.SiblingIndex = GameObject.Parent.Children.Count - 1;
        GameObject.LocalScale = new Vector3(grown / width);
        halo.LocalScale = new Vector3(grown / WidthOfToday);
        halo.PutAt(inFront);
        GameObject.PutAt(inFront);
        NumberLabel.SortingOrder = inFront + 1;
    }

    IEnumerator<Wait> Open()
    {
        if (controller.opening) yield break;
        controller.opening = true;
        Animator.Trigger("UnlockedTap");
        audioSource.Play(controller.unlockGiftSound);
        while (Animator.CurrentState != Opened) yield return Wait.EndOfFrame;
        GameObject.GetInChildren<ParticleSystem>()!.Play();
        SaveGiftState(number, (int)GiftState.opened);
        audioSource.Play(controller.openGiftSound);
        CreatePreview();
        controller.opening = false;
    }

    void SaveGiftState(int giftNum, int state)
    {
        giftState = (GiftState)state;
        Preferences.SetInt(KeyOf(giftNum), state);
        ShowState();
    }

    string KeyOf(int giftNum) => $"Christmas_{controller.xmasYear}_gift_{giftNum}";

    void ShowState() => Animator.Set("GiftState", (int)giftState);
}
