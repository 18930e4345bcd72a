namespace Pao.Games.Birthday;

/// <summary>Serves one dish after another from under its lid. A dish that nobody wants goes back, and another one comes.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class FeastTray : MonoSingleReference<FeastTray>, ITakesEachFinger
{
    public required List<FeastFood> foods;
    public required Clip _openLid, _closeLid;

    /// <summary>The dish on the tray, or the next one while there is none.</summary>
    int _foodIndex;

    bool _canPlateNew = true;

    AudioSource Audio => field ??= Need<AudioSource>();
    Animator Animator => field ??= Need<Animator>();

    public FeastFood Food => foods[_foodIndex];

    public bool IsOpen => Animator.IsSet("Open");

    public void PlateNewFood()
    {
        if (!_canPlateNew || Food.IsHeld) return;
        if (IsOpen)
        {
            Close();
            return;
        }
        Food.Enabled = false;
        Food.GameObject.IsActive = true;
        ToggleTray(true);
    }

    public void HandOver(Gesture gesture)
    {
        if (IsOpen) Food.ComeAlong(gesture);
    }

    public void LiftLid(Gesture gesture)
    {
        if (gesture.HasLeft && IsActiveAndEnabled && !IsOpen) PlateNewFood();
    }

    public void Close() => ToggleTray(false);

    /// <summary>The lid is up: the dish can be taken.</summary>
    public void SetFoodActive() => Food.Enabled = true;

    public void SetCanPlate() => _canPlateNew = true;

    /// <summary>The lid comes down.</summary>
    public void DisableOldFood() => Food.Enabled = false;

    /// <summary>The lid is down.</summary>
    public void HideOldFood()
    {
        Food.GameObject.IsActive = false;
        _foodIndex = (_foodIndex + 1) % foods.Count;
    }

    protected override void ReferenceAwake()
    {
        ShuffleFoods();
        _foodIndex = Chance.Next(foods.Count);
    }

    /// <summary>The lid is down whenever the guests come to the table, and what lay under it is served first.</summary>
    protected override void OnEnable()
    {
        _canPlateNew = true;
        foreach (FeastFood food in foods) food.GameObject.IsActive = false;
    }

    /// <summary>Half of them come last, in any order; the others keep theirs.</summary>
    void ShuffleFoods()
    {
        List<FeastFood> drawn = [];
        for (int i = 0; i < foods.Count; i++)
        {
            int at = Chance.Next(foods.Count - i);
            drawn.Add(foods[at]);
            foods.RemoveAt(at);
        }
        foods.AddRange(drawn);
    }

    void ToggleTray(bool open)
    {
        _canPlateNew = false;
        Animator.Set("Open", open);
        Audio.Clip = open ? _openLid : _closeLid;
        Audio.Play();
    }
}
