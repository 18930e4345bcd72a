using Mox.Kaprio.Analytics;

namespace Pao.Games.SlidingPuzzle;

/// <summary>Leads from one picture to the next, each mixed up more than the one before, and to the end.</summary>
[Requires(typeof(AudioSource))]
public sealed class SlidingPuzzleGameFlow : Component
{
    /// <summary>Inactive, to be copied.</summary>
    public required List<GameObject> puzzles;

    public int index, shufflesMultiplier = 5;
    public required GameObject nextButton, resetButton, ending, bust;
    public required Character character;
    public required ParticleSystem endParticles;
    public required Clip introClip, outroClip, outroVO, nextPuzzleClip;
    public required GameKit kit;

    /// <summary>Shows how the picture should look.</summary>
    public required SpriteRenderer print;

    /// <summary>Seconds between two taps that mean it.</summary>
    const float Hurry = 0.5f, TimeToConfirm = 2;

    double askedAt = double.NegativeInfinity;
    GameObject puzzle = null!;
    Routine? lastWords;

    Animator CharacterAnimator => field ??= character.Need<Animator>();
    AudioSource CharacterAudio => field ??= character.Need<AudioSource>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public SlidingPuzzleController Puzzle => puzzle.Need<SlidingPuzzleController>();

    bool IsLast => index >= puzzles.Count - 1;

    /// <summary>Hangs up the whole picture.</summary>
    public void SpawnPuzzle()
    {
        puzzle = puzzles[index].Copy(GameObject.Root);
        if (SlidingPuzzleDifficulty.Chosen is { } chosen)
            (Puzzle.timesToShuffle, Puzzle.slidingTimeShuffle) = (chosen.timesToShuffle, chosen.shuffleTime);
        else Puzzle.timesToShuffle = shufflesMultiplier * (index + 2) - 3;
        puzzle.IsActive = true;
        print.Sprite = Puzzle.picture.Whole;
        Log.Info("Spawning a puzzle", this);
    }

    /// <summary>Nobody mixes up pictures on purpose.</summary>
    public void Sneeze()
    {
        Puzzle.StartRoutine(Puzzle.Shuffle(Puzzle.timesToShuffle));
        CharacterAnimator.Set("skipIntro", false);
        CharacterAnimator.Trigger("intro");
        CharacterAudio.Clip = introClip;
        CharacterAudio.Play();
    }

    public void NextPuzzle()
    {
        if (IsLast) return;
        index++;
        Audio.Stop();
        ResetPuzzle();
        resetButton.IsActive = true;
    }

    public void ResetPuzzle()
    {
        Puzzle.picture.Freeze();
        puzzle.Destroy();
        SpawnPuzzle();
        Sneeze();
    }

    public void RestartGame()
    {
        index = 0;
        lastWords?.Stop();
        Audio.Stop();
        ResetPuzzle();
        ending.IsActive = false;
        bust.LocalScale = Vector3.One;
        resetButton.IsActive = true;
        CharacterAnimator.Trigger("skipOutro");
        endParticles.Stop();
        kit.acorns.Begin(puzzles.Count);
    }

    /// <summary>Soon after each scramble, and whenever the child hesitates.</summary>
    public void ShowMoves() => kit.hand.Shows(() => Puzzle.NextMove());

    public void SkipIntro() => CharacterAnimator.Set("skipIntro", true);

    /// <summary>
    /// All that was put together is lost with it. So one tap only asks, as on the way home, and so do many quick ones: it looks like a toy.
    /// </summary>
    public void AskToLeave(GameObject picture)
    {
        double since = Time.Now - askedAt;
        askedAt = Time.Now;
        if (since is > Hurry and < TimeToConfirm)
        {
            Puzzle.BackToMenu();
            return;
        }
        picture.PunchRotation(14, TimeToConfirm);
        Puzzle.PlaySound(Puzzle.wedgedSound);
    }

    public void AskToReset() => resetButton.PunchScale(new Vector3(1.5f, 1.5f, 0));

    public void Complete()
    {
        resetButton.IsActive = false;
        kit.acorns.Add();
        character.Show(Feeling.Joy, 3);
        if (IsLast) End();
        else
        {
            kit.Finish(nextButton);
            Audio.Clip = nextPuzzleClip;
            Audio.Play();
            character.Clap();
        }
        Analytics.Event("minigameEvent",
            ("contentName", GameObject.Scene.Name), ("eventType", "Level Completed"), ("levelNumber", index + 1));
    }

    protected override void Start()
    {
        SpawnPuzzle();
        kit.acorns.Begin(puzzles.Count);
    }

    void End()
    {
        ending.IsActive = true;
        bust.ScaleTo(0, 0.3f, Ease.InBack);
        character.GameObject.IsActive = true;
        lastWords = StartRoutine(new AudioQueue([outroClip, outroVO]) { Begins = MoveLips }.PlayQueue(Audio));
        CharacterAnimator.Trigger("outro");
        endParticles.Play();
        kit.Finish(kit.again);
        GameFlow.NoteFinished();

        void MoveLips(Clip clip)
        {
            if (clip != outroVO) return;
            character.BeQuiet(); // She may be greeting whoever tapped her.
            character.face.Speak(Audio);
        }
    }
}
