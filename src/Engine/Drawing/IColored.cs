namespace Pao.Engine;

/// <summary>A component with a colour that multiplies its picture's; the alpha fades it.</summary>
public interface IColored
{
    Color Color { get; set; }
}
