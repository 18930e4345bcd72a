using Mox.Kaprio.Analytics;

namespace Pao.Games.JuiceBar;

/// <summary>Counts the points of the last game up, faster and faster, while the juice rises in a glass.</summary>
[Requires(typeof(AudioSource))]
public sealed class ScoreCounter : Component
{
    const float StartDelay = 1;

    /// <summary>Seconds from one point to the next.</summary>
    public float delayBetweenIncrement = 0.3f;

    /// <summary>Each wait is <see cref="increasePercent"/> of the one before.</summary>
    public bool increasingSpeed = true;

    public float increasePercent = 0.93f;
    public required Clip countingSound, fanfareSound, blooperSound, wellDoneVO, noScoreVO;

    /// <summary>Says how it went.</summary>
    public required Character host;

    public required Label scoreTextMesh;
    public Label? scoreTextUI;

    /// <summary>Where it stands, the juice stands.</summary>
    public required GameObject juiceMask;

    public required GameObject maskStart, maskEnd;

    AudioSource Audio => field ??= Need<AudioSource>();

    public int score { get; private set; }

    public SceneEvent OnFanfare { get; } = new();

    /// <summary>All was counted, heard and said.</summary>
    public SceneEvent OnDone { get; } = new();

    public float CalculateCountingTime(int steps)
    {
        float sum = 0, wait = delayBetweenIncrement;
        for (int i = 0; i < steps; i++) sum += wait *= increasePercent;
        return sum;
    }

    protected override void Start()
    {
        score = JuiceBarController.TakeScore();
        Analytics.Event("mg_JuiceBar", ("score", score));
        Log.Info("Score counting, here!");
        StartRoutine(Count());
        juiceMask.Position = maskStart.Position;
    }

    IEnumerator<Wait> Count()
    {
        yield return Wait.Seconds(StartDelay);
        if (score <= 0) yield return Wait.For(PlayToEnd(blooperSound));
        else
        {
            StartRoutine(Raise(CalculateCountingTime(score)));
            for (int i = 0; i <= score; i++)
            {
                scoreTextMesh.Text = $"{i}";
                if (scoreTextUI != null) scoreTextUI.Text = $"{i}";
                Audio.PlayOneShot(countingSound);
                if (increasingSpeed) delayBetweenIncrement *= increasePercent;
                yield return Wait.Seconds(delayBetweenIncrement);
            }
            OnFanfare.Invoke();
            yield return Wait.For(PlayToEnd(fanfareSound));
        }
        host.Say(score > 0 ? wellDoneVO : noScoreVO);
        yield return Wait.Until(() => !host.IsTalking);
        OnDone.Invoke();
    }

    IEnumerator<Wait> PlayToEnd(Clip? clip)
    {
        Audio.Clip = clip;
        Audio.Play();
        yield return Wait.Until(() => !Audio.IsPlaying);
    }

    IEnumerator<Wait> Raise(float seconds)
    {
        for (float share = 0; share < 1;)
        {
            share = MathF.Min(1, share + Time.Delta / seconds);
            juiceMask.Position = Vector3.Lerp(maskStart.Position, maskEnd.Position, share);
            yield return Wait.Frame;
        }
    }
}
