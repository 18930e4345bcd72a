namespace Pao.Games.Climbing;

/// <summary>The top: somebody celebrates while the eaten apples rain down, and then it can begin anew.</summary>
[Requires(typeof(AudioSource))]
public sealed class StretchyEndController : Component
{
    public static StretchyEndController instance = null!;

    const string Celebrate = "celebrate";

    /// <summary>Seconds: of the fanfare, between two cores, and until the button comes.</summary>
    const float ToHearFanfare = 2, BetweenCores = 0.15f, ToRest = 1;

    public required GameKit kit;

    /// <summary>Who celebrates, and what lies there until then.</summary>
    public required GameObject endNupsa, endBall;

    public required Character pytt;
    public required GameObject playAgainButton, eatenApple, spawnPoint;
    public required Clip spawnSound, fanfareSound, outroVO;
    public List<GameObject> eatenApples = [];

    AudioSource Audio => field ??= Need<AudioSource>();
    Animator Animator => field ??= endNupsa.Need<Animator>();

    public void EndSequence()
    {
        StartRoutine(CountApples());
        Animator.Trigger(Celebrate);
    }

    public void CleanEndArea()
    {
        foreach (GameObject core in eatenApples) core.Destroy();
        eatenApples.Clear();
        endNupsa.IsActive = false;
        endBall.IsActive = true;
        StretchyGameController.instance.Player.IsActive = true;
        StretchyCharacterController.instance.InitCharController();
    }

    protected override void Start() => instance = this;

    IEnumerator<Wait> CountApples()
    {
        StretchyGameController game = StretchyGameController.instance;
        Audio.PlayOneShot(fanfareSound);
        yield return Wait.Seconds(ToHearFanfare);
        for (; game.score > 0; game.score--)
        {
            DropCore();
            Audio.PlayOneShot(spawnSound);
            if (Chance.OneIn(5)) Animator.Trigger(Celebrate);
            yield return Wait.Seconds(BetweenCores);
        }
        kit.Celebrate();
        yield return Wait.Seconds(ToRest);
        kit.Offer(playAgainButton);
        pytt.Say(outroVO);
    }

    void DropCore()
    {
        Vector3 place = spawnPoint.Position;
        GameObject core = eatenApple.Copy(spawnPoint, place with { X = Chance.Next(-8, 8) });
        core.LocalAngle = Chance.Next(-90, 90);
        core.IsActive = true;
        eatenApples.Add(core);
    }
}
