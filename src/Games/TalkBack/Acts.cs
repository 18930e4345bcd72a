/*
 * Builds the echo's movements as keyframes on named parts and wires them into an animator as
 * states. Teach adds the seven states: four acts lead back to Idle without a trigger, while Listen
 * waits for RecordingOver and Talk for TalkingOver, which the controllers fire. The four acts also
 * call PumloController by method name at set times, to clear isAnimating and, in one of them, to
 * sound a kiss. Sing, Yodel, Glow and Puff stand apart from these states.
 */
namespace Pao.Games.TalkBack;

/// <summary>How the echo moves in each of its seven states, and how the mountains answer.</summary>
public static class Acts
{
    /// <summary>
    /// Animator.CurrentState is compared with these names, so each must be the one under which
    /// Teach adds the state.
    /// </summary>
    public const string Idle = "Idle", Jump = "Jump", Nose = "Nose", Kiss = "Kiss", Cheek = "Cheek", Listen = "Listen", Talk = "Talk";

    public const string RecordingOver = "RecordingOver", TalkingOver = "TalkingOver";

    const float Fade = 0.15f;

    /// <summary>
    /// First and last keys are equal, so the loop closes without a jerk; the left ear twitches once
    /// in 2.8 seconds, between 2 and 2.3.
    /// </summary>
    static readonly Animation idle = new Animation("idle")
        .Scale("figure", Axis.Y, (0, 1), (1.4f, 1.02f), (2.8f, 1)).Rotate("head", (0, -1.5f), (1.4f, 1.5f), (2.8f, -1.5f))
        .Rotate("ear-left", (0, 0), (2, 0), (2.15f, 12), (2.3f, 0), (2.8f, 0)).Loop();

    /// <summary>Down into the horn, and out of it like a cork.</summary>
    static readonly Animation jump = new Animation("jump")
        .Move("figure", Axis.Y, (0, 0), (0.22f, -3, Ease.InQuad), (0.4f, -3.1f), (0.62f, 0.9f, Ease.OutQuad), (0.85f, 0, Ease.InQuad),
            (1.1f, 0))
        .Scale("figure", Axis.X, (0, 1), (0.16f, 0.66f), (0.42f, 0.66f), (0.55f, 0.92f), (0.85f, 1.06f), (1.1f, 1))
        .Move("hand-left", Axis.Y, (0.35f, 0), (0.6f, 0.7f), (0.85f, 0)).Move("hand-right", Axis.Y, (0.35f, 0), (0.6f, 0.7f), (0.85f, 0))
        .Squash("horn", 0.3f, 0.05f).Happy(0.4f, 1.1f).Ends(1.1f);

    static readonly Animation nose = new Animation("nose")
        .Scale("nose", (0, 1), (0.08f, 0.7f), (0.25f, 1.7f, Ease.OutBack), (0.6f, 1.5f), (0.75f, 0.85f), (0.9f, 1))
        .Rotate("head", (0, 0), (0.1f, 5), (0.3f, -6), (0.6f, 4), (0.9f, 0))
        .Scale("eyes", (0, 1), (0.2f, 1.25f), (0.7f, 1.25f), (0.9f, 1)).Ends(0.95f);

    /// <summary>
    /// MouthAnim passes no clip, so the sound comes from here: KissSound at 0.42, just before the
    /// mouth is biggest at 0.5.
    /// </summary>
    static readonly Animation kiss = new Animation("kiss")
        .Swap("mouth-kiss", "mouth", 1)
        .Scale("mouth-kiss", (0, 0.5f), (0.35f, 0.8f), (0.5f, 1.5f, Ease.OutBack), (0.7f, 1.1f), (1, 0.8f))
        .Scale("head", (0, 1), (0.35f, 0.96f), (0.5f, 1.1f, Ease.OutBack), (0.8f, 1.02f), (1, 1))
        .At(0.42f, nameof(PumloController.KissSound)).Ends(1.05f);

