/*
 * Holds the reading boy's animations and the states that join them. Teach names each state after
 * its animation, and triggers can send him from any state into throwing, falling asleep, sleeping,
 * snoring or waking. From there most states lead on by themselves at their end, back to Read or
 * into Sleep. Some animations call ReadingBoyController at set times to turn, lift or lower the
 * book. The small helpers at the end set his face, so that eyes and mouth change together.
 */
namespace Pao.Rooms.Bedroom;

/// <summary>A hedgehog who never loses his place: he has bookmarks enough.</summary>
static class Boy
{
    /// <summary>How high the book has to go to lie on his nose.</summary>
    const float ToNose = 1.12f;

    /// <summary>Line by line, with a look at the next page now and then.</summary>
    static readonly Animation Read = new Animation("ReadingBoy_Idle")
        .Move("boy-eyes", (0, -0.05f, -0.05f), (1.1f, 0.05f, -0.05f), (1.25f, -0.05f, -0.06f), (2.4f, 0.05f, -0.06f),
            (2.55f, -0.05f, -0.07f), (3.7f, 0.05f, -0.07f), (4, 0, 0.03f), (4.7f, 0, 0.03f), (5, -0.05f, -0.05f))
        .Scale("boy-body", Axis.Y, (0, 1), (1.25f, 1.03f), (2.5f, 1), (3.75f, 1.03f), (5, 1))
        .Rotate("boy-head", (0, -2), (1.2f, 2), (2.5f, -2), (3.8f, 2), (5, -2))
        .Rotate("boy-foot-left", (0, 0), (0.6f, 9), (1.25f, 0), (1.9f, 9), (2.5f, 0), (5, 0))
        .Rotate("boy-foot-right", (0, 0), (2.5f, 0), (3.1f, -9), (3.75f, 0), (4.4f, -9), (5, 0))
        .Loop();

    /// <summary>
    /// The arms are up by 0.25 s and nothing here brings them down: the state has no end of its own
    /// and lasts until the Catch trigger comes.
    /// </summary>
    static readonly Animation Throw = new Animation("ReadingBoy_Throws")
        .Sound(0, "book-toss")
        .Awake("boy-oh")
        .Move("boy-eyes", Axis.Y, (0, 0), (0.15f, 0.09f))
        .Move("boy-hand-left", Axis.Y, (0, 0), (0.06f, -0.12f), (0.22f, 0.95f, Ease.OutBack))
        .Move("boy-hand-right", Axis.Y, (0, 0), (0.06f, -0.12f), (0.22f, 0.95f, Ease.OutBack))
        .Rotate("boy-hand-left", (0, 0), (0.25f, -55)).Rotate("boy-hand-right", (0, 0), (0.25f, 55))
        .Scale("boy-body", Axis.Y, (0, 1), (0.06f, 0.92f), (0.25f, 1.1f), (0.6f, 1.05f))
        .Move("boy-head", Axis.Y, (0, 0), (0.06f, -0.1f), (0.25f, 0.14f))
        .Rotate("boy-foot-left", (0, 0), (0.2f, 24)).Rotate("boy-foot-right", (0, 0), (0.2f, -24));

    /// <summary>
    /// The hands, the book's place and the body give way together in the first 0.1 s, as if the
    /// book had weight. The giggle at 0.55 s falls in with the shaking of the head, which starts at
    /// 0.5 s.
    /// </summary>
    static readonly Animation Catch = new Animation("ReadingBoy_Catch")
        .Sound(0, "book-caught").Sound(0.55f, "boy-giggle")
        .Asleep("boy-smile")
        .Move("boy-hand-left", Axis.Y, (0, 0.12f), (0.08f, -0.1f), (0.25f, 0))
        .Move("boy-hand-right", Axis.Y, (0, 0.12f), (0.08f, -0.1f), (0.25f, 0))
        .Move("boy-place", Axis.Y, (0, 0), (0.08f, -0.14f), (0.25f, 0.03f), (0.35f, 0))
        .Squash("boy-body", 0, 0.1f)
        .Rotate("boy-head", (0, 0), (0.5f, 0), (0.65f, 7), (0.8f, -5), (0.95f, 6), (1.1f, -4), (1.3f, 0))
        .Move("boy-head", Axis.Y, (0, 0.1f), (0.1f, -0.08f), (0.3f, 0));

