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
        chick.Add<Rigidbody2D>(b => (b.Mass, b.IsSmooth) = (Mass, true));
        chick.Add<CircleCollider2D>(c => (c.Radius, c.Offset) = (Height / 2, new Vector2(0, Height / 2)));
        var at = new Vector2(chick.LocalPosition.X, chick.LocalPosition.Y);
        chick.Add<HingeJoint2D>(h =>
        {
            h.ConnectedBody = body;
            h.ConnectedAnchor = at;
            h.Limits = (-MostLean, MostLean);
            h.BreakForce = HingeBreaksAt;
        });
        chick.Add<SpringJoint2D>(s =>
        {
            (s.ConnectedBody, s.Anchor, s.ConnectedAnchor) = (body, new Vector2(0, Height), at + new Vector2(0, Height));
            (s.Distance, s.Frequency, s.Damping) = (0, 2.5f, 0.15f);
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
        chick.AddOnTap<MannequinReactionsBehaviour>(m => m.ReactToTap(), m =>
            (m.tapAudio, m.helmetAudio, m.decorAudio) = (voices.laughAudio, voices.cheerAudio, voices.cheerAudio));
        // The eldest has the lowest voice.
        chick.Need<AudioSource>().Pitch = 0.84f;
        return helmet;
    }

    /// <summary>One that jumps into whatever is sweet.</summary>
    public static GameObject AddDiver(SceneBuilder scene, GameObject above)
    {
        GameObject chick = scene.Add("diver", above);
        chick.IsActive = false;
        chick.Add<Rigidbody2D>(b => b.AngularDrag = 2);
        chick.Add<CircleCollider2D>(c => (c.Radius, c.Offset) = (Height / 2, new Vector2(0, Height / 2)));
        DrawTraveller(scene, chick, PassengerSize, 0);
        chick.OnPress(chick.Need<PassengerReactionsBehaviour>(), p => p.PassengerTap());
        return chick;
    }

    static void DrawTraveller(SceneBuilder scene, GameObject chick, float size, int order)
    {
        Draw(scene, chick, size, order);
        chick.Add<PassengerReactionsBehaviour>(p => p.voices = ChickVoices.Load(scene));
    }

    static HelmetBehaviour Draw(SceneBuilder scene, GameObject chick, float size, int order)
    {
        GameObject soft = scene.Add("soft", chick);
        soft.Add<Wobble>(w =>
        {
            w.frequency = 2.6f;
            w.damping = 0.22f;
            w.hop = 0.035f;
            w.lean = 2.5f;
            w.squash = 0.03f;
        });
        Artwork drawing = scene.Draw("Vehicles/chick.svg", soft, isSeenLater: true);
        drawing.GameObject.LocalScale = new Vector3(size);
        drawing.GameObject.PutAt(order);
        drawing.Piece("eyes").Add<Blinking>();
        return drawing.Piece("helmet").Add<HelmetBehaviour>(h => h.isDriver = size != PassengerSize);
    }
}
