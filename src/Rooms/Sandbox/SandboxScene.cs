namespace Pao.Rooms.Sandbox;

/// <summary>The toys' holiday by the sea: mud, sand and a skipping rope, all out of a child's suitcase.</summary>
public sealed class SandboxScene : HubRoom
{
    protected override string Drawing => "sandbox.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.Piece("layer-sky").Add(new Ambience { day = "surf", night = "surf-at-night", volume = 0.4f });
        room.Prop("sun", null, new Animation("dip").Sound(0, "sun")
            .Move("", Axis.Y, (0, 0), (1, -2.2f, Ease.InOutSine), (1.6f, -2.2f), (2.4f, 0.2f, Ease.OutQuad), (2.7f, 0)));
        Bath.Fill(scene, room);
        Beach.Unpack(scene, room);
        Beach.AddHorse(scene, room);
        Beach.AddRushes(room);
        Skipping.Begin(room);
    }
}
