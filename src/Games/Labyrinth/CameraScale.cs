namespace Pao.Games.Labyrinth;

/// <summary>Moves the main camera so far back that it sees all that hangs here.</summary>
public sealed class CameraScale : Component
{
    Camera _camera = null!;

    public BoundingBox GetBound()
    {
        var box = new BoundingBox(Position, Position);
        foreach (Renderer renderer in GameObject.GetAllInChildren<Renderer>())
            if (renderer.Get<CameraScaleIgnore>() is null)
                box = BoundingBox.CreateMerged(box, renderer.Bounds);
        return box;
    }

    protected override void Awake() => _camera = Camera.Main!;

    protected override void Start()
    {
        BoundingBox box = GetBound();
        float radius = Vector3.Distance(box.Min, box.Max) / 2, slope = MathF.Tan(MathHelper.ToRadians(_camera.FieldOfView) / 2);
        float distance = radius + radius / slope - Vector3.Distance(_camera.Position, Position);
        _camera.Position = (box.Min + box.Max) / 2 - Vector3.Transform(Vector3.UnitZ, _camera.GameObject.Rotation) * distance;
    }
}

/// <summary>May reach out of the picture.</summary>
public sealed class CameraScaleIgnore : Component;
