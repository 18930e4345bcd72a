namespace Pao.Rooms.Jetty;

/// <summary>A shore, and who waits there for the boat.</summary>
public sealed class ShoreController : Component
{
    public required GameObject passenger;
    public required AudioSource audio;
    public Clip? greeting;

    public bool HasPassenger => passenger.IsActive;

    public void PlayShoreSound() => audio.Play();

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
