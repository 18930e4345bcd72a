namespace Mox.Kaprio;

/// <summary>Keeps its z axis on an object, and a little or a lot on a second one.</summary>
public sealed class LookAtAndTrackObject : DebuggableKompo
{
    public required GameObject _gameObjectToTrack;
    public GameObject? _mustSeeObject;

    /// <summary>How much the second object counts beside the first.</summary>
    public float _mustSeeObjectWeight = 6;

    public override bool DebugThisClass => false;

    public bool IsMustSeeing => _mustSeeObject != null;

    protected override void Update()
    {
        Vector3 point = _gameObjectToTrack.Position;
        if (_mustSeeObject != null) point = (point + _mustSeeObjectWeight * _mustSeeObject.Position) / (_mustSeeObjectWeight + 1);
        GameObject.LookAt(point);
    }
}
