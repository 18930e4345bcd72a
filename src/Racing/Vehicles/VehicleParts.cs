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
        part.Add(new Rigidbody2D { Mass = Mass, IsSmooth = true });
        RectF area = piece.Need<SpriteRenderer>().Area;
        part.Add(new BoxCollider2D { Size = area.Size * 0.8f, Offset = area.Center, Material = soft });
        part.Add(new FixedJoint2D
        {
            ConnectedBody = vehicle.Get<Rigidbody2D>(),
            ConnectedAnchor = new Vector2(part.LocalPosition.X, part.LocalPosition.Y),
            BreakForce = Mass * breaksAt,
        });
        part.Add<EffectOnAnyCollision>();
        part.Add(new BreakableVehiclePartBehaviour { myBreakSound = scene.VehicleSound("part-off") });
        GiveJoke(scene, part.Add<LoosePart>());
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
        return place.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("Vehicles/bits.svg", bit),
            SortingOrder = PaintOrders.Candy - 1,
            PlaysByItself = false,
            Rate = rate,
            Lifetime = (0.6f, 1.1f),
            Speed = (2, 4),
            Direction = (40, 140),
            Gravity = 5,
            Size = (0.2f, 0.4f),
            Spin = (-120, 120),
            SizeOverLife = [0.6f, 1, 0.4f],
        });
    }
}
