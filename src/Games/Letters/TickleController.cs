namespace Pao.Games.Letters;

/// <summary>A picture that is rubbed laughs.</summary>
[Requires(typeof(PlayMeRandomSound))]
public sealed class TickleController : Component
{
    /// <summary>How far a finger rubs for one laugh, in world units.</summary>
    public float TickleDistance = 0.5f;

    float accumDelta;
    Tween? laugh;

    public void BeginDrag() => accumDelta = 0;

    public void Drag(Gesture gesture)
    {
        accumDelta += gesture.Delta.Length() / Screen.UnitsPerWorldUnit;
        if (accumDelta >= TickleDistance) Laugh();
    }

    public void Laugh()
    {
        if (laugh is { IsDone: false }) return;
        accumDelta = 0;
        Need<PlayMeRandomSound>().Ruvo_Sound_Random_PlayFirstOneShot();
        laugh = GameObject.ShakeRotation(9, 0.7f);
    }
}
