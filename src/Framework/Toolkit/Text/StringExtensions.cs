using Microsoft.Xna.Framework.Input;

namespace Mox.Kaprio;

public static class StringExtensions
{
    /// <summary>Where a character stands for the nth time at or after an index; -1 when it doesn't.</summary>
    public static int IndexOfNth(this string currentString, char character, int startIndex, int nth)
    {
        if (nth < 1 || startIndex < 0) return startIndex;
        int found = startIndex - 1;
        for (int i = 0; i < nth; i++)
            if (found + 1 > currentString.Length || (found = currentString.IndexOf(character, found + 1)) < 0)
                return -1;
        return found;
    }
}

public static class KeyboardUtils
{
    public static string GetHumanReadableString(Keys keyCode) => keyCode switch
    {
        >= Keys.NumPad0 and <= Keys.NumPad9 => (keyCode - Keys.NumPad0).ToString(),
        Keys.OemMinus => "-",
        Keys.OemPlus => "+",
        Keys.Enter => "return",
        _ => keyCode.ToString().ToLowerInvariant(),
    };
}
