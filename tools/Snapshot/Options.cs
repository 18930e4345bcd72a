namespace Pao.Tools;

/// <summary>The command line: <c>--name value</c> and <c>--switch</c>.</summary>
sealed class Options(string[] arguments)
{
    public string? this[string name] =>
        Array.IndexOf(arguments, name) is >= 0 and var at && at + 1 < arguments.Length ? arguments[at + 1] : null;

    public bool Has(string name) => arguments.Contains(name);
}
