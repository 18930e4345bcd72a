namespace Pao.Racing;

static class Upright
{
    /// <summary>Lifts a vehicle with all that hangs on it, and sets it straight and at rest.</summary>
    public static void SetUpright(this GameObject vehicle, Vector3 offset)
    {
        vehicle.Position += offset;
        vehicle.Angle = 0;
        foreach (VehicleTrailer trailer in vehicle.GetAllInChildren<VehicleTrailer>()) trailer.Straighten();
        foreach (Rigidbody2D body in vehicle.GetAllInChildren<Rigidbody2D>()) (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
    }
}
