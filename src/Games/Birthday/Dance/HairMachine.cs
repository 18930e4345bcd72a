namespace Pao.Games.Birthday;

/// <summary>Sprays the hair of whoever is selected with the next colour. After the last one it is as it was.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class HairMachine : Component
{
    public required GameController party;
    public required List<Color> hairColors;
    public required ParticleSystem mist;

    int _colorIndex;
    bool _running;

    public void StartMachine()
    {
        if (!_running) StartRoutine(Spray());
    }

    protected override void OnEnable()
    {
        _colorIndex = Chance.Next(hairColors.Count - 1);
        _running = false;
    }

    IEnumerator<Wait> Spray()
    {
        _running = true;
        Character guest = party.Guest;
        Need<Animator>().Trigger("StartMachine");
        Need<AudioSource>().Play();
        _colorIndex = (_colorIndex + 1) % (hairColors.Count + 1);
        bool isOwn = _colorIndex == hairColors.Count;
        Color color = isOwn ? Color.White : hairColors[_colorIndex];
        mist.Color = color;
        yield return Wait.Seconds(0.6f);
        mist.Position = guest.Actor.Piece("hat").Position;
        mist.Play();
        yield return Wait.Seconds(1.4f);
        guest.DyeHair(isOwn ? null : color);
        guest.Expression(1.2f, true, Feeling.Surprise, Feeling.Joy);
        _running = false;
    }
}
