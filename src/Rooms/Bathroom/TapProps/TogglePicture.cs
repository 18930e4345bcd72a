/*
 * Each toggle flips the number between 1 and 2 and shows that picture, so the first one brings
 * pic_2; the sound is optional.
 */
namespace Pao.Rooms.Bathroom;

/// <summary>A frame with two pictures.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class TogglePicture : Component
{
    public Sprite? pic_1, pic_2;

    int currentPicNum = 1;

    public void TogglePic()
    {
        currentPicNum = currentPicNum == 1 ? 2 : 1;
        Need<SpriteRenderer>().Sprite = currentPicNum == 1 ? pic_1 : pic_2;
        Get<AudioSource>()?.Play();
    }
}
