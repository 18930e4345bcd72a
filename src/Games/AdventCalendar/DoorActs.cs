namespace Pao.Games.AdventCalendar;

/// <summary>Doors sleep until their day, knock to be opened, and stay open.</summary>
static class DoorActs
{
    const string Leaf = "leaf", Number = "number", Preview = "preview", State = "GiftState";
    const string Locked = "XmasGift_Locked", LockedTap = "XmasGift_LockedTap", Unlocked = "XmasGift_Unlocked",
        Opening = "XmasGift_Opening", Played = "XmasGift_Played";

    /// <summary>Of an open door, seen from behind.</summary>
    const float Ajar = -0.22f;

    static readonly Color asleep = new(128, 134, 182), shaded = new(205, 190, 205);

    static readonly Animation sleep = new Animation("sleep").Tint(Leaf, (0, asleep));

    static readonly Animation rattle = new Animation("rattle").Tint(Leaf, (0, asleep))
        .Rotate("", (0, 0), (0.06f, 4), (0.16f, -4), (0.26f, 3), (0.36f, -2), (0.46f, 0));

    /// <summary>Somebody inside knocks now and then.</summary>
    static readonly Animation knock = new Animation("knock")
        .Scale(Leaf, Axis.X, (0, 1), (2.2f, 1), (2.3f, 0.86f), (2.42f, 1), (2.54f, 0.86f), (2.66f, 1), (4, 1)).Loop();

    static readonly Animation open = new Animation("open")
        .Scale(Leaf, Axis.X, (0, 1), (0.08f, 0.88f), (0.16f, 1), (0.24f, 0.88f), (0.32f, 1), (0.85f, Ajar, Ease.OutBack))
        .Show(Number, (0, true), (0.52f, false))
        .Tint(Leaf, (0, Color.White), (0.4f, Color.White), (0.6f, shaded));

    /// <summary>What is inside would like to be taken.</summary>
    static readonly Animation offer = Stand("offer")
        .Rotate(Preview, (0, 0), (0.9f, 0), (1, 9), (1.15f, -9), (1.3f, 7), (1.45f, -5), (1.6f, 0), (2.4f, 0)).Loop();

    public static void Teach(Animator door)
    {
        door.Parameter(State);
        door.State(Locked, sleep).To(Unlocked).WhenAbove(State, (int)GiftState.locked);
        door.State(LockedTap, rattle).To(Locked);
        door.State(Unlocked, knock).StartAt(RandomizeAnimationOffset.Parameter).To(XmasCalendarGift.Opened)
            .WhenAbove(State, (int)GiftState.unlocked);
        door.State(Opening, open).To(XmasCalendarGift.Opened);
        door.State(XmasCalendarGift.Opened, offer).To(Played).WhenEqual(State, (int)GiftState.played);
        door.State(Played, Stand("played"));
        door.FromAnyTo(LockedTap).When("LockedTap");
        door.FromAnyTo(Opening).When("UnlockedTap");
        door.FromAnyTo(Locked).When("Reset");
    }

    static Animation Stand(string name) =>
        new Animation(name).Scale(Leaf, Axis.X, (0, Ajar)).Show(Number, (0, false)).Tint(Leaf, (0, shaded));
}