    /// <summary>
    /// The hands lift the book from 1.5 s. It rises to 1.12 + 0.25 = 1.37 at 1.9 s and drops to
    /// 1.12 at 2.05 s, exactly when the sound of it landing plays. ResetBookDir comes at 1.7 s,
    /// while the book is still on its way up.
    /// </summary>
    static readonly Animation FallAsleep = new Animation("ReadingBoy_FallsAsleep")
        .Sound(0.1f, "boy-yawn").Sound(2.05f, "book-caught")
        .Asleep("boy-oh")
        .Scale("boy-oh", (0, 0.5f), (0.5f, 1.5f), (1.1f, 1.5f), (1.4f, 0.4f))
        .Rotate("boy-head", (0, 0), (0.5f, 8), (1.1f, 8), (1.5f, -7), (2, 0))
        .Move("boy-place", Axis.Y, (0, 0), (1.5f, 0), (1.9f, ToNose + 0.25f, Ease.OutSine), (2.05f, ToNose, Ease.InQuad))
        .Move("boy-hand-left", Axis.Y, (0, 0), (1.5f, 0), (1.9f, 0.8f), (2.4f, -0.1f))
        .Move("boy-hand-right", Axis.Y, (0, 0), (1.5f, 0), (1.9f, 0.8f), (2.4f, -0.1f))
        .At(1.7f, nameof(ReadingBoyController.ResetBookDir));

    /// <summary>
    /// Head and book rise by the same 0.06 at 1.8 s, so the book rides on his nose with each
    /// breath. First and last keys are equal, which keeps the loop smooth.
    /// </summary>
    static readonly Animation Sleep = new Animation("ReadingBoy_Sleeps")
        .UnderTheBook()
        .Scale("boy-body", Axis.Y, (0, 1), (1.8f, 1.07f), (3.8f, 1))
        .Move("boy-head", Axis.Y, (0, 0), (1.8f, 0.06f), (3.8f, 0))
        .Move("boy-place", Axis.Y, (0, ToNose), (1.8f, ToNose + 0.06f), (3.8f, ToNose))
        .Loop();

    /// <summary>
    /// The place stays at ToNose throughout, and the controller moves the book: LiftBook at 0.05 s
    /// as he breathes in, LowerBook at 0.95 s, with the landing sound 0.1 s after that. A change to
    /// one of these times should take the others along.
    /// </summary>
    static readonly Animation Snore = new Animation("ReadingBoy_Snores")
        .UnderTheBook()
        .Sound(0, "boy-snore").Sound(1.05f, "book-caught")
        .At(0.05f, nameof(ReadingBoyController.LiftBook)).At(0.95f, nameof(ReadingBoyController.LowerBook))
        .Scale("boy-body", (0, 1), (0.35f, 1.12f), (0.9f, 1.09f), (1.1f, 0.96f), (1.5f, 1))
        .Scale("boy-head", (0, 1), (0.35f, 1.05f), (0.9f, 1.04f), (1.05f, 0.97f), (1.4f, 1))
        .Scale("boy-oh", (0, 0.5f), (0.35f, 1.3f), (0.5f, 1.1f), (0.65f, 1.35f), (0.9f, 1.2f), (1.1f, 0.5f))
        .Move("boy-place", Axis.Y, (0, ToNose), (1.5f, ToNose));

