namespace Pao.Racing;

/// <summary>
/// The pieces of a drawing that may get lost, each with its joke. Those named "loose-..." go at the first good ramp, those named "firm-..."
/// in about every second race.
/// </summary>
static class VehicleParts
{
    const float Mass = 6, LooseAt = 60, FirmAt = 110;

    static readonly PhysicsMaterial2D soft = new(Friction: 0.8f, Bounce: 0.3f);

    public static void LoosenAll(SceneBuilder scene, GameObject vehicle, Artwork drawing, Rig rig)
    {
        foreach (GameObject piece in drawing.GameObject.SelfAndDescendants().ToArray())
            if (piece.Name.StartsWith("loose-") || piece.Name.StartsWith("firm-"))
                Loosen(scene, vehicle, piece, (piece.Name.StartsWith("firm-") ? FirmAt : LooseAt) * rig.Toughness);
    }

    static void Loosen(SceneBuilder scene, GameObject vehicle, GameObject piece, float breaksAt)
    {
        // A body apart from its picture, and behind the others: fingers reach the chicks before it, and through its holes.
        GameObject part = scene.Add(piece.Name, vehicle);
        (part.Position, part.Layer, part.SiblingIndex) = (piece.Position, VehicleBuilder.Layer, 0);
        piece.SetParent(part);
        part.Add<Rigidbody2D>(b => (b.Mass, b.IsSmooth) = (Mass, true));
        RectF area = piece.Need<SpriteRenderer>().Area;
        part.Add<BoxCollider2D>(c => (c.Size, c.Offset, c.Material) = (area.Size * 0.8f, area.Center, soft));
        part.Add<FixedJoint2D>(j =>
        {
            (j.ConnectedBody, j.ConnectedAnchor) = (vehicle.Get<Rigidbody2D>(), new Vector2(part.LocalPosition.X, part.LocalPosition.Y));
            j.BreakForce = Mass * breaksAt;
        });
        part.Add<EffectOnAnyCollision>();
        part.Add<BreakableVehiclePartBehaviour>(p => p.myBreakSound = scene.VehicleSound("part-off"));
        part.Add<LoosePart>(p => GiveJoke(scene, p));
    }

    static void GiveJoke(SceneBuilder scene, LoosePart part)
    {
        switch (part.Name)
        {
            case "loose-shower": // The jet goes on.
                part.spray = Spray(scene, part, "drop", rate: 40, new Vector3(0.9f, 1.3f, 0));
                break;
            case "loose-tail": // It hops on alone.
                (part.hop, part.noise) = (4.5f, scene.VehicleSound("jump"));
                break;
            case "loose-pillow":
                part.spray = Spray(scene, part, "feather", rate: 30, Vector3.Zero);
                break;
            case "firm-nose": // It sneezes.
                (part.hop, part.pause, part.noise) = (3, 1.6f, scene.VehicleSound("sneeze"));
                part.spray = Spray(scene, part, "drop", rate: 5, Vector3.Zero);
                break;
            case "firm-bowl":
                part.spray = Spray(scene, part, "puff", rate: 14, new Vector3(0, 0.3f, 0));
                break;
            case "firm-door":
                part.spray = Spray(scene, part, "bubble", rate: 12, Vector3.Zero);
                break;
            default:
                part.hop = 2;
                break;
        }
    }

    static ParticleSystem Spray(SceneBuilder scene, LoosePart part, string bit, float rate, Vector3 at)
    {
        GameObject place = scene.Add(bit, part.GameObject);
        place.LocalPosition = at;
        return place.Add<ParticleSystem>(p =>
        {
            (p.Sprite, p.SortingOrder, p.PlaysByItself) = (scene.Sprite("Vehicles/bits.svg", bit), PaintOrders.Candy - 1, false);
            p.Rate = rate;
            p.Lifetime = (0.6f, 1.1f);
            p.Speed = (2, 4);
            p.Direction = (40, 140);
            p.Gravity = 5;
            (p.Size, p.Spin, p.SizeOverLife) = ((0.2f, 0.4f), (-120, 120), [0.6f, 1, 0.4f]);
        });
    }
}
