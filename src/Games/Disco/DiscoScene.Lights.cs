namespace Pao.Games.Disco;

public sealed partial class DiscoScene
{
    static readonly Color[] beams = [new(245, 142, 108), new(255, 224, 143), new(166, 199, 107)];

    /// <summary>The blaster stands there as if somebody had pushed it in, with the smallest of all on top.</summary>
    static Label AddBlaster(SceneBuilder scene, Artwork hall, AudioSource music)
    {
        GameObject blaster = hall.Piece("blaster");
        var measure = music.GameObject.Add<AudioMeasureCS>();
        for (int i = 1; i <= 2; i++) hall.Piece($"speaker-{i}").Add(new Loudspeaker { measure = measure });
        StageMoves.TeachBlaster(blaster.GetOrAdd<Animator>());
        hall.Prop("blaster", null, new Animation("hop").Sound(0, "scratch").Swing("", 5, 0.8f));

        Character pytt = scene.Friend("pytt", hall.Piece("stand"));
        pytt.Face(right: false);
        LetDance(pytt, music);

        Label display = scene.Number(hall.Piece("display"), Vector3.Zero, 60);
        display.Color = new Color(0x3A, 0x2A, 0x44);
        return display;
    }

    static void AddLights(Artwork hall, DiscoController dancer)
    {
        foreach (GameObject ball in dancer.discoBalls)
        {
            ball.LocalPosition = ball.LocalPosition with { Y = 10 };
            ball.Add(new Sway { Degrees = 4, Seconds = 2.6f });
        }
        dancer.light.LocalPosition = dancer.light.LocalPosition with { Y = 10 };
        for (int i = 0; i < beams.Length; i++) hall.Piece($"beam-{i + 1}").Need<SpriteRenderer>().Color = beams[i];
        StageMoves.TeachLight(dancer.light.GetOrAdd<Animator>());

        dancer.stroboLight.LocalPosition = dancer.stroboLight.LocalPosition with { X = 4 };
        StageMoves.TeachStrobe(dancer.stroboLight.GetOrAdd<Animator>());
        dancer.reflections.Need<SpriteRenderer>().Color = Color.White with { A = 0 };
    }

    static ParticleSystem Snow(SceneBuilder scene, Artwork hall) => Add(scene, hall, "flake", new Vector3(0, 5.8f, 0), new()
    {
        Rate = 45,
        Duration = 3.5f,
        Area = new Vector2(19, 0.5f),
        Sway = 1.2f,
        Gravity = 3,
        Drag = 0.8f,
        Speed = (0.5f, 2),
        Direction = (250, 290),
        Lifetime = (3, 4),
        Size = (0.25f, 0.6f),
        Spin = (-90, 90),
    });

    static ParticleSystem Sparks(SceneBuilder scene, Artwork hall) => Add(scene, hall, "spark", new Vector3(-0.1f, -2.6f, 0), new()
    {
        SingleBurst = 26,
        Duration = 1,
        Drag = 2,
        Speed = (5, 12),
        Direction = (10, 170),
        Lifetime = (0.6f, 1.2f),
        Size = (0.3f, 0.7f),
        SizeOverLife = [0.5f, 1, 0],
        Colors = beams,
    });

    static ParticleSystem Steam(SceneBuilder scene, Artwork hall) => Add(scene, hall, "puff", new Vector3(0, 0.5f, 0), new()
    {
        Rate = 9,
        Duration = 2.5f,
        Area = new Vector2(5, 1),
        Drag = 0.5f,
        Speed = (1, 2),
        Lifetime = (1, 1.8f),
        Size = (0.5f, 1),
        SizeOverLife = [0.4f, 1, 1.3f],
        AlphaOverLife = [0, 0.8f, 0],
    });

    static ParticleSystem Drops(SceneBuilder scene, Artwork hall) => Add(scene, hall, "drop", Vector3.Zero, new()
    {
        Rate = 0,
        Area = new Vector2(1.6f, 0.4f),
        Gravity = 9,
        Speed = (0, 1),
        Lifetime = (0.7f, 1),
        Size = (0.25f, 0.5f),
        SizeOverLife = [0.6f, 1, 1, 0],
    });

    static ParticleSystem Add(SceneBuilder scene, Artwork hall, string piece, Vector3 place, ParticleSystem particles)
    {
        GameObject source = scene.Add(piece + "s");
        source.LocalPosition = place;
        (particles.Sprite, particles.Loops, particles.PlaysByItself) = (hall.Piece(piece).Need<SpriteRenderer>().Sprite, false, false);
        return source.Add(particles);
    }
}