    /// <summary>The reading boy takes the book from his nose and goes on reading, the other way up.</summary>
    static readonly Animation WakeUp = new Animation("ReadingBoy_WakesUp")
        .Sound(0, "book-toss").Sound(0.6f, "boy-yawn")
        .Awake("boy-oh")
        .Move("boy-place", Axis.Y, (0, ToNose), (0.25f, ToNose + 0.3f), (0.6f, 0, Ease.InOutQuad))
        .Move("boy-hand-left", Axis.Y, (0, 0.7f), (0.25f, 0.8f), (0.6f, 0))
        .Move("boy-hand-right", Axis.Y, (0, 0.7f), (0.25f, 0.8f), (0.6f, 0))
        .Scale("boy-oh", (0, 0.6f), (0.9f, 1.4f), (1.5f, 1.3f), (1.8f, 0.4f))
        .Scale("boy-eyes", Axis.Y, (0, 0.1f), (0.6f, 0.3f), (1.4f, 0.2f), (1.7f, 1.15f), (1.9f, 1))
        .Rotate("boy-head", (0, 0), (0.9f, 9), (1.5f, 7), (1.9f, 0))
        .At(0.3f, nameof(ReadingBoyController.ToggleBookDir)).At(0.31f, nameof(ReadingBoyController.CheckBookDir));

    /// <summary>
    /// Call this once the boy has his controller, as the animations call its methods by name.
    /// </summary>
    public static void Teach(Animator boy)
    {
        // As with the curtain, the state outlasts the room being off, so a sleeping boy is still
        // asleep afterwards.
        boy.KeepsState = true;
        boy.State(Read.Name, Read);
        // The one state besides the loops that doesn't lead on at its end, because the catch has
        // to wait for the book.
        boy.State(Throw.Name, Throw).To(Catch.Name).When("Catch").Fade(0.05f);
        boy.State(Catch.Name, Catch).To(Read.Name).AtEnd().Fade(0.25f);
        boy.State(FallAsleep.Name, FallAsleep).To(Sleep.Name).AtEnd().Fade(0.3f);
        boy.State(Sleep.Name, Sleep);
        // A snore falls back into Sleep and not into Read, so he can snore again and again without
        // waking.
        boy.State(Snore.Name, Snore).To(Sleep.Name).AtEnd().Fade(0.2f);
        boy.State(WakeUp.Name, WakeUp).To(Read.Name).AtEnd().Fade(0.25f);
        boy.FromAnyTo(Throw.Name).When("Throws").Fade(0.05f);
        // The only trigger without a fade: Sleep begins with the eyes shut and the book at 1.12
        // already, so he is asleep at once, without the yawn of FallAsleep.
        boy.FromAnyTo(Sleep.Name).When("Sleep");
        boy.FromAnyTo(FallAsleep.Name).When("GoToSleep").Fade(0.2f);
        boy.FromAnyTo(WakeUp.Name).When("WakeUp").Fade(0.1f);
        boy.FromAnyTo(Snore.Name).When("Snores").Fade(0.05f);
    }

    static Animation Awake(this Animation animation, string mouth) => animation.Face("boy-eyes", mouth);

    static Animation Asleep(this Animation animation, string mouth) => animation.Face("boy-eyes-shut", mouth);

    /// <summary>
    /// The hands rest at -0.1, where FallAsleep leaves them, so they don't jump when Sleep or Snore
    /// takes over.
    /// </summary>
    static Animation UnderTheBook(this Animation animation) => animation.Asleep("boy-oh")
        .Move("boy-hand-left", Axis.Y, (0, -0.1f)).Move("boy-hand-right", Axis.Y, (0, -0.1f));

    /// <summary>
    /// Sets all four pieces at time 0, so no eyes or mouth of the last state stay on.
    /// Awake("boy-oh") shows boy-eyes and boy-oh and hides boy-eyes-shut and boy-smile. A name that
    /// matches neither mouth would hide both.
    /// </summary>
    static Animation Face(this Animation animation, string eyes, string mouth) => animation
        .Show("boy-eyes", (0, eyes == "boy-eyes")).Show("boy-eyes-shut", (0, eyes == "boy-eyes-shut"))
        .Show("boy-smile", (0, mouth == "boy-smile")).Show("boy-oh", (0, mouth == "boy-oh"));
}
