namespace Pao.Rooms.Bathroom;

/// <summary>The cord that calls the shower.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class ClearWallButton : Component
{
    public required HandPrintWallController handPrintWallController;

    public void OnTouchStart()
    {
        if (handPrintWallController.IsClearingWall) return;
        Need<Animator>().Trigger("Pull");
        Need<AudioSource>().Play();
        handPrintWallController.ClearWall();
    }
}
