namespace Pao.Shell;

/// <summary>Fades the whole screen to a colour or from it, each time it is switched on, and can open a scene behind it.</summary>
public sealed class SceneFadeInOut : Component
{
    public enum FadeDirection
    {
        /// <summary>From clear to covered.</summary>
        In,

        Out,
    }

    /// <summary>Covers the screen.</summary>
    public required Image fadeOutUIImage;

    /// <summary>Seconds from one end to the other.</summary>
    public float fadeSpeed = 0.8f;

    public FadeDirection direction;

    public IEnumerator<Wait> Fade(FadeDirection direction)
    {
        float alpha = direction == FadeDirection.Out ? 1 : 0;
        fadeOutUIImage.Enabled = true;
        while (alpha is >= 0 and <= 1)
        {
            SetColorImage(ref alpha, direction);
            yield return Wait.Frame;
        }
        if (direction == FadeDirection.Out) fadeOutUIImage.Enabled = false;
    }

    /// <summary>For a routine of the caller. The scene takes the place of the present one within its state.</summary>
    public IEnumerator<Wait> FadeAndLoadScene(FadeDirection direction, string sceneToLoad)
    {
        yield return Wait.For(Fade(direction));
        if (Mox.Kaprio.App.AppFlowManager.Instance is { CurrentState: not null })
            PAOAppFlowUtils.ChangeSceneInState(SceneUtility.GetScenePathWithName(sceneToLoad));
        else World.Scenes.Load(sceneToLoad);
    }

    public void SetColorImage(ref float alpha, FadeDirection direction)
    {
        Vector4 color = fadeOutUIImage.Color.ToVector4();
        fadeOutUIImage.Color = new Color(color.X, color.Y, color.Z, alpha);
        alpha += Time.Delta / fadeSpeed * (direction == FadeDirection.In ? 1 : -1);
    }

    protected override void OnEnable() => StartRoutine(Fade(direction));
}
