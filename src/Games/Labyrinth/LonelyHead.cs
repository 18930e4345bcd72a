namespace Pao.Games.Labyrinth;

/// <summary>Hops with impatience, and says what is missing when it is tapped.</summary>
public sealed class LonelyHead : Component
{
    public Clip? asks;
    public AudioSource voice = null!;

    float untilHop = 2;

    public void Ask()
    {
        if (!voice.IsPlaying) voice.PlayOneShot(asks);
        Hop();
    }

    protected override void Update()
    {
        untilHop -= Time.Delta;
        if (untilHop <= 0) Hop();
    }

    void Hop()
    {
        untilHop = Chance.Float(2.5f, 5);
        GameObject.PunchPosition(new Vector3(0, 0.5f, 0), 0.7f);
        GameObject.ShakeRotation(9, 0.8f);
    }
}
