/*
 * Keeps the keyframe tables that GuessTheCharacterScene hangs on animator states, for the machine,
 * the sheet, the guests and the props. A key begins with its time in seconds, then come the values
 * and perhaps an easing. The machine's tables must meet end to start: the character is at size 0
 * until Produce brings it to 1, and PutAway takes it from 1 back to 0.
 */
namespace Pao.Games.GuessTheCharacter;

static class Acts
{
    /// <summary>From where the character stands to the machine's mouth.</summary>
    const float MouthX = -2.28f, MouthY = 4.4f;

    /// <summary>Nobody has come yet.</summary>
    public static readonly Animation Asleep = new Animation("asleep").Scale("character", (0, 0)).Scale("machine-eyes", Axis.Y, (0, 0.1f));

    /// <summary>
    /// The eyes begin at 0.1, where Asleep left them, open past full size at 0.3 and settle at 0.5.
    /// </summary>
    public static readonly Animation Wake = new Animation("wake")
        .Scale("character", (0, 0)).Scale("machine-eyes", Axis.Y, (0, 0.1f), (0.3f, 1.2f, Ease.OutBack), (0.5f, 1))
        .Rotate("funnel", (0, 0), (0.2f, 8), (0.45f, -6), (0.7f, 0));

    public static readonly Animation Empty = new Animation("empty").Scale("character", (0, 0));

    /// <summary>
    /// The tracks meet at 1.2: the pop sounds, and the character, held until then at size 0 in the
    /// mouth, begins to grow. It lands at 1.8, when its shadow appears. The axes have separate
    /// tracks for the landing, which squashes it to 1.12 by 0.86 and lets it spring back to 1 at
    /// 2.2.
    /// </summary>
    public static readonly Animation Produce = new Animation("produce")
        .Sound(0, "machine").Sound(1.2f, "pop")
        .Rotate("drum", (0, 0), (1.3f, -900, Ease.InOutSine))
        .Rotate("lever", (0, 0), (0.2f, 60), (0.7f, 0, Ease.OutBack))
        .Rotate("trousers", (0, 0), (0.2f, 16), (0.4f, -16), (0.6f, 16), (0.8f, -16), (1, 16), (1.2f, 0))
        .Move("trousers", Axis.Y, (0, 0), (1.1f, -0.7f), (1.5f, -0.7f), (1.9f, 0, Ease.OutBack))
        .Scale("trunk", (0, 1), (0.9f, 0.9f), (1.2f, 1.25f, Ease.OutBack), (1.6f, 1))
        .Move("character", (0, MouthX, MouthY), (1.2f, MouthX, MouthY), (1.5f, -1, 5.2f, Ease.OutSine), (1.8f, 0, 0, Ease.InQuad))
        .Show("character-shadow", (0, false), (1.8f, true))
        .Scale("character", Axis.X, (0, 0), (1.2f, 0), (1.5f, 0.6f), (1.8f, 1), (1.88f, 1.12f), (2.05f, 0.96f), (2.2f, 1))
        .Scale("character", Axis.Y, (0, 0), (1.2f, 0), (1.5f, 0.6f), (1.8f, 1), (1.88f, 0.86f), (2.05f, 1.05f), (2.2f, 1));

    /// <summary>Longer than the hem takes to go up, so that it can be put back for good.</summary>
    public static readonly Animation PutAway = new Animation("put away")
        .Sound(0, "slurp")
        .Scale("trunk", (0, 1), (0.3f, 1.2f), (0.9f, 1.2f), (1.2f, 1))
        .Rotate("drum", (0, 0), (1.2f, 540))
        .Move("character", (0, 0, 0), (0.25f, 0.2f, 0), (0.9f, MouthX, MouthY, Ease.InQuad))
        .Show("character-shadow", (0, true), (0.25f, false))
        .Scale("character", Axis.X, (0, 1), (0.25f, 1.05f), (0.9f, 0, Ease.InQuad))
        .Scale("character", Axis.Y, (0, 1), (0.25f, 0.9f), (0.9f, 0, Ease.InQuad))
        .At(1.2f, nameof(GuessTheCharacterController.OnCharacterHidden));

    /// <summary>Who is under it can't stand quite still.</summary>
    public static readonly Animation Fidget = new Animation("fidget")
        .Rotate("cloth", (0, 0), (0.7f, 1.2f), (1.4f, 0), (2.1f, -1.2f), (2.8f, 0)).Scale("cloth", Axis.X, (0, 1), (1.4f, 1.02f), (2.8f, 1))
        .Loop();

    /// <summary>
    /// Ends at 0.8, well inside the three seconds that CharacterInteraction leaves for looking at
    /// the guest.
    /// </summary>
    public static readonly Animation FlyOff = new Animation("fly off")
        .Sound(0, "sheet")
        .Move("cloth", (0, 0, 0), (0.2f, -0.2f, 0.7f, Ease.OutQuad), (0.8f, 3, 13, Ease.InQuad))
        .Rotate("cloth", (0, 0), (0.2f, 6), (0.8f, -50))
        .Scale("cloth", Axis.X, (0, 1), (0.2f, 0.9f), (0.8f, 1.2f));

    public static readonly Animation Sway = new Animation("sway").Rotate("", (0, 0), (0.5f, 2), (1, 0), (1.5f, -2), (2, 0)).Loop();

