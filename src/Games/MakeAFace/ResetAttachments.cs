namespace Pao.Games.MakeAFace;

/// <summary>A broom that sweeps the snowman clean.</summary>
public sealed class ResetAttachments : Component
{
    public void OnTap() => EventManager.TriggerEvent(EventManager.ResetAllAttachments);
}
