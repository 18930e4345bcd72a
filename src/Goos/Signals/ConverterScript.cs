namespace Pao.Goos;

/// <summary>Turns "on" and "off" into other messages.</summary>
public sealed class ConverterScript : Component, ISignals
{
    public required GameObject target;
    public string activationTo = "";
    public string deactivationTo = "";

    IEnumerable<Signal> ISignals.Signals =>
        new[] { activationTo, deactivationTo }.Where(m => !string.IsNullOrWhiteSpace(m)).Select(m => new Signal(target, m));

    public void Activate() => Send(activationTo);

    public void Deactivate() => Send(deactivationTo);

    void Send(string message)
    {
        if (!string.IsNullOrWhiteSpace(message)) target.Send(message);
    }
}
