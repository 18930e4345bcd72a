namespace Pao.Games.ChristmasRace;

/// <summary>
/// Turns a flat picture towards the camera. A few of them turn in each frame, since nothing here moves fast across the view.
/// </summary>
public sealed class Billboard : Component
{
    /// <summary>How little things on the road lean aside with their place in the picture.</summary>
    const float ItemBend = 100;

    /// <summary>What stands beside the road faces a point above and behind the camera.</summary>
    static readonly Vector3 decorationBend = new(0, 2, -25);

    /// <summary>The vehicle and all on the road.</summary>
    public bool isItem;

    public int _updateEvery = 3;

    Camera _cam = null!;
    int _frameTimer;

    protected override void Awake()
    {
        _cam = Camera.Main!;
        _frameTimer = Chance.Next(_updateEvery + 1);
        Turn();
    }

    protected override void LateUpdate()
    {
        if (_frameTimer++ < _updateEvery) return;
        _frameTimer = 0;
        Turn();
    }

    void Turn() => GameObject.Rotation = Angles.Facing(isItem
        ? Position + Vector3.Transform(Vector3.UnitZ, _cam.GameObject.Rotation) * ItemBend
        : Position - (_cam.Position + decorationBend), Vector3.UnitY);
}
