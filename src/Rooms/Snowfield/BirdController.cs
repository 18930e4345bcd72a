namespace Pao.Rooms.Snowfield;

public sealed class BirdController : Component
{
    public AudioSource birdSound = null!;

    public GameObject bird = null!;

    public void clickBird()
    {
        playSound();
        bird.Need<Animator>().Trigger("clickBird");
    }

    public void playSound() => birdSound.Play();
}
