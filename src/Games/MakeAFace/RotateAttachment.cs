namespace Pao.Games.MakeAFace;

/// <summary>Turns what is worn: a face that stands on its head is another face.</summary>
public sealed class RotateAttachment : Component
{
    Attachable? _attachable;

    public void OnTap()
    {
        _attachable ??= Need<Attachable>();
        EventManager.PlayAudio("Rotate");
        // While it turns, the same turn asked for again adds nothing.
        GameObject.RotateBy(_attachable.attachmentData.Angle, 0.3f, Ease.InOutSine);
    }
}
