/*
 * Carries an object along a spline that lies in the space of lineOwner or, without one, of the
 * property. Begin may lead the line from where the object stands; Apply works out the place anew
 * at each step, so the object follows a lineOwner that moves.
 */
namespace Pao.Engine;

/// <summary>Moves an object along a line, which may itself hang on something that moves.</summary>
sealed class PathTween(
    EngineObject owner, PlaceProperty property, Spline line, GameObject? lineOwner, float seconds, Ease? ease, bool fromHere, bool turns)
    : PlaceTween(owner, property, Axis.All, seconds, ease)
{
    /// <summary>
    /// Begin may replace the other line; this one stays as given, to begin from and to tell repeats
    /// by.
    /// </summary>
    readonly Spline givenLine = line;
    Spline line = line;

    public override Vector3 Rest => PositionAt(1);

    private protected override float Distance => line.Length;

    private protected override void Begin()
    {
        if (fromHere) line = givenLine.StartingFrom(lineOwner is null ? Current : lineOwner.ToLocal(Current));
    }

    private protected override void Apply(float share)
    {
        Write(PositionAt(share));
        if (!turns) return;
        Vector3 ahead = line.DirectionAt(share);
        Target.Angle = Angles.Of(lineOwner is null ? ahead : Vector3.TransformNormal(ahead, lineOwner.WorldMatrix));
    }

    private protected override bool IsRepeatOf(Tween other) => base.IsRepeatOf(other) && ((PathTween)other).givenLine == givenLine;

    Vector3 PositionAt(float share)
    {
        Vector3 place = line.PositionAt(share);
        // ToWorld gives a place in the world, so a lineOwner needs a property in world space.
        return lineOwner is null ? place : lineOwner.ToWorld(place);
    }
}
