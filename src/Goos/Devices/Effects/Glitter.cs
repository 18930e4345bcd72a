namespace Pao.Goos;

/// <summary>Turns slowly and twinkles without any rhythm.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class SparkleEffectScript : Component
{
    const float Turn = 15;

    /// <summary>The share of times that it gets darker, not brighter.</summary>
    public float ratio = 0.85f;

    float alpha = 1;
    int frame;
    bool increase;

    protected override void Update()
    {
        if (frame++ % interval == 0) increase = Chance.Float() > ratio;
        alpha = Math.Clamp(alpha + (increase ? speed : -speed), 0, 1);
        Need<SpriteRenderer>().Color = Color.White with { A = (byte)(255 * alpha) };
        GameObject.LocalAngle = (float)(Time.Now * Turn % 360);
    }

    // No scene sets these.

    /// <summary>So many frames it goes on getting brighter or darker.</summary>
    public int interval = 75;

    /// <summary>In a frame.</summary>
    public float speed = 0.025f;
}

/// <summary>Gives one value of its picture's material to animations and tweens.</summary>
public sealed class AnimateShaderProperty : Component
{
    public required Renderer targetImage;
    public string propertyName = "";

    public float Value { get; set; }

    protected override void LateUpdate() => targetImage.OwnMaterial[propertyName] = new Vector4(Value);
}
