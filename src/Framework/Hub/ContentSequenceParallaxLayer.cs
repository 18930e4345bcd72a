namespace Mox.Kaprio.Zuzerovavev;

/// <summary>A layer that lags behind the camera, which makes it look far away. In its own place while the camera is centred.</summary>
public sealed class ContentSequenceParallaxLayer : Component
{
    /// <summary>The share of the camera's way that the layer follows.</summary>
    public float _parallaxXMovement;

    RectTransform? anchorRT;
    Vector2 localStartPos;

    /// <summary>Finds the canvas it belongs to.</summary>
    public void Init()
    {
        for (GameObject? o = GameObject; o is not null; o = o.Parent)
            if (o.Name == "MainCanvas" || o.Name.StartsWith("seq_", StringComparison.Ordinal) || o.Get<ContentSequence>() is not null)
            {
                anchorRT = o.Rect;
                return;
            }
    }

    protected override void Awake()
    {
        localStartPos = new Vector2(LocalPosition.X, LocalPosition.Y);
        Init();
        ContentSequenceManager.OnInitialLayoutDone += Init;
    }

    protected override void OnDestroy() => ContentSequenceManager.OnInitialLayoutDone -= Init;

    protected override void LateUpdate()
    {
        Camera? camera = ContentSequenceManagerCamera.Instance != null ? ContentSequenceManagerCamera.Instance.Camera : Camera.Main;
        if (camera == null || anchorRT == null) return;
        Vector2 centre = anchorRT.WorldRect.Center;
        Vector3 offset = _parallaxXMovement * new Vector3(camera.Position.X - centre.X, camera.Position.Y - centre.Y, camera.Position.Z);
        if (GameObject.Parent is { } parent) offset = Vector3.TransformNormal(offset, Matrix.Invert(parent.WorldMatrix));
        LocalPosition = LocalPosition with { X = localStartPos.X + offset.X, Y = localStartPos.Y };
    }
}

/// <summary>Where the camera looks when the child comes to this sequence. The highest priority wins.</summary>
public sealed class ContentSequenceFocus : Component
{
    public float _centerPriority = 10;

    public float Priority => _centerPriority;
}
