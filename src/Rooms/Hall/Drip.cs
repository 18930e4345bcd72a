namespace Pao.Rooms.Hall;

/// <summary>Plays the piano with its feet, softly, and only when somebody can see it.</summary>
public sealed class Drip : Component
{
    const float Weight = 0.3f;

    public required PianoController[] steps;

    internal void Land(int step)
    {
        PianoController key = steps[step];
        if (!key.GetIsPressed() && Camera.Main?.WorldToScreen(key.Position).X is > 0 and < Screen.Width)
            key.Need<AudioSource>().PlayOneShot(key.audioClip, Weight);
    }
}
