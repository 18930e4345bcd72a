namespace Pao.Games.MakeAFace;

/// <summary>A drawer. Whoever opens it gets something else than the last time.</summary>
public sealed class Attach : Component
{
    public required AttachmentCategory attachmentCategory;

    GameObject? _currentAttachment;

    public void OnTap()
    {
        List<GameObject> items = attachmentCategory.items;
        List<GameObject> candidates = items.FindAll(item => item != _currentAttachment);
        // The only thing in a drawer comes out again and again.
        _currentAttachment = candidates.Count == 0 ? items[0] : candidates[Chance.Next(Math.Max(1, items.Count - 1))];
        EventManager.TriggerEvent(EventManager.OnAttach, new() { ["Attachment"] = _currentAttachment });
    }
}
