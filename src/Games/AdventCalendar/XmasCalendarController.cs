using Mox.Kaprio.Seasons;

namespace Pao.Games.AdventCalendar;

/// <summary>
/// The board of doors. Each unlocks on its day of December, and stays so all the next year: on Christmas Day and in June all of last
/// December's doors can be opened.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class XmasCalendarController : Component
{
    public const int Doors = 24;

    /// <summary>In the order of their numbers.</summary>
    public List<XmasCalendarGift> gifts = [];

    /// <summary>Takes the doors that lie on the board, in their order there.</summary>
    public bool _automaticallyGetGifts;

    /// <summary>Where presents fly.</summary>
    public required GameObject dressingTrans;

    /// <summary>Shines around the door of the day.</summary>
    public required GameObject halo;

    public required GameKit kit;

    public required SimpleAudio openGiftSound, unlockGiftSound, giveGiftSound, lockedGiftSound, openSceneSound, newClothesSound;

    public required Clip whichShines;

    public int xmasYear = 2020;

    public DateTime date;

    /// <summary>The present that is being given.</summary>
    public Routine? giftingRoutine;

    /// <summary>A door is in the middle of its opening.</summary>
    public bool opening;

    bool firstInit;

    public static DateTime Now => TimedEventsManager.Instance != null ? TimedEventsManager.Instance.Now : Calendar.Now;

    /// <summary>Only a new December closes the doors of the last one.</summary>
    public static int YearOf(DateTime date) => date.Month == 12 ? date.Year : date.Year - 1;

    public bool IsGifting => giftingRoutine is { IsDone: false };

    /// <summary>None after Christmas Eve.</summary>
    public XmasCalendarGift? Today =>
        date.Year == xmasYear && date is { Month: 12, Day: <= Doors } ? gifts[date.Day - 1] : null;

    public void InitGifts()
    {
        if (_automaticallyGetGifts && !firstInit) gifts = [.. GameObject.Children.Select(door => door.Need<XmasCalendarGift>())];
        foreach ((int i, XmasCalendarGift gift) in gifts.Index())
        {
            if (firstInit) gift.ReInitAnimator();
            else
            {
                gift.number = i + 1;
                gift.Init();
            }
        }
        firstInit = true;
    }

    /// <summary>Forgets what was opened this year.</summary>
    public void ClearSaves()
    {
        foreach (XmasCalendarGift gift in gifts)
        {
            gift.Forget();
            gift.Init();
        }
    }

    /// <summary>The door of the day first; then a present that was given wants to be worn, and then there are the other doors.</summary>
    public Hint? NextMove()
    {
        if (opening || IsGifting) return null;
        if (Today is { giftState: not GiftState.played } today) return new Hint(today.GameObject);
        ControllerClothesDragging bear = ControllerClothesDragging.instance!;
        XmasCalendarGift? door = gifts.Find(gift => gift.giftState is GiftState.unlocked or GiftState.opened);
        if (door != null && (bear.IsDressed || gifts.TrueForAll(gift => gift.giftState != GiftState.played)))
            return new Hint(door.GameObject);
        return bear.itemHats.Find(hat => hat.IsActive) is { } hat ? new Hint(hat, bear.hats.target.GameObject) : null;
    }

    /// <summary>Asks for the door of the day until it is open.</summary>
    public void Greet()
    {
        if (Today is { giftState: GiftState.unlocked }) Need<AudioSource>().PlayOneShot(whichShines);
    }

    /// <summary>The last door has given its present: the bear is ready for Christmas.</summary>
    public void Celebrate()
    {
        kit.Celebrate();
        ControllerClothesDragging bear = ControllerClothesDragging.instance!;
        bear.StartRoutine(bear.PlayRavavReady());
    }

    protected override void OnEnable()
    {
        date = Now;
        xmasYear = YearOf(date);
        InitGifts();
        halo.IsActive = Today != null;
        if (Today != null) Today.StandOut(halo);
    }

    /// <summary>Else a door that was left half open would block all the others.</summary>
    protected override void OnDisable() => (opening, giftingRoutine) = (false, null);
}
