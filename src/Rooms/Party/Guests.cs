namespace Pao.Rooms.Party;

/// <summary>Who comes to the door. Each is invited to another party.</summary>
static class Guests
{
    static readonly Animation open = new Animation("open").Door("party-door", Axis.X, 0, null);

    static readonly Animation close = new Animation("close").Door("party-door", Axis.X, null, 0);

    /// <summary>What each says, and how it moves meanwhile.</summary>
    static readonly (string Line, float Seconds, Animation Manner)[] all =
    [
        ("guest-walrus", 3.6f, new Animation("paddle")
            .Rotate("", (0, 0), (0.5f, 2.5f), (1.5f, -2.5f), (2, 0))
            .Rotate("guest-arm-1", (0, 0), (0.3f, 28), (0.6f, 0), (0.9f, 28), (1.2f, 0), (2, 0))),
        ("guest-moose", 3.4f, new Animation("greet")
            .Scale("", Axis.Y, (0, 1), (0.25f, 1.03f), (0.5f, 1), (1.6f, 1))
            .Rotate("guest-arm-2", (0, 0), (0.25f, 30), (0.5f, -8), (0.75f, 30), (1, 0), (1.6f, 0))),
        ("guest-snail", 4.4f, new Animation("arrive")
            .Move("", Axis.X, (0, -0.25f), (4.4f, 0.1f))
            .Scale("guest-eyes-3", Axis.Y, (1.6f, 1), (1.9f, 0.1f), (2.2f, 1))),
        ("guest-hedgehog", 3.6f, new Animation("show")
            .Rotate("guest-arm-4", (0, 0), (0.3f, 22), (0.9f, 22), (1.2f, 0), (2.2f, 0))
            .Scale("", Axis.Y, (0, 1), (0.9f, 1.04f), (1.4f, 0.95f), (2.2f, 1))),
    ];

    public static void Invite(SceneBuilder scene, Artwork room)
    {
        GameObject doorway = room.Piece("doorway");
        var door = doorway.Add(new VaravDoor
        {
            _audioDoor = scene.Add("door's sounds", doorway).Add<AudioSource>(),
            _audioCharacter = scene.Add("guest's voice", doorway).Add<AudioSource>(),
            _openAudio = scene.Sound("door-opens"),
            _closeAudio = scene.Sound("door-shuts"),
            _scenes = [.. all.Select((guest, i) => new VaravDoor.BehindDoorScene(room.Piece($"guest-{i + 1}"), guest.Seconds,
                new SimpleAudio(scene.Sound(guest.Line))))],
        }, d => d.Learn(open, close));
        doorway.OnTap(door, d => d.Open());
        foreach ((int i, var guest) in all.Index()) room.Alive($"guest-{i + 1}", guest.Manner);
    }
}
