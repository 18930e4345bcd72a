namespace Pao.Engine;

/// <summary>What all drawings have in common, beside the program: their colours and the shapes they share.</summary>
static class ArtFiles
{
    public static string SharedShapes => PathOf("shared.svg");
    public static string Colours => PathOf("palette.txt");
    public static string Missing => PathOf("missing.svg");

    static string PathOf(string name) => AppFiles.PathOf("Drawings", name);
}
