using Pao.Shell.Media;

namespace Pao.Rooms.LivingRoom;

/// <summary>
/// What a tap on the story book means. Small hands tap three times, and each time another part has come up under them: quick taps in a row
/// count as one.
/// </summary>
public sealed class BookTouch : Component
{
    const float Hurry = 0.6f;

    public required VistraAudioStream story;

    double last = double.NegativeInfinity;

    public void Open()
    {
        if (IsNew()) story.OpenBook();
    }

    public void Play()
    {
        if (IsNew()) story.OnPlayButtonPressed();
    }

    public void Pause()
    {
        if (IsNew()) story.PauseAudio();
    }

    public void Close()
    {
        if (IsNew()) story.OnStopButtonPressed();
    }

    bool IsNew()
    {
        bool isNew = Time.Now - last > Hurry;
        last = Time.Now;
        return isNew;
    }
}
