namespace Pao.Games.Birthday;

/// <summary>Shows one thing after another. Its furniture takes back what is worn.</summary>
public sealed class ClothingRack : Component, ITakesEachFinger
{
    const float TimeToAdmire = 1;

    public required GameController party;

    /// <summary>Rings as something new appears, and as something is put on.</summary>
    public required AudioSource rackAudio, dressingAudio;

    public List<Clothing> _clothes = [];

    int _currentClothing;
    Routine? change;

    public int CurrentClothing => _currentClothing;

    public Clothing Current => _clothes[_currentClothing];

    /// <summary>Something was let go at a place of the world: whoever stands there wears it from now on.</summary>
    public void Drop(Clothing clothing, Vector3 place)
    {
        if (party.GuestAt(place) is { } guest)
        {
            guest.SelectCharacter();
            DressingUtilities.Instance!.ApplySpecificClothing(clothing);
            dressingAudio.Play();
            NextClothing(TimeToAdmire);
            return;
        }
        party.Guest.Expression(0, false, Feeling.Calm);
        NextClothing(0);
    }

    /// <summary>The furniture was touched.</summary>
    public void Knock()
    {
        GameObject.PunchRotation(4, 0.5f);
        rackAudio.Play();
    }

    public void HandOver(Gesture gesture) => Current.ComeAlong(gesture);

    public void NextClothing(float delay)
    {
        change?.Stop();
        Current.GameObject.IsActive = false;
        Advance();
        change = StartRoutine(ShowLater(delay));
    }

    /// <summary>Puts anything but the last thing on.</summary>
    public void RandomClothing()
    {
        int drawn = Chance.Next(Math.Max(1, _clothes.Count - 1));
        _clothes[drawn].clothingType.ApplyClothing(party.Guest);
        if (drawn != _currentClothing) return;
        Current.GameObject.IsActive = false;
        Advance();
        Current.GameObject.IsActive = true;
    }

    public bool CurrentlyWearing()
    {
        Character guest = party.Guest;
        ClothingPiece piece = Current.clothingType;
        return piece == guest.hat || piece == guest.shirt || piece == guest.pants || piece == guest.shoes;
    }

    /// <summary>Also when the set was left while the rack was empty.</summary>
    protected override void OnEnable()
    {
        foreach (Clothing clothing in _clothes) clothing.GameObject.IsActive = clothing == Current;
        Current.LocalScale = Current.originalScale;
    }

    void Advance()
    {
        _currentClothing = (_currentClothing + 1) % _clothes.Count;
        if (CurrentlyWearing()) _currentClothing = (_currentClothing + 1) % _clothes.Count;
    }

    IEnumerator<Wait> ShowLater(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        Clothing next = Current;
        next.GameObject.IsActive = true;
        next.StopTweens(withChildren: true);
        next.LocalScale = next.originalScale;
        next.ScaleFrom(0, 1, Ease.OutElastic);
        rackAudio.Play();
    }
}
