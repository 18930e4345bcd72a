namespace Pao.Games.Gears;

/// <summary>
/// What the last wheel drives. Its drawing says how it moves: "spin" turns with the wheel, "bob" goes up and down, "swing" to and fro, and
/// "surprise" appears when the work is done, in the place of "before".
/// </summary>
public sealed class SillyMachine : Component
{
    const float Height = 0.9f, Swing = 16;

    public required Artwork drawing;
    public required Wheel goal;

    float turned, height;

    public void Surprise()
    {
        if (drawing.Has("before")) drawing.Piece("before").IsActive = false;
        GameObject surprise = drawing.Piece("surprise");
        surprise.IsActive = true;
        surprise.ScaleFrom(0, 0.9f, Ease.OutElastic);
    }

    protected override void Start() => height = drawing.Has("bob") ? drawing.Piece("bob").LocalPosition.Y : 0;

    protected override void Update()
    {
        turned += goal.Speed * Time.Delta;
        float wave = MathF.Sin(MathHelper.ToRadians(turned));
        if (drawing.Has("spin")) drawing.Piece("spin").LocalAngle = turned;
        if (drawing.Has("swing")) drawing.Piece("swing").LocalAngle = Swing * wave;
        if (drawing.Has("bob"))
            drawing.Piece("bob").LocalPosition = drawing.Piece("bob").LocalPosition with { Y = height + Height * wave * wave };
    }
}
