namespace Pao.Games.Birthday;

/// <summary>A toy that squeaks. Nobody keeps their face at that.</summary>
[Requires(typeof(AudioSource))]
public sealed class PhotoshootFaceSelector : Component
{
    public required GameController party;
    public required Feeling[] expressionTypes;

    Feeling _lastExpression;

    public void RandomExpression()
    {
        _lastExpression = Chance.Pick(Array.FindAll(expressionTypes, face => face != _lastExpression));
        party.Guest.Expression(0, false, _lastExpression);
        Need<AudioSource>().Play();
        GameObject.PunchScale(-0.2f, 0.5f);
    }

    protected override void OnDisable()
    {
        foreach (Character guest in party.allCharacters) guest.Expression(0, false, Feeling.Calm);
    }
}
