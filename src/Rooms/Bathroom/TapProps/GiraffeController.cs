namespace Pao.Rooms.Bathroom;

/// <summary>A giraffe who is a lamp. A tap lights her, the next one puts her out.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class GiraffeController : Component
{
    public required GameObject giraffeLight;
    public required AudioSource giraffeHeadSound;

    bool isLit;

    public void OnGiraffeTap()
    {
        isLit = !isLit;
        Need<Animator>().Trigger(isLit ? "giraffeLightOn" : "giraffeLightOff");
        if (isLit)
        {
            giraffeHeadSound.Play();
            giraffeLight.Need<GiraffeLightController>().ToggleLightColor();
        }
        Need<AudioSource>().Play();
    }

    /// <summary>Her animator begins in the dark again.</summary>
    protected override void OnDisable() => isLit = false;
}
