namespace Pao.Engine;

/// <summary>Changes where an object stands, how large it is or how it is turned, and only in its own axes.</summary>
abstract class PlaceTween(EngineObject owner, PlaceProperty property, Axis axes, float seconds, Ease? ease)
    : Tween(owner, seconds, ease)
{
    Axis axes = axes;
    Vector3? written;

    /// <summary>Where the object comes to rest if nothing else happens.</summary>
    public abstract Vector3 Rest { get; }

    protected PlaceProperty Property => property;

    protected Vector3 Current => property.Get(Target);

    /// <summary>The one that was under way when this one began, unless code has moved the object since.</summary>
    protected PlaceTween? Previous { get; private set; }

    /// <summary>False when something else has moved the object since its last step.</summary>
    protected bool IsInCharge
    {
        get
        {
            if (written is not { } value) return HasBegun;
            Vector3 now = property.GetLocal(Target);
            return now.With(axes, value) == now;
        }
    }

    protected void Write(Vector3 value)
    {
        property.Set(Target, axes == Axis.All ? value : Current.With(axes, value));
        written = property.GetLocal(Target);
    }

    protected PlaceTween? FindPrevious()
    {
        PlaceTween? found = null;
        foreach (Tween other in World.Current.Tweens.All)
            if (!other.IsOver && ReferenceEquals(other.Target, Target) && other is PlaceTween { IsInCharge: true } place
                && ChangesSameAs(place))
                found = place;
        return found;
    }

    private protected override bool ChangesSameAs(Tween other) =>
        other is PlaceTween place && place.Property.Part == property.Part && (place.axes & axes) != 0;

    private protected override bool IsRepeatOf(Tween other) =>
        base.IsRepeatOf(other) && other is PlaceTween { IsInCharge: true } place && place.axes == axes && place.Property == property;

    private protected override void Replace(Tween older)
    {
        var place = (PlaceTween)older;
        if (place.IsInCharge && place.Property == property && (place.axes & axes) == axes) Previous = place;
        place.axes &= ~axes;
        if (place.axes == 0) place.Stop();
    }
}
