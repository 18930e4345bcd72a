namespace Pao.Games.ChristmasRace;

/// <summary>
/// Turns a flat picture towards the camera. A few of them turn in each frame, since nothing here moves fast across the view.
/// </summary>
public sealed class Billboard : Component
{
    /// <summary>The vehicle and all on the road.</summary>
    public bool _isItem;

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

    void Turn()
    {
        // The vehicle is there before the game is.
        if (Game.Instance is not { } game) return;
        Vector3 behind = new(0, game.decorationBillboardBendY, -game.decorationBillboardBendZ);
        GameObject.Rotation = Angles.Facing(_isItem
            ? Position + Vector3.Transform(Vector3.UnitZ, _cam.GameObject.Rotation) * game.itemBillboardBend
            : Position - (_cam.Position + behind), Vector3.UnitY);
    }
}
