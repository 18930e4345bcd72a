/*
 * Builds the weekday sign, which lives in a small cabinet, flaps out when that is tapped and reads
 * out today's name. The animations stand at the top, Teach joins them into states and triggers,
 * and Add makes the two controllers and ties them together. CabinetController answers taps on the
 * doors and tells WeekdayController to show or hide the sign; WeekdayController fires the
 * triggers. Animations call back by method name to let the cabinet take taps again.
 */
namespace Pao.Rooms.Hall;

/// <summary>Days fly by. This one has to be asked to.</summary>
static class Weekday
{
    /// <summary>It hovers before its open cabinet.</summary>
    const float Height = 1.15f;

    /// <summary>
    /// Both doors move together, and closing is left to the next animation.
    /// </summary>
    static readonly Animation open = new Animation("open").Door("hatch-left", Axis.X, opens: 0, closes: null)
        .Door("hatch-right", Axis.X, opens: 0, closes: null).Squash("", 0, 0.06f);

    static readonly Animation close = new Animation("close").Door("hatch-left", Axis.X, opens: null, closes: 0)
        .Door("hatch-right", Axis.X, opens: null, closes: 0);

    /// <summary>
    /// Stays hidden for 0.2 s while the doors open. The cabinet ignores taps from the moment it
    /// opens, and the call at 0.9 s ends that.
    /// </summary>
    static readonly Animation jumpOut = Flap(new Animation("jump out"), 0.9f)
        .Show("weekday-body", (0, false), (0.2f, true))
        .Scale("weekday-body", (0.2f, 0.2f), (0.6f, 1.12f, Ease.OutBack), (0.9f, 1))
        .Move("weekday-body", Axis.Y, (0.2f, 0), (0.6f, Height + 0.3f, Ease.OutBack), (0.9f, Height))
        .Rotate("weekday-body", (0.2f, 0), (0.45f, 10), (0.65f, -7), (0.9f, 0))
        .At(0.9f, nameof(WeekdayController.ResetCabinetBtn));

    /// <summary>
    /// Wings and body end as they began, so the loop has no visible seam. Its height is also where
    /// the jump out ends and the jump in begins.
    /// </summary>
    static readonly Animation hover = Flap(new Animation("hover"), 1.2f)
        .Show("weekday-body", (0, true))
        .Move("weekday-body", Axis.Y, (0, Height), (0.6f, Height + 0.08f), (1.2f, Height))
        .Loop();

    /// <summary>
    /// The letters grow when the word is heard. It may come before the jump has ended, and the cabinet must not wait for that for ever.
    /// </summary>
    static readonly Animation readOutLoud = Flap(new Animation("read out loud"), 1.8f)
        .At(0, nameof(WeekdayController.ResetCabinetBtn))
        .Show("weekday-body", (0, true))
        .Move("weekday-body", Axis.Y, (0, Height), (1.8f, Height))
        .Scale("beak", Axis.Y, (0, 1), (0.1f, 1.5f), (0.25f, 1), (0.38f, 1.5f), (0.6f, 1), (0.74f, 1.7f), (0.9f, 1.1f), (1.02f, 1.6f),
            (1.35f, 1))
        .Scale("first-letter", (0.55f, 1), (0.72f, 1.35f, Ease.OutBack), (1, 1))
        .Scale("remaining-letters", (0.75f, 1), (1, 1.15f, Ease.OutBack), (1.45f, 1))
        .Rotate("remaining-letters", (0.75f, 0), (0.95f, 3), (1.2f, -3), (1.45f, 0))
        .Rotate("weekday-body", (0, 0), (0.3f, 3), (0.7f, -3), (1.1f, 3), (1.6f, 0));

