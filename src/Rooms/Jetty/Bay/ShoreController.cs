namespace Pao.Rooms.Jetty;

/// <summary>A shore, and who waits there for the boat.</summary>
public sealed class ShoreController : Component
{
    /// <summary>From the middle of the view: farther away neither the shore nor a boat that lands there is seen.</summary>
    const float OutOfSight = 13;

    public required GameObject passenger;
    public required AudioSource audio;
    public Clip? greeting;

    public bool HasPassenger => passenger.IsActive;

    /// <summary>The boat also lands as soon as the hub opens, while the child is in the kitchen.</summary>
    public void PlayShoreSound()
    {
        audio.Mute = Camera.Main is { } camera && MathF.Abs(camera.Position.X - Position.X) > OutOfSight;
        audio.Play();
    }

    public void HidePassenger()
    {
        audio.PlayOneShot(greeting);
        passenger.IsActive = false;
    }

    public void ShowPassenger()
    {
        audio.PlayOneShot(greeting);
        passenger.IsActive = true;
        passenger.PunchScale(0.25f, 0.7f);
    }
}
