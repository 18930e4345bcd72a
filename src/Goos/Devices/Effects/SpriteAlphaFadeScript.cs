namespace Pao.Goos;

/// <summary>Fades away with all that belongs to it.</summary>
public sealed class SpriteAlphaFadeScript : Component
{
    const float Usual = 1.5f;

    public void FadeOut() => FadeOut(Usual);

    public void FadeOut(float seconds)
    {
        foreach (SpriteRenderer picture in GameObject.GetAllInChildren<SpriteRenderer>())
            picture.GameObject.FadeTo(0, seconds, Ease.Linear);
    }
}
