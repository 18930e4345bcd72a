namespace Pao.Engine;

/// <summary>A preference too long for the common file: its text, the file that holds it, or both.</summary>
sealed class LargeText(string? text, string? file = null)
{
    public const int MinLength = 4000;
    public const string Ending = ".txt";

    public string? Text = text;
    public string? File = file;
}
