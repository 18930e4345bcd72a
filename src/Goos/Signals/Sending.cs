namespace Pao.Goos;

/// <summary>What may be missing or gone hears nothing.</summary>
public static class Sending
{
    /// <param name="required">No listener is an error in the log.</param>
    public static void Send(this GameObject? target, string message, object? argument = null, bool required = true)
    {
        if (target != null) target.SendMessage(message, argument, required);
    }

    public static void Send(this IReadOnlyList<GameObject> targets, string message, object? argument = null, bool required = true)
    {
        for (int i = 0; i < targets.Count; i++) targets[i].Send(message, argument, required);
    }
}
