/*
 * Compares IsSinging with its own flag each frame and acts only on a change, so the dance isn't
 * begun anew every frame.
 */
namespace Pao.Games.Moles;

/// <summary>Leads the choir with her whole body.</summary>
public sealed class Conductor : Component
{
    public required WhackAMoleEnd concert;
    public required Character bird;

    bool isLeading;

    protected override void Update()
    {
        if (concert.IsSinging == isLeading) return;
        isLeading = !isLeading;
        if (isLeading) bird.Dance();
        else bird.Rest();
    }
}
