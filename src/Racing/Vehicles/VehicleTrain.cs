namespace Pao.Racing;

/// <summary>
/// Slices on hinges behind a vehicle: the pieces "trailer-1", "trailer-2"... of its drawing, each with a wheel and a seat.
/// </summary>
static class VehicleTrain
{
    const float Mass = 45, HingeBreaksAt = 24_000, MostTurn = 40;

    static readonly Vector2 size = new(1.2f, 1.1f), hinge = new(0.72f, -0.41f);

    static readonly Wheel wheel = new(-0.2f, -0.9f, 0.4f, 35);

    /// <summary>The wheels of all slices, for the engine.</summary>
    public static List<VehicleTire> Couple(SceneBuilder scene, GameObject vehicle, Artwork drawing, Rig rig)
    {
        var wheels = new List<VehicleTire>();
        GameObject ahead = vehicle;
        for (int i = 1; drawing.Has($"trailer-{i}"); i++)
        {
            GameObject slice = drawing.Piece($"trailer-{i}");
            slice.SetParent(vehicle);
            slice.Layer = VehicleBuilder.Layer;
            var body = slice.Add(new Rigidbody2D { Mass = Mass, IsSmooth = true });
            slice.Add(new BoxCollider2D { Size = size });
            Vector3 joint = ahead.ToLocal(slice.ToWorld(new Vector3(hinge, 0)));
            slice.Add(new HingeJoint2D
            {
                ConnectedBody = ahead.Get<Rigidbody2D>(),
                Anchor = hinge,
                ConnectedAnchor = new Vector2(joint.X, joint.Y),
                Limits = (-MostTurn, MostTurn),
                BreakForce = HingeBreaksAt,
            });
            wheels.Add(VehicleBuilder.AddWheel(slice, drawing.Piece($"trailer-{i}-wheel"), rig, wheel,
                vehicle.Need<VehicleAirController>()));
            vehicle.Need<VehicleAirController>().myTrailers.Add(body);
            var trailer = slice.Add<VehicleTrailer>();
            if (ahead.Get<VehicleTrailer>() is { } before) before.myFollowingTrailer = trailer;
            slice.Add(new BreakableVehiclePartBehaviour { myBreakSound = scene.VehicleSound("part-off") });
            GameObject butter = drawing.Piece($"butter-{i}"), knife = drawing.Piece($"knife-{i}");
            butter.IsActive = knife.IsActive = false;
            butter.LocalScale = new Vector3(0, 1, 1);
            slice.Add(new LoosePart
            {
                hop = 3,
                noise = scene.VehicleSound("jump"),
                butter = butter,
                knife = knife,
                spreading = scene.VehicleSound("butter"),
            });
            drawing.Piece($"bread-{i}").Add(new Wobble { squash = 0.03f, lean = 0.8f });
            ahead = slice;
        }
        return wheels;
    }
}
