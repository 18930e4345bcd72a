namespace Pao.Racing;

public sealed partial class VehicleTire
{
    const float SkidPause = 0.2f, SkidSpeed = 3;

    /// <summary>How many degrees a second roll one world unit a second, for a wheel of radius 1.</summary>
    const float DegreesPerUnit = 50;

    /// <summary>That of the race, if it has one.</summary>
    public GameObject? skidEffectPrefab;

    public bool disableSkidEffects;

    /// <summary>That of the ground below, if it has one of its own.</summary>
    GameObject? overrideSkidEffect;

    bool hasJustSkid;

    /// <summary>Dust flies where the wheel turns faster than it rolls, or slower.</summary>
    /// <param name="direction">1 when it pushes ahead, -1 when it brakes.</param>
    void CheckSkid(int direction)
    {
        if (disableSkidEffects || !isTouchingGround || hasJustSkid) return;
        hasJustSkid = true;
        CallLater(nameof(RecoverFromSkid), SkidPause);
        float radius = Need<CircleCollider2D>().Radius;
        float slip = (Body.AngularVelocity * radius / -DegreesPerUnit - Body.Velocity.X) * direction;
        if (slip > SkidSpeed) ShowEffect(overrideSkidEffect ?? skidEffectPrefab, Position - new Vector3(0, radius * LocalScale.X, 0));
    }

    void RecoverFromSkid() => hasJustSkid = false;
}
