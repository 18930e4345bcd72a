namespace Pao.Games.UpsideDown;

/// <summary>Lets a background pass for ever: it jumps back each time its pattern has gone by once.</summary>
public sealed class BackgroundScroller : Component
{
    public float scrollSpeed, tileSize;
    public Vector3 startPosition;

    protected override void Start() => startPosition = Position;

    protected override void Update() => Position = startPosition - new Vector3((float)(Time.Now * scrollSpeed % tileSize), 0, 0);
}
