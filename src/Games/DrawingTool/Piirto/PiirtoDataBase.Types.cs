namespace Mox.Kaprio.Piirto;

public abstract partial class PiirtoDataBase
{
    /// <summary>Places on the canvas, from its lower left.</summary>
    public readonly record struct MenuPositions(Vector3 hiddenPosition, Vector3 visiblePosition);

    /// <summary>One that paints, erases or stamps.</summary>
    public sealed class BrushData(string name, BrushType type)
    {
        public readonly string name = name;
        public readonly BrushType type = type;

        /// <summary>Small, normal and large; a stamp has one.</summary>
        public Texture[] textures = [];

        /// <summary>Several prints may lie side by side in one picture: their number, and their lower left corners from 0 to 1.</summary>
        public float countOfTexturesHorizonal = 1, countOfTexturesVertical = 1;
        public Vector2[] texCoords = [];

        /// <summary>Pixels of one print, small to large.</summary>
        public float[] textureSizes = [];

        /// <summary>Which print comes next.</summary>
        public int faceIndex;

        /// <summary>A magic brush takes the next colour after so many pixels.</summary>
        public float colorInterval;
        public Color[] colors = [];
    }

    public enum BrushType { PENCIL_OR_PAINTBRUSH = 0, STAMP = 1, STAMP_TONED = 2, BRUSH_ERASER = 3, SPRAY = 4, MAGIC = 5 }

    public enum BrushIndexNames
    {
        BRUSH_INDEX_PENCIL = 0,
        BRUSH_INDEX_PAINTBRUSH = 1,
        BRUSH_INDEX_SPRAY = 2,
        BRUSH_INDEX_ERASER = 3,
        BRUSH_INDEX_STAMP = 4,
        BRUSH_INDEX_PATTERN_STAMP = 5,
    }

    public enum BrushTypeMenuColorIndex
    {
        PENCIL_MENU_COLOR_INDEX = 0,
        PAINTBRUSH_MENU_COLOR_INDEX = 1,
        SPRAY_MENU_COLOR_INDEX = 2,
        STAMPTONED_MENU_COLOR_INDEX = 3,
    }
}
