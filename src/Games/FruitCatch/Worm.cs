namespace Pao.Games.FruitCatch;

/// <summary>
/// He lives in an apple, has a neck of rubber, and never forgets to say thank you. The wasps do.
/// </summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class Worm : Component
{
    const float Snap = 0.09f, Return = 0.55f;

    /// <summary>He thanks for every so many bites.</summary>
    const int Politeness = 5;

    /// <summary>Where a fruit is bitten, from its middle.</summary>
    static readonly Vector3 bitten = new(1, 0.3f, 0);

    public required GameKit kit;
    public required Clip thanks, tut, farewell;

    Vector3 home;
    int bites;

    public void Bite(GameObject fruit)
    {
        StopAllRoutines();
        StartRoutine(Fetch(fruit.ToWorld(bitten)));
        if (++bites % Politeness != 0) return;
        kit.Praise(fruit.Position);
        Say(thanks);
    }

    public void Disapprove()
    {
        Need<Animator>().Play(WormActs.Shock.Name);
        Say(tut);
    }

    public void SayFarewell() => Say(farewell);

    protected override void Awake() => home = Position;

    IEnumerator<Wait> Fetch(Vector3 place)
    {
        Need<Animator>().Play(WormActs.Munch.Name);
        yield return Wait.For(this.MoveTo(place with { Z = home.Z }, Snap, Ease.OutQuad));
        this.MoveTo(home, Return, Ease.OutBack);
    }

    /// <summary>After his farewell nothing is left to say.</summary>
    void Say(Clip? words)
    {
        AudioSource mouth = Need<AudioSource>();
        if (mouth.Clip == farewell) return;
        mouth.Clip = words;
        mouth.Play();
    }
}
