namespace Pao.Games.Birthday;

/// <summary>Takes clothes off again, one kind or all of them, and dresses somebody in the dark.</summary>
[Requires(typeof(AudioSource))]
public sealed class DressingUtilities : MonoSingleReference<DressingUtilities>
{
    const int Some = 8, Many = 40;

    public required GameController party;

    /// <summary>Flies up where clothes vanish.</summary>
    public required ParticleSystem resetClothesParticle;

    public required Clip resetSingle, resetAll;
    public List<ClothingRack> racks = [];
    public required AudioSource randomizeSource;
    public required Animator randomizeAnimator;

    static readonly Hat defaultHat = new();
    static readonly Shirt defaultShirt = new();
    static readonly Pants defaultPants = new();
    static readonly Shoe defaultShoes = new();

    bool _canReset = true, randomizing;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void ResetAllClothes()
    {
        if (!_canReset) return;
        _canReset = false;
        Audio.PlayOneShot(resetAll);
        CallLater(nameof(DelayedEffect), 1);
    }

    public void DelayedEffect()
    {
        Character guest = party.Guest;
        guest.ResetClothing(defaultHat, defaultPants, defaultShirt, defaultShoes);
        Puff(guest.Actor.Piece("body").Position, Many);
        _canReset = true;
    }

    public void ResetHat() => Reset(party.Guest.hat, defaultHat, "hat");

    public void ResetShirt() => Reset(party.Guest.shirt, defaultShirt, "neck");

    public void ResetPants() => Reset(party.Guest.pants, defaultPants, "body");

    public void ResetShoes() => Reset(party.Guest.shoes, defaultShoes, "shadow");

    public void ApplySpecificClothing(Clothing c) => c.clothingType.ApplyClothing(party.Guest);

    public void RandomizeCharacterClothes()
    {
        if (!randomizing && !party.IsChanging) StartRoutine(DressInTheDark());
    }

    /// <summary>The set may have been left in the middle of anything.</summary>
    protected override void OnEnable()
    {
        _canReset = party.CanChangeSet = true;
        randomizing = false;
        CancelCalls();
    }

    void Reset(ClothingPiece? worn, ClothingPiece bare, string place)
    {
        if (worn == bare) return;
        party.ResetSpecificClothing(bare);
        Puff(party.Guest.Actor.Piece(place).Position, Some);
        Audio.PlayOneShot(resetSingle);
    }

    void Puff(Vector3 place, int stars)
    {
        resetClothesParticle.Position = place;
        resetClothesParticle.Emit(stars);
    }

    IEnumerator<Wait> DressInTheDark()
    {
        randomizing = true;
        party.CanChangeSet = false;
        randomizeAnimator.Trigger("LightsOut");
        randomizeSource.Play();
        yield return Wait.Seconds(0.75f);
        foreach (ClothingRack rack in racks)
        {
            rack.RandomClothing();
            rack.dressingAudio.Play();
            yield return Wait.Seconds(0.35f);
        }
        yield return Wait.Seconds(1);
        party.CanChangeSet = true;
        randomizing = false;
    }
}
