namespace Pao.Rooms.Snowfield;

public sealed class BirdController : Component
{
    public required AudioSource birdSound;

    public required GameObject bird;

    public void clickBird()
    {
        playSound();
        bird.Need<Animator>().Trigger("clickBird");
    }

    public void playSound() => birdSound.Play();
}