    static readonly Animation cheek = new Animation("cheek")
        .Rotate("head", (0, 0), (0.12f, 7), (0.3f, -7), (0.48f, 7), (0.66f, -7), (0.9f, 0))
        .Scale("cheek-left", (0, 1), (0.2f, 1.35f), (0.9f, 1)).Scale("cheek-right", (0, 1), (0.2f, 1.35f), (0.9f, 1))
        .Swap("mouth-open", "mouth", 1).Happy(0, 1).Ends(1);

    /// <summary>
    /// The ears swing against each other: at 0.5 the left one is at 1.4 while the right one is at
    /// 1.2.
    /// </summary>
    static readonly Animation listen = new Animation("listen")
        .Scale("ear-left", (0, 1.2f), (0.5f, 1.4f), (1, 1.2f)).Scale("ear-right", (0, 1.4f), (0.5f, 1.2f), (1, 1.4f))
        .Rotate("head", (0, -5), (1, -8), (2, -5)).Scale("eyes", (0, 1.15f)).Scale("mouth", (0, 0.5f)).Loop();

    static readonly Animation talk = new Animation("talk")
        .Swap("mouth", "mouth-open", 0)
        .Rotate("head", (0, -4), (0.3f, 4), (0.6f, -4)).Move("head", Axis.Y, (0, 0), (0.15f, 0.1f), (0.3f, 0), (0.45f, 0.1f), (0.6f, 0))
        .Rotate("hand-left", (0, 0), (0.3f, 14), (0.6f, 0)).Rotate("hand-right", (0, -14), (0.3f, 0), (0.6f, -14))
        .Scale("ear-left", (0, 1), (0.3f, 0.92f), (0.6f, 1)).Scale("ear-right", (0, 0.92f), (0.3f, 1), (0.6f, 0.92f)).Loop();

    public static void Teach(Animator echo)
    {
        echo.State(Idle, idle);
        foreach ((string state, Animation act) in ((string, Animation)[])[(Jump, jump), (Nose, nose), (Kiss, kiss), (Cheek, cheek)])
            echo.State(state, act).To(Idle).Fade(Fade);
        // PumloMicrophoneController fires RecordingOver when it stops; Recorder doesn't, and turns
        // the echo to Talk itself.
        echo.State(Listen, listen).To(Talk).When(RecordingOver).Fade(Fade);
        echo.State(Talk, talk).To(Idle).When(TalkingOver).Fade(Fade);
    }

    public static Animation Yodel(int mountain) => Sing(mountain).Sound(0, $"yodel-{mountain}");

    /// <summary>
    /// The number picks the parts by name: 2 moves mountain-mouth-2 and mountain-eyes-2.
    /// </summary>
    public static Animation Sing(int mountain) => new Animation("yodel").Squash("", 0, 0.03f)
        .Scale($"mountain-mouth-{mountain}", (0, 1), (0.12f, 1.9f, Ease.OutBack), (0.45f, 1.5f), (0.6f, 2.1f), (1.1f, 1.9f), (1.3f, 1))
        .Move($"mountain-eyes-{mountain}", Axis.Y, (0, 0), (0.12f, 0.08f), (1.1f, 0.08f), (1.3f, 0));

    public static readonly Animation Glow = new Animation("glow").Sound(0, "la")
        .Scale("", (0, 1), (0.2f, 1.25f, Ease.OutBack), (0.7f, 1.15f), (1, 1));

    public static readonly Animation Puff = new Animation("puff").Sound(0, "pop").Squash("", 0, 0.25f)
        .Move("", Axis.X, (0, 0), (0.3f, 0.6f, Ease.OutQuad), (1.2f, 0));

    /// <summary>
    /// The two pairs of eyes change places at the first time and back at the second: jump has happy
    /// eyes from 0.4 until it ends at 1.1.
    /// </summary>
    static Animation Happy(this Animation animation, float from, float to) => animation
        .Show("eyes", (from, false), (to, true)).Show("eyes-happy", (from, true), (to, false));

    /// <summary>
    /// Without this call isAnimating would stay true after an act has run out, and Recorder would
    /// stay deaf until the next Turn, as IsDeaf keeps pushing deafUntil ahead. Turn clears the flag
    /// itself for an act that is cut short.
    /// </summary>
    static Animation Ends(this Animation animation, float time) => animation.At(time, nameof(PumloController.ResetAnimState));
}
