namespace Pao.Shell;

/// <summary>Lets one part of a picture's colour, or its opacity, rise and fall evenly.</summary>
public sealed class PulseSpriteColorChannel : Component
{
    public enum Channel { Red, Green, Blue, Alpha }

    public Channel channel;

    /// <summary>How much it changes in a second; 1 is from nothing to full.</summary>
    public float speed = 1;

    public RangedFloat pulseRange;

    IColored Sprite => field ??= Need<IColored>();

    protected override void Update()
    {
        var color = Vector4.One;
        float value = pulseRange.minValue + PingPong(Time.Now * speed, pulseRange.maxValue - pulseRange.minValue);
        switch (channel)
        {
            case Channel.Red: color.X = value; break;
            case Channel.Green: color.Y = value; break;
            case Channel.Blue: color.Z = value; break;
            case Channel.Alpha: color.W = value; break;
        }
        Sprite.Color = new Color(color);
    }

    /// <summary>Runs up to a length and back again.</summary>
    static float PingPong(double time, float length) => length <= 0 ? 0 : length - (float)Math.Abs(time % (2 * length) - length);
}
