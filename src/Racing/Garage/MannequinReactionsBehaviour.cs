namespace Pao.Racing;

/// <summary>The eldest chick, who tries everything on, and is delighted by it.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(AnimationPlayer))]
public sealed class MannequinReactionsBehaviour : Component
{
    public string idleAnim = ChickMoves.GarageIdle, tapAnim = ChickMoves.GarageTap;
    public string[] helmetAnim = [ChickMoves.Preen, ChickMoves.Twirl], decorAnim = [ChickMoves.Marvel];
    public required Clip[] tapAudio, helmetAudio, decorAudio;

    AnimationPlayer player = null!;

    public void Idle() => player.Play(idleAnim, 0.15f);

    public void ReactToTap() => React(tapAnim, tapAudio);

    public void ReactToHelmet() => React(Chance.Pick(helmetAnim), helmetAudio);

    public void ReactToVehicle() => React(Chance.Pick(decorAnim), decorAudio);

    public void ReactToDecor() => React(Chance.Pick(decorAnim), decorAudio);

    protected override void Awake() => player = Need<AnimationPlayer>().Add(ChickMoves.OfEldest);

    protected override void Start() => Idle();

    void React(string move, Clip[] sounds)
    {
        player.Play(move, 0.08f);
        player.Queue(idleAnim);
        if (sounds.Length > 0) Need<AudioSource>().PlayOneShot(Chance.Pick(sounds));
    }
}
