namespace Pao.Games.MakeAFace;

/// <summary>A place of the snowman where one thing can be worn. Places are counted from the middle of the snowman's drawing.</summary>
public sealed class Attachment : Component
{
    const float TurnSeconds = 0.3f;

    public required AttachmentCategory attachmentCategory;
    public required ParticleSystem particles;

    Attachable? _attachable;
    bool _isRotating;

    public void OnAttach(Dictionary<string, object>? obj)
    {
        var template = (GameObject)obj!["Attachment"];
        _attachable = template.Need<Attachable>();
        if (_attachable.attachmentData.attachmentCategory.categoryName != attachmentCategory.categoryName) return;

        GameObject.ClearChildren();
        GameObject worn = template.Copy(GameObject);
        (worn.LocalPosition, worn.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        (GameObject.LocalPosition, GameObject.LocalRotation) =
            (new Vector3(_attachable.xPosition, _attachable.yPosition, 0), Quaternion.Identity);

        EventManager.PlayRandomAudio("Carve");
        if (template.Children.Count == 0) Emit(GameObject.Position);
        foreach (GameObject part in template.Children) Emit(part.Position);
    }

    public void OnReset(Dictionary<string, object>? obj)
    {
        if (GameObject.Children.Count > 0) Emit(GameObject.Position);
        GameObject.ClearChildren();
    }

    public void Rotate()
    {
        if (_attachable is null || _isRotating) return;
        _isRotating = true;
        EventManager.PlayAudio("Rotate");
        GameObject.RotateBy(_attachable.attachmentData.Angle, TurnSeconds, Ease.InOutSine).Then(this, nameof(UpdateRotationIndex));
    }

    public void UpdateRotationIndex() => _isRotating = false;

    protected override void OnEnable()
    {
        EventManager.StartListening(EventManager.OnAttach, OnAttach);
        EventManager.StartListening(EventManager.ResetAllAttachments, OnReset);
    }

    protected override void OnDisable()
    {
        EventManager.StopListening(EventManager.OnAttach, OnAttach);
        EventManager.StopListening(EventManager.ResetAllAttachments, OnReset);
    }

    void Emit(Vector3 position) =>
        EventManager.TriggerEvent(EventManager.EmitParticles, new() { ["position"] = position, ["particles"] = particles });
}
