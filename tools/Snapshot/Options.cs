/*
 * Keeps the raw arguments and reads them on demand. The constructor refuses unknown names at once,
 * while a malformed value throws a Misspelling only when it is asked for; Program turns either
 * into a message and exit code 1.
 */
using System.Globalization;

namespace Pao.Tools;

/// <summary>The command line: <c>--name value</c> and <c>--switch</c>.</summary>
sealed class Options
{
    static readonly string[] known =
    [
        "--list", "--scene", "--level", "--do", "--measure", "--play", "--clumsy", "--monkey", "--seed", "--character", "--places", "--listen",
        "--date", "--window", "--data",
    ];

    readonly string[] arguments;

    public Options(string[] arguments)
    {
        this.arguments = arguments;
        foreach (string name in arguments.Where(argument => argument.StartsWith("--", StringComparison.Ordinal)))
            if (!known.Contains(name)) throw Misspelling.Of("option", name, known);
    }

    public DateTime? Date => this["--date"] is not { } day ? null
        : DateTime.TryParse(day, CultureInfo.InvariantCulture, out DateTime date) ? date
        : throw new Misspelling($"--date takes a day such as 2026-12-24, not '{day}'.");

    public Point Window => (this["--window"] ?? "1280x720") is var size && size.Split('x') is [var width, var height]
        && int.TryParse(width, out int x) && int.TryParse(height, out int y) ? new Point(x, y)
        : throw new Misspelling($"--window takes a size such as 1280x720, not '{size}'.");

    /// <summary>
    /// Takes whatever follows the first occurrence. Null means that the name is absent or comes
    /// last, and only Has tells these two apart, as for a bare --listen.
    /// </summary>
    public string? this[string name] =>
        Array.IndexOf(arguments, name) is >= 0 and var at && at + 1 < arguments.Length ? arguments[at + 1] : null;

    public bool Has(string name) => arguments.Contains(name);

    /// <summary>
    /// The usual number stands in only for a missing value; text that is no number throws.
    /// </summary>
    public int Number(string name, int usual = 0) => this[name] is not { } value ? usual
        : int.TryParse(value, out int number) ? number : throw new Misspelling($"{name} takes a number, not '{value}'.");
}
