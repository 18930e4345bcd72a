namespace Pao.Engine;

/// <summary>A component that shows a sprite, which can be swapped.</summary>
public interface IPictured
{
    Sprite? Sprite { get; set; }
}
