namespace Pao.Racing;

static class Numbers
{
    static readonly Color cream = new(0xFF, 0xF7, 0xE6), ink = new(0x3A, 0x2A, 0x44);

    /// <summary>One that can be read on anything.</summary>
    public static Label BrightNumber(this SceneBuilder scene, GameObject under, Vector3 place, float size)
    {
        Label number = scene.Number(under, place, size);
        number.Color = cream;
        number.Outline = size / 12;
        number.OutlineColor = ink;
        number.SortingOrder = 1;
        return number;
    }
}
