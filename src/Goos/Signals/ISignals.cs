namespace Pao.Goos;

/// <summary>A device that names what it will send, so that a test finds what nobody would hear.</summary>
public interface ISignals
{
    IEnumerable<Signal> Signals { get; }
}

/// <summary>A message that has to be heard. No target is one that is found while playing.</summary>
public readonly record struct Signal(GameObject? Target, string Message)
{
    public static IEnumerable<Signal> ToAll(IEnumerable<GameObject> targets, string message = Messages.Activate) =>
        targets.Select(target => new Signal(target, message));

    public bool IsHeard
    {
        get
        {
            string message = Message;
            return Target == null || Target.Components.Any(c => NamedMethods.Exist(c.GetType(), message));
        }
    }
}