    /// <summary>
    /// The leans of 9 degrees fall in the middle of the hops, at 0.2 and 0.6, and the body is
    /// upright at each landing.
    /// </summary>
    public static readonly Animation Dance = new Animation("dance")
        .Hop("", 0, 0.4f, 0.5f).Hop("", 0.4f, 0.8f, 0.35f)
        .Rotate("", (0, 0), (0.2f, 9), (0.4f, 0), (0.6f, -9), (0.8f, 0), (1.1f, 6), (1.4f, -6), (1.7f, 0));

    public static readonly Animation Hum = new Animation("hum").Scale("belly", Axis.Y, (0, 1), (1.2f, 1.012f), (2.4f, 1)).Loop();

    public static readonly Animation Chuckle = new Animation("chuckle").Squash("", 0, 0.05f).Squash("", 0.3f, 0.03f);

    /// <summary>
    /// The lid is up by 0.25 and begins to fall at 1.7, which leaves room for DuckLooksOut, started
    /// by the same tap. The call at 0.45 plays the end clip once the duck has come up at 0.4.
    /// </summary>
    public static readonly Animation OpenBox = new Animation("open box")
        .Rotate("lid", (0, 0), (0.25f, -70, Ease.OutBack), (1.7f, -70), (1.95f, 0, Ease.InQuad)).Squash("box", 1.9f, 0.06f)
        .At(0.45f, nameof(AnimationTrigger.PlayAudioOnEnd));

    public static readonly Animation DuckLooksOut = new Animation("duck")
        .Show("duck", (0, false), (0.1f, true), (1.75f, false))
        .Move("duck", Axis.Y, (0.1f, -0.9f), (0.4f, 0.1f, Ease.OutBack), (1.45f, 0), (1.75f, -0.9f, Ease.InQuad))
        .Rotate("duck", (0.4f, 0), (0.7f, 8), (1, -8), (1.3f, 0));

    /// <summary>
    /// The second bounce is a third as high as the first, and the wicker gives way at 0.42, just
    /// before the socks land at 0.45.
    /// </summary>
    public static readonly Animation SocksJump = new Animation("socks")
        .Move("socks", Axis.Y, (0, 0), (0.2f, 0.9f, Ease.OutQuad), (0.45f, 0, Ease.InQuad), (0.6f, 0.3f, Ease.OutQuad),
            (0.75f, 0, Ease.InQuad))
        .Rotate("socks", (0, 0), (0.2f, 15), (0.45f, 0)).Squash("wicker", 0.42f, 0.06f);

    /// <summary>
    /// Sways between 0.5 and 1.7, while it is stretched out, and is hidden when it has shrunk to a
    /// tenth.
    /// </summary>
    public static readonly Animation SnakeLooksOut = new Animation("snake")
        .Show("snake", (0, false), (0.1f, true), (2.1f, false))
        .Scale("snake", Axis.Y, (0.1f, 0.1f), (0.5f, 1.1f, Ease.OutBack), (1.7f, 1), (2.1f, 0.1f, Ease.InQuad))
        .Rotate("snake", (0.5f, 0), (0.8f, 8), (1.1f, -8), (1.4f, 8), (1.7f, 0));

    public static readonly Animation SwingLamp = new Animation("swing").Swing("", 14, 2)
        .Fade("bulb", (0, 1), (0.1f, 0.2f), (0.2f, 1), (0.35f, 0.3f), (0.5f, 1));

    /// <summary>
    /// The wings beat by narrowing to 0.3 and back every 0.4 seconds, and the flight closes at its
    /// starting point, where the moth is hidden.
    /// </summary>
    public static readonly Animation MothFlies = new Animation("moth")
        .Show("moth", (0, false), (0.1f, true), (2.4f, false))
        .Move("moth", (0.1f, 0, 0), (0.7f, -1, 0.6f), (1.2f, 0, 1.2f), (1.8f, 1, 0.4f), (2.4f, 0, 0))
        .Scale("moth", Axis.X, (0, 1), (0.2f, 0.3f), (0.4f, 1), (0.6f, 0.3f), (0.8f, 1), (1, 0.3f), (1.2f, 1), (1.4f, 0.3f), (1.6f, 1),
            (1.8f, 0.3f), (2, 1));

    /// <summary>The curtains of the box drop, as if the play were over.</summary>
    public static readonly Animation DropCurtains = new Animation("drop")
        .Scale("", Axis.Y, (0, 1), (0.2f, 1.35f, Ease.OutQuad), (0.4f, 0.85f), (0.6f, 1.1f), (0.8f, 1)).Swing("", 1.5f, 1);

    /// <summary>
    /// A width of -1 mirrors the dress, which reads as a twirl; the head bows from 0.4, when the
    /// dress is back at 1.
    /// </summary>
    public static readonly Animation Curtsy = new Animation("curtsy")
        .Scale("dress", Axis.X, (0, 1), (0.2f, -1), (0.4f, 1), (0.6f, 1.15f), (0.9f, 1)).Rotate("head", (0.4f, 0), (0.65f, 12), (0.95f, 0));

    /// <summary>
    /// Hop and turn both take 0.6, so the wig lands after one whole turn, in the pose it left.
    /// </summary>
    public static readonly Animation WigJumps = new Animation("wig")
        .Hop("", 0, 0.6f, 1).Rotate("", (0, 0), (0.6f, 360));
}
