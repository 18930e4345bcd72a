namespace Pao.Racing;

/// <summary>Takes one of several colours or materials, so that neighbours differ.</summary>
public sealed class RandomColorBehaviour : Component
{
    /// <summary>One of the materials, and no tint.</summary>
    public bool isVector;

    public Color[] myColors = [];
    public Material[] myMaterials = [];

    protected override void Start()
    {
        SpriteRenderer picture = Need<SpriteRenderer>();
        if (!isVector) picture.Color = Chance.Pick(myColors);
        else picture.Material = Chance.Pick(myMaterials);
    }
}

/// <summary>Stands a little beside where it was put.</summary>
public sealed class RandomizePosition : Component
{
    /// <summary>The least and the most.</summary>
    public Vector2 offsetX, offsetY, offsetZ;

    protected override void Start() => LocalPosition += new Vector3(Pick(offsetX), Pick(offsetY), Pick(offsetZ));

    static float Pick(Vector2 range) => Chance.Float(range.X, range.Y);
}

/// <summary>Is a little larger or smaller than drawn.</summary>
public sealed class RandomizeSize : Component
{
    /// <summary>Otherwise its height goes with its width.</summary>
    public bool scaleAxisIndependently;

    /// <summary>The least and the most.</summary>
    public Vector2 xSizeMinMax = Vector2.One, ySizeMinMax = Vector2.One;

    public bool randomFlipX;

    protected override void Start()
    {
        float x = Chance.Float(xSizeMinMax.X, xSizeMinMax.Y);
        float y = scaleAxisIndependently ? Chance.Float(ySizeMinMax.X, ySizeMinMax.Y) : x;
        LocalScale = new Vector3(randomFlipX && Chance.OneIn(2) ? -x : x, y, 1);
    }
}
