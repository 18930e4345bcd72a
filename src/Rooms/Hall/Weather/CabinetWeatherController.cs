/*
 * Opens and shuts a cupboard by turns, and starts or stops one weather with its sound along with
 * the doors. A tap while it is closed moves on to the next entry of both lists; a tap while it is
 * open stops that same entry.
 */
namespace Pao.Rooms.Hall;

/// <summary>A cupboard full of weather: each time it opens, another one comes out.</summary>
public sealed class CabinetWeatherController : Component
{
    public required Animator doorAnim;
    public required AudioSource openDoorSound, closeDoorSound;

    /// <summary>What comes out, and what it sounds like, in the same order.</summary>
    public List<ParticleSystem> weatherConditions = [];
    public List<AudioSource> weatherSounds = [];

    ParticleSystem? currWeather;
    AudioSource? currWeatherSound;
    int currWeatherNum;

    public bool isClosed { get; private set; } = true;

    public void OnCabinetTap() => ToggleDoors();

    protected override void OnDisable() => isClosed = true;

    void ToggleDoors()
    {
        if (isClosed)
        {
            // Counts up before it picks, so with four entries the order is 1, 2, 3, 0. An empty
            // list would divide by zero, so the lists must be filled before the first tap.
            currWeatherNum = (currWeatherNum + 1) % weatherConditions.Count;
            currWeather = weatherConditions[currWeatherNum];
            currWeatherSound = weatherSounds[currWeatherNum];
            doorAnim.Trigger("Open");
            openDoorSound.Play();
            isClosed = false;
            currWeather.Play();
            currWeatherSound.Play();
        }
        else
        {
            doorAnim.Trigger("Close");
            closeDoorSound.Play();
            isClosed = true;
            currWeather?.Stop();
            currWeatherSound?.Stop();
        }
    }
}
