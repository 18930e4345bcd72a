namespace Pao.Racing;

/// <summary>Makes the chicks, who drive and ride along. All have one drawing, so one helmet fits all.</summary>
static class Chick
{
    /// <summary>Of the size that they are drawn in.</summary>
    const float DriverSize = 0.5f, PassengerSize = 0.4f, MannequinSize = 1.15f;

    const float Mass = 0.5f, HingeBreaksAt = 50, MostLean = 28, Height = 0.8f;

    /// <summary>The eldest never leaves the wheel.</summary>
    public static void AddDriver(SceneBuilder scene, GameObject seat, int order) =>
        DrawTraveller(scene, scene.Add("driver", seat), DriverSize, order);

    /// <summary>A body of its own: hard bumps throw it out.</summary>
    public static void AddPassenger(SceneBuilder scene, GameObject seat, int order)
    {
        Rigidbody2D body = seat.GetInParents<Rigidbody2D>()!;
        // Not on the seat itself, which wobbles.
        GameObject chick = scene.Add("passenger", body.GameObject);
        (chick.Position, chick.Layer) = (seat.Position, VehicleBuilder.Layer);
        chick.Add(new Rigidbody2D { Mass = Mass, IsSmooth = true });
        chick.Add(new CircleCollider2D { Radius = Height / 2, Offset = new Vector2(0, Height / 2) });
        var at = new Vector2(chick.LocalPosition.X, chick.LocalPosition.Y);
        chick.Add(new HingeJoint2D
        {
            ConnectedBody = body,
            ConnectedAnchor = at,
            Limits = (-MostLean, MostLean),
            BreakForce = HingeBreaksAt,
        });
        chick.Add(new SpringJoint2D
        {
            ConnectedBody = body,
            Anchor = new Vector2(0, Height),
            ConnectedAnchor = at + new Vector2(0, Height),
            Distance = 0,
            Frequency = 2.5f,
            Damping = 0.15f,
        });
        DrawTraveller(scene, chick, PassengerSize, order);
        chick.Add<DroppablePassengerBehaviour>();
    }

    /// <summary>The eldest in the garage, who tries everything on.</summary>
    public static HelmetBehaviour AddMannequin(SceneBuilder scene, Artwork room, Vector3 place)
    {
        GameObject chick = scene.Add("mannequin", room.GameObject);
        chick.LocalPosition = place;
        HelmetBehaviour helmet = Draw(scene, chick, MannequinSize, 1);
        var voices = ChickVoices.Load(scene);
        chick.AddOnTap(new MannequinReactionsBehaviour
        {
            tapAudio = voices.laughAudio,
            helmetAudio = voices.cheerAudio,
            decorAudio = voices.cheerAudio,
        }, m => m.ReactToTap());
        // The eldest has the lowest voice.
        chick.Need<AudioSource>().Pitch = 0.84f;
        return helmet;
    }

    /// <summary>One that jumps into whatever is sweet.</summary>
    public static GameObject AddDiver(SceneBuilder scene, GameObject above)
    {
        GameObject chick = scene.Add("diver", above);
        chick.IsActive = false;
        chick.Add(new Rigidbody2D { AngularDrag = 2 });
        chick.Add(new CircleCollider2D { Radius = Height / 2, Offset = new Vector2(0, Height / 2) });
        DrawTraveller(scene, chick, PassengerSize, 0);
        chick.OnPress(chick.Need<PassengerReactionsBehaviour>(), p => p.PassengerTap());
        return chick;
    }

    static void DrawTraveller(SceneBuilder scene, GameObject chick, float size, int order)
    {
        Draw(scene, chick, size, order);
        chick.Add(new PassengerReactionsBehaviour { voices = ChickVoices.Load(scene) });
        chick.Add<TouchArea>();
    }

    static HelmetBehaviour Draw(SceneBuilder scene, GameObject chick, float size, int order)
    {
        GameObject soft = scene.Add("soft", chick);
        soft.Add(new Wobble
        {
            frequency = 2.6f,
            damping = 0.22f,
            hop = 0.035f,
            lean = 2.5f,
            squash = 0.03f,
        });
        Artwork drawing = scene.Draw("Vehicles/chick.svg", soft, isSeenLater: true);
        drawing.GameObject.LocalScale = new Vector3(size);
        drawing.GameObject.PutAt(order);
        drawing.Piece("eyes").Add<Blinking>();
        return drawing.Piece("helmet").Add(new HelmetBehaviour { isDriver = size != PassengerSize });
    }
}
