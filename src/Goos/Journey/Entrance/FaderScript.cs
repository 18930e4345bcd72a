namespace Pao.Goos.Journey;

/// <summary>Lets a picture appear or vanish, and tells all who wait for it.</summary>
public sealed class FaderScript : Component
{
    public static event Action<bool>? FadeInImageCompleted, FadeOutImageCompleted;

    public void StartFadeInImage(GameObject image, float duration) => StartRoutine(Fade(image, 1, duration));

    public void StartFadeOutImage(GameObject image, float duration) => StartRoutine(Fade(image, 0, duration));

    static IEnumerator<Wait> Fade(GameObject image, float alpha, float duration)
    {
        yield return Wait.For(image.FadeTo(alpha, duration, Ease.Linear));
        yield return Wait.Frame;
        (alpha > 0 ? FadeInImageCompleted : FadeOutImageCompleted)?.Invoke(true);
    }
}
