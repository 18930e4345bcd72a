using Mox.Kaprio.Papyrus;

namespace Mox.Kaprio.Zuzerovavev.Components;

/// <summary>Shows a child who comes back to the hub what was put back there. Stands beside a <see cref="PapyrusDeserializer"/>.</summary>
public sealed class GainFocusOnPapyrusDeserialize : DebuggableKompo
{
    public override bool DebugThisClass => false;

    public void OnDeserializationCompleted(GameObject go, bool wasSerialized)
    {
        if (!wasSerialized) return;
        Log($"Gameobject {go.Name} wants attention.");
        ContentSequenceManagerCamera.Instance!.FocusOn(go);
    }

    protected override void Awake() => Need<PapyrusDeserializer>().OnDeserializeCompleted.AddListener(OnDeserializationCompleted);

    protected override void OnDestroy() => Get<PapyrusDeserializer>()?.OnDeserializeCompleted.RemoveListener(OnDeserializationCompleted);
}
