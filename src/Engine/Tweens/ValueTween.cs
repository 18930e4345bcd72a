namespace Pao.Engine;

/// <summary>Hands a changing value to a method. It replaces an older one that feeds the same method.</summary>
sealed class ValueTween<T>(
    EngineObject owner, T from, T to, float seconds, Ease? ease, Action<T> receiver, Func<T, T, float, T> blend, Func<T, T, float> distance)
    : Tween(owner, seconds, ease)
{
    readonly Action<T> receiver = receiver;

    private protected override float Distance => distance(from, to);

    private protected override void Begin() { }

    private protected override void Apply(float share)
    {
        try
        {
            receiver(share == 0 ? from : share == 1 ? to : blend(from, to, share));
        }
        catch (Exception e)
        {
            Log.Error(e, $"{receiver.Method.Name} in a tween of {Target}", Target);
        }
    }

    private protected override bool ChangesSameAs(Tween other) => other is ValueTween<T> value && value.receiver == receiver;

    private protected override bool IsRepeatOf(Tween other) => false;
}
