namespace Pao.Games.HideAndSeek;

/// <summary>Somebody far too large for a lamp: they come out of it as if out of a tube, and swell.</summary>
public sealed class Hider : Component
{
    const float Squeezed = 0.2f, Swollen = 1.3f, Stretch = 0.6f;

    /// <summary>Its pivot is the top of the head.</summary>
    public required GameObject head;

    public required GameObject open, caught;

    /// <summary>Of the feet, or the tail, that don't fit in.</summary>
    public Color skin;

    public required Clip laugh;

    public void Laugh()
    {
        Sound.Play(laugh);
        ShowFace(isCaught: true);
    }

    protected override void OnEnable()
    {
        ShowFace(isCaught: false);
        Fit();
    }

    protected override void LateUpdate() => Fit();

    void ShowFace(bool isCaught) => (open.IsActive, caught.IsActive) = (!isCaught, isCaught);

    void Fit()
    {
        float share = LocalPosition.Y / ControllerHidingPlaces.Up;
        head.LocalScale = new Vector3(float.Lerp(Squeezed, Swollen, share));
        head.LocalPosition = new Vector3(0, Stretch * share, 0);
    }
}
