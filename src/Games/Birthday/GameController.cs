using Mox.Kaprio.Analytics;

namespace Pao.Games.Birthday;

/// <summary>The party's master of ceremonies: sends one set away, lets the next one fly in, and knows whom the child plays with.</summary>
public sealed partial class GameController : MonoSingleReference<GameController>
{
    /// <summary>How much a lantern grows while its set is on.</summary>
    const float Chosen = 1.2f;

    /// <summary>How far from a guest something may be let go for them, measured beside a guest of usual size.</summary>
    const float Beside = 0.5f;

    /// <summary>All of them must stay behind what is carried, and behind what stands before the guests.</summary>
    const int GuestsApart = 3;

    /// <summary>Who is dressed, fed and so on. None at first, and again after each meal.</summary>
    public static Character? selectedCharacter;

    public required List<Character> allCharacters;

    /// <summary>The first one is shown at the start.</summary>
    public List<Set> sets = [];

    public required Animator curtains;
    public required GameObject navigationUI;

    /// <summary>The beat of the whole party, which each set's melody joins.</summary>
    public required AudioSource music;

    /// <summary>Lies under the feet of the selected character.</summary>
    public required GameObject spot;

    AudioSource _audioSource = null!;
    bool _inTransit, _inOffscreenSet;
    double enteredAt;

    public Set currentSet { get; private set; } = null!;

    public Set? previousSet { get; private set; }

    /// <summary>False while something goes on in a set that must be seen to its end.</summary>
    public bool CanChangeSet { get; set; } = true;

    public bool IsChanging => _inTransit;

    /// <summary>Whole real seconds since the last change.</summary>
    public float timeInSet => (int)(Time.UnscaledNow - enteredAt);

    /// <summary>The selected character; while there is none, the birthday child.</summary>
    public Character Guest => selectedCharacter != null ? selectedCharacter : allCharacters[0];

    /// <summary>Who stands at this place, or beside it: shoes are put before the feet, and a guest may be hopping.</summary>
    public Character? GuestAt(Vector3 place) =>
        allCharacters.MinBy(character => character.DistanceTo(place)) is { } nearest && nearest.DistanceTo(place) < Beside ? nearest : null;

    /// <summary>Puts one thing back on the guest the child plays with.</summary>
    public void ResetSpecificClothing(ClothingPiece piece) => Guest.ResetClothing(piece);

    /// <summary>Each guest stands before the one who was named earlier, with all that they wear.</summary>
    public void SetCharacterSortingOrders()
    {
        foreach ((int i, Character character) in allCharacters.Index()) character.GameObject.MoveInFront(GuestsApart * i);
    }

    protected override void ReferenceAwake() => _audioSource = GameObject.GetOrAdd<AudioSource>();

    protected override void Start()
    {
        SetCharacterSortingOrders();
        foreach (Set set in sets) set.SavePositions();
        currentSet = sets[0];
        currentSet.GameObject.IsActive = true;
        currentSet.Arrive();
        enteredAt = Time.UnscaledNow;
        ScaleButtons();
        PlayMelody();
        StartRoutine(GetSetsReady());
    }

    protected override void OnDisable()
    {
        allCharacters.Clear();
        selectedCharacter = null;
    }

    protected override void LateUpdate()
    {
        spot.IsActive = selectedCharacter != null;
        if (selectedCharacter != null) spot.Position = selectedCharacter.Position;
    }

    IEnumerator<Wait> GetSetsReady()
    {
        foreach (Set set in sets) yield return Wait.For(set.Need<Artwork>().GetReady());
    }

    void ScaleButtons()
    {
        foreach (Set set in sets)
            if (set.navigationButton is { } button && !set.isOffScreenSet)
                button.ScaleTo(set == currentSet ? Chosen : 1, 0.4f, Ease.OutBack);
    }

    void PlayMelody()
    {
        music.Mute = currentSet.hasOwnMusic;
        if (currentSet.melody is { } melody) melody.PlayInStepWith(music);
    }

    void SendAnalytifcs()
    {
        Analytics.Event("mg_PaoVarav", ("setVisits", currentSet.Name), ("timeInSet", timeInSet));
        enteredAt = Time.UnscaledNow;
    }
}
