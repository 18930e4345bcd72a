namespace Pao.Racing;

public enum PassengerStatus { standing, sitting }

/// <summary>The face and wings of a chick: it cheers, laughs, screams, and always comes back to looking about.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(AnimationPlayer))]
public sealed class PassengerReactionsBehaviour : Component
{
    public bool disablePassengerReactions;
    public string idleAnim = ChickMoves.Idle, cheerAnim = ChickMoves.Cheer, scaredAnim = ChickMoves.Scared, laughAnim = ChickMoves.Laugh,
        tapAnim = ChickMoves.Tap, sitAnim = ChickMoves.Sit, sitIdleAnim = ChickMoves.SitIdle;

    public required ChickVoices voices;
    public PassengerStatus myStatus;

    AnimationPlayer Player => Need<AnimationPlayer>();

    string IdleName => myStatus == PassengerStatus.sitting ? sitIdleAnim : idleAnim;

    public void PassengerTap() => React(tapAnim, voices.cheerAudio, evenIfDisabled: true);

    public void PassengerLaugh() => React(laughAnim, voices.laughAudio);

    public void PassengerCheer() => React(cheerAnim, voices.cheerAudio);

    public void PassengerScared() => React(scaredAnim, voices.scaredAudio);

    public void PassengerSit()
    {
        myStatus = PassengerStatus.sitting;
        React(sitAnim, null, evenIfDisabled: true);
    }

    public void PassengerReset()
    {
        myStatus = PassengerStatus.standing;
        PassengerIdle();
        Need<AudioSource>().Play();
    }

    public void PassengerIdle()
    {
        Player.Play(IdleName, 0.15f);
        Need<AudioSource>().Clip = voices.idleAudio;
    }

    protected override void Awake() => Player.Add(ChickMoves.All);

    protected override void Start() => PassengerIdle();

    void React(string move, Clip[]? sounds, bool evenIfDisabled = false)
    {
        if (disablePassengerReactions && !evenIfDisabled) return;
        Player.Play(move, 0.08f);
        Player.Queue(IdleName);
        if (sounds is not null) Need<AudioSource>().PlayOneShot(Chance.Pick(sounds));
    }
}

/// <summary>All chicks of a vehicle, or of any other group.</summary>
public sealed class PassengerReactionsController : Component
{
    /// <summary>They cheer and scream now and then for no reason.</summary>
    public bool allowFreeWill = true;

    /// <summary>In seconds.</summary>
    public float passengerLaziness = 5;

    List<PassengerReactionsBehaviour> myPassengers => GameObject.GetAllInChildren<PassengerReactionsBehaviour>();

    public void AllCheer() => myPassengers.ForEach(chick => chick.PassengerCheer());

    public void RandomCheer() => Some().ForEach(chick => chick.PassengerCheer());

    public void RandomScared() => Some().ForEach(chick => chick.PassengerScared());

    protected override void OnEnable()
    {
        if (allowFreeWill) StartRoutine(ReactAtRandom());
    }

    List<PassengerReactionsBehaviour> Some() => myPassengers.FindAll(_ => Chance.Float() > 0.5f);

    IEnumerator<Wait> ReactAtRandom()
    {
        while (true)
        {
            yield return Wait.Seconds(passengerLaziness);
            float mood = Chance.Float();
            if (mood > 0.7f) RandomCheer();
            else if (mood < 0.3f) RandomScared();
        }
    }
}
