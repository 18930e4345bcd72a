namespace Pao.Games.Moles;

/// <summary>Leads the choir with her whole body, and lends her beak to what is said between the songs.</summary>
public sealed class Conductor : Component
{
    public required WhackAMoleEnd concert;
    public required Character bird;

    bool isLeading, isTalking;

    protected override void Update()
    {
        if (concert.IsSinging != isLeading)
        {
            isLeading = !isLeading;
            if (isLeading) bird.Dance();
            else bird.Rest();
        }
        if (concert.IsTalking == isTalking) return;
        isTalking = !isTalking;
        if (isTalking) bird.face.Speak(concert.Need<AudioSource>());
    }
}
