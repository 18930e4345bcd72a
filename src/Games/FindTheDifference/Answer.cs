namespace Pao.Games.FindTheDifference;

/// <summary>Lets the same thing of both pictures shake together, whichever was touched.</summary>
sealed class Answer : Component
{
    public GameObject[] things = [];
    public required Clip sound;

    /// <summary>In degrees.</summary>
    public float turn = 4;

    public void Give()
    {
        Sound.Play(sound);
        foreach (GameObject thing in things) thing.PunchRotation(turn, 0.7f);
    }
}
