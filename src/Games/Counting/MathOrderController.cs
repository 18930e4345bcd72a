namespace Pao.Games.Counting;

/// <summary>
/// Two guests at a long table, one after the other: Vaskon wants carrots, Sirra wants bubblegum, and each wants exactly as many as they
/// say.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed partial class MathOrderController : Component
{
    const float GapAfterWrongPlate = 0.2f, WayToSirra = 26.5f, TimeToSirra = 4;

    public required List<Math_2_Character> chars;
    public required Clip vaskonWantsSound, sirraWantsSound, vaskonHappySound, sirraHappySound, wrongPlateVO;

    /// <summary>One clip for each number, from 1.</summary>
    public required SimpleAudio carrotsNumSound, bubblegumNumSound, countSounds;

    /// <summary>For a plate that nobody asked for there.</summary>
    public required SimpleAudio wrongPlate;

    public required GameKit kit;

    /// <summary>A plate was refused: no other is taken until that is over.</summary>
    public bool wrongSelectedFlag;

    Routine? soundQueue;

    AudioSource Audio => field ??= Need<AudioSource>();

    public static MathOrderController? Instance { get; private set; }

    /// <summary>The first guest is served by following the arm. How many the second wants, a child finds out itself.</summary>
    public Hint? NextMove()
    {
        Math_2_Character? guest = chars.Find(c => c.IsWaiting);
        if (guest is null || !IsInView(guest.completion)) return null;
        MathOrderObject right = guest.plates.Find(p => p.objectCount == guest.orderAmount)!;
        return new Hint(right.GameObject, guest.completion) { IsAnswer = guest.charNum > 0 };
    }

    /// <summary>Whoever taps in vain soon sees a plate being carried, but none that is just being refused.</summary>
    public void ShowCarrying() => kit.hand.Shows(NextMove, () =>
        chars.Find(c => c.IsWaiting) is { } guest && IsInView(guest.completion) && guest.plates.Find(p => p.IsInItsPlace) is { } plate
            ? new Hint(plate.GameObject, guest.completion)
            : null);

    /// <summary>A guest who is tapped says again what they want, or that it was good.</summary>
    public void Greet(int character)
    {
        Character guest = chars[character].charAnimator.Who();
        if (chars[character].IsWaiting) AskFor(character);
        else guest.Show(Feeling.Joy, 1.5f, aloud: !guest.IsExplaining);
    }

    public void Part1Sounds() => AskFor(0);

    /// <summary>Whoever is quick has served her by the time that the view is there.</summary>
    public void Part2Sounds()
    {
        if (chars[1].IsWaiting) AskFor(1);
    }

    public void WrongPlateSound(int character) =>
        Say(character, [wrongPlateVO, .. OrderOf(character)], [GapAfterWrongPlate, 0]);

    public void WrongDragPos()
    {
        StopQueue();
        Audio.Play(wrongPlate);
    }

    public void VaskonHappySound() => Cheer(0, vaskonHappySound);

    public void SirraHappySound() => Cheer(1, sirraHappySound);

    public void GoToSirra() => Camera.Main!.MoveBy(new Vector3(WayToSirra, 0, 0), TimeToSirra).Then(this, nameof(Part2Sounds));

    protected override void OnEnable()
    {
        if (Instance == null) Instance = this;
        Audio.Volume = Character.VoiceVolume;
        for (int i = 0; i < chars.Count; i++)
        {
            chars[i].charNum = i;
            chars[i].SpawnPlateObjects();
        }
        StartRoutine(Begin());
    }

    static bool IsInView(GameObject thing) => MathF.Abs(thing.Position.X - Camera.Main!.Position.X) < 1;

    IEnumerator<Wait> Begin()
    {
        yield return MathChain.UntilSeen;
        Part1Sounds();
    }

    void AskFor(int character)
    {
        Audio.Stop();
        Say(character, OrderOf(character), []);
    }

    Clip?[] OrderOf(int character)
    {
        int amount = chars[character].orderAmount - 1;
        return character == 0
            ? [vaskonWantsSound, carrotsNumSound.audioClips[amount]]
            : [sirraWantsSound, bubblegumNumSound.audioClips[amount]];
    }

    void Say(int character, Clip?[] clips, float[] gaps)
    {
        StopQueue();
        soundQueue = StartRoutine(new AudioQueue(clips, gaps) { Begins = MoveLips }.PlayQueue(Audio));

        void MoveLips(Clip clip)
        {
            if (clip != wrongPlateVO) chars[character].charAnimator.Who().face.Speak(Audio); // That is said by somebody else.
        }
    }

    void Cheer(int character, Clip? clip)
    {
        StopQueue();
        Audio.Clip = clip;
        Audio.Play();
        chars[character].charAnimator.Who().face.Speak(Audio);
    }

    void StopQueue() => soundQueue?.Stop();
}
