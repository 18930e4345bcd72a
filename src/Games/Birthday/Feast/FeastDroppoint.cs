namespace Pao.Games.Birthday;

/// <summary>The mouth of a guest at the table. Whoever gets nothing for long waves.</summary>
public sealed class FeastDroppoint : Component
{
    /// <summary>Around the mouth.</summary>
    const float Reach = 1.7f;

    public required Character character;
    public float timeToHunger = 12;

    /// <summary>Meals from one burp to the next.</summary>
    public int amountToBurp = 3;

    public required Clip[] burpAudioClips;

    /// <summary>Counts the seconds until the guest waves, for developers.</summary>
    public Label? debugText;

    float hunger;
    int _timesFed;
    Routine? meal;

    public bool IsEating => meal is { IsDone: false };

    /// <summary>A full mouth wants nothing more.</summary>
    public bool Covers(Vector3 place) =>
        !IsEating && Vector2.Distance(new(place.X, place.Y), new(character.Mouth.Position.X, character.Mouth.Position.Y)) < Reach;

    public void Feed(FeastFood food)
    {
        hunger = 0;
        _timesFed++;
        meal = StartRoutine(Eat(food));
    }

    public bool shouldBurp()
    {
        if (_timesFed < amountToBurp) return false;
        _timesFed = 0;
        return true;
    }

    protected override void Start() => timeToHunger *= Chance.Float(1, 1.5f);

    protected override void OnEnable() => hunger = 0;

    protected override void Update()
    {
        if (debugText is not null) debugText.Text = $"{timeToHunger - hunger:00}";
        hunger += Time.Delta;
        if (hunger < timeToHunger) return;
        hunger = 0;
        character.Animator.Trigger("Wave");
    }

    /// <summary>Nobody goes on chewing in another set.</summary>
    protected override void OnDisable()
    {
        if (IsEating) Finish();
    }

    IEnumerator<Wait> Eat(FeastFood food)
    {
        yield return Wait.For(food.EffectRoutine(this));
        LetGo();
    }

    void Finish()
    {
        character.Animator.Set("Eating", false);
        character.Expression(0, false, Feeling.Calm);
        LetGo();
    }

    void LetGo()
    {
        if (GameController.selectedCharacter == character) GameController.selectedCharacter = null;
    }
}
