using System.Data;
using Mox.Kaprio.App;

namespace Mox.Kaprio.Papyrus;

/// <summary>Rebuilds its snapshot when its scene wakes, and tells of it at the end of that load.</summary>
public sealed class PapyrusDeserializer : DebuggableKompo
{
    public string _filename = "";

    /// <summary>What the snapshot is rebuilt under.</summary>
    public GameObject? _deserializeTo;

    /// <summary>Shown when there is a snapshot that can't be rebuilt.</summary>
    public GameObject? _placeholder;

    bool _deserialized;

    public override bool DebugThisClass => false;

    /// <summary>Comes with <see cref="_deserializeTo"/> and whether the snapshot was written by the state just left.</summary>
    public SceneEvent<GameObject, bool> OnDeserializeCompleted { get; } = new();

    protected override void Awake()
    {
        if (string.IsNullOrEmpty(_filename)) throw new NoNullAllowedException("Filename cannot be left empty.");
        if (_deserializeTo == null) throw new NoNullAllowedException("Root gameobject needs to be defined.");
        if (PapyrusVault.Exists(_filename))
        {
            _deserialized = PapyrusHierarchyDeserializer.Deserialize(_filename, _deserializeTo);
            if (_placeholder != null) _placeholder.IsActive = !_deserialized;
        }
        AppFlowManager.OnLoadingEnd += Report;
    }

    protected override void OnDestroy() => AppFlowManager.OnLoadingEnd -= Report;

    void Report(AppFlowState? from, AppFlowState to)
    {
        if (!_deserialized) return;
        _deserialized = false;
        OnDeserializeCompleted.Invoke(_deserializeTo!, WasWrittenFor(to));
    }

    bool WasWrittenFor(AppFlowState state)
    {
        state.Parameters.TryGetValue(FrameworkParameter.PAPYRUS_OBJECT_NAME, out IDictionary<string, object?>? written);
        if (written is null) return false;
        written.TryGetValue(PapyrusConstants.STATE_SUBPARAMETER_FILENAME, out string? filename);
        Log($"Analysing values {filename} vs {_filename}");
        return filename == _filename;
    }
}