    /// <summary>
    /// Shrinks to 0.2 on the way down and vanishes at 0.3 s, the size and place from which the jump
    /// out starts.
    /// </summary>
    static readonly Animation jumpIn = new Animation("jump in")
        .Show("weekday-body", (0, true), (0.3f, false))
        .Move("weekday-body", Axis.Y, (0, Height), (0.3f, 0, Ease.InQuad))
        .Scale("weekday-body", (0, 1), (0.08f, 1.06f), (0.3f, 0.2f, Ease.InQuad));

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject cupboard = room.Piece("weekday-cabinet"), sign = room.Piece("weekday");
        // The English name in small letters, such as "monday", whatever the language of the
        // device. It is part of the names of pieces and sounds, and is read once, when the room is
        // built.
        string today = $"{Calendar.Now.DayOfWeek}".ToLowerInvariant();
        // The two controllers need each other: the cabinet comes first, without its sign, and gets
        // it below once that exists.
        CabinetController cabinet = cupboard.Add(new CabinetController
        {
            doorAnim = cupboard.AddDoors(null, open, close),
            openDoorSound = cupboard.AddSound(scene.Sound("hatch-open")),
            closeDoorSound = cupboard.AddSound(scene.Sound("hatch-close")),
        });
        sign.Add<Animator>(Teach);
        // In both sprite lists, index 0 is the picture that the sign already has and index 1 is
        // today's. WeekdayController shows index 1, so today's must stay second.
        WeekdayController day = sign.Add(new WeekdayController
        {
            cabinetController = cabinet,
            weekdaySound = sign.AddSound(scene.Sound("weekday-jump")),
            readOutLoudSound = sign.AddSound(scene.Sound(today)),
            firstLetter = Letters("first-letter"),
            remainingLetters = Letters("remaining-letters"),
            firstLetterSprites = [Letters("first-letter").Sprite!, Letters($"{today}-first").Sprite!],
            remainingLetterSprites = [Letters("remaining-letters").Sprite!, Letters($"{today}-remaining").Sprite!],
        });
        cabinet.weekdayController = day;

        cupboard.OnTap(cabinet, c => c.OnCabinetTap());
        sign.OnTap(day, d => d.OnWeekdayTap());
        sign.OnDragStart(day, (d, _) => d.OnDragStart()).OnDragEnd(day, (d, _) => d.OnDragEnd());

        SpriteRenderer Letters(string piece) => room.Piece(piece).Need<SpriteRenderer>();
    }

    static void Teach(Animator animator)
    {
        animator.State("inside");
        // No trigger is named here, so hovering follows when the jump has ended. The same goes for
        // reading, and for "inside" after the jump in.
        animator.State("jump out", jumpOut).To("hover");
        animator.State("hover", hover);
        animator.State("read", readOutLoud).To("hover");
        animator.State("jump in", jumpIn).To("inside");
        // These start from any state, so a tap on the cabinet can call the sign in while it hovers
        // or is still reading.
        animator.FromAnyTo("inside").When("Reset");
        animator.FromAnyTo("jump out").When("JumpOut");
        animator.FromAnyTo("jump in").When("JumpIn");
        animator.FromAnyTo("read").When("ReadOutLoud");
    }

    /// <summary>
    /// Adds a wing beat every 0.3 s, up to 34 degrees and back. For 0.9 s, beats begin at 0, 0.3
    /// and 0.6, and the last key closes at 0.9. Seconds should be a multiple of 0.3, or the last
    /// beat would reach past the end or be cut short.
    /// </summary>
    static Animation Flap(Animation animation, float seconds)
    {
        var left = new List<Key<float>>();
        // The 0.01 allows for rounding: the summed time may fall just short of the end and would
        // otherwise start one beat too many.
        for (float time = 0; time < seconds - 0.01f; time += 0.3f) left.AddRange([(time, 0), (time + 0.15f, 34)]);
        left.Add((seconds, 0));
        return animation.Rotate("wing-left", [.. left]).Rotate("wing-right", [.. left.Select(key => key with { Value = -key.Value })]);
    }
}
