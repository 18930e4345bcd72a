namespace Pao.Goos.Journey;

/// <summary>Through it an animation that moves all four lets each of them be heard.</summary>
public sealed class AdhocAnimationSoundScript : Component
{
    public required GameObject bouncyObject, stickyObject, gooeyObject, sturdyObject;

    public void PlayBouncySound() => Play(bouncyObject);

    public void PlayStickySound() => Play(stickyObject);

    public void PlayGooeySound() => Play(gooeyObject);

    public void PlaySturdySound() => Play(sturdyObject);

    static void Play(GameObject goo) => goo.Send(nameof(AudioClipPlayerScript.PlaySound), required: false);
}
