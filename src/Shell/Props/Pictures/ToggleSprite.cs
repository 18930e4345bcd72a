namespace Pao.Shell;

/// <summary>
/// Shows one of two pictures, each with its sound:
/// <c>lid.AddOnTap(new ToggleSprite { primarySprite = shut, secondarySprite = open }, t => t.ToggleBetween());</c>
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class ToggleSprite : Component
{
    public Sprite? primarySprite, secondarySprite;
    public Clip? primaryAudio, secondaryAudio;

    /// <summary>It shows the first.</summary>
    public bool state = true;

    public void ToggleBetween()
    {
        if (state) SwitchToSecondary();
        else SwitchToPrimary();
    }

    public void SwitchToPrimary() => Switch(true, primarySprite, primaryAudio);

    public void SwitchToSecondary() => Switch(false, secondarySprite, secondaryAudio);

    public void SetSprite(Sprite? s) => Need<IPictured>().Sprite = s;

    public void PlayAudio(Clip? a)
    {
        AudioSource audioSource = Need<AudioSource>();
        audioSource.Clip = a;
        audioSource.Play();
    }

    void Switch(bool toPrimary, Sprite? sprite, Clip? clip)
    {
        state = toPrimary;
        SetSprite(sprite);
        PlayAudio(clip);
    }
}
