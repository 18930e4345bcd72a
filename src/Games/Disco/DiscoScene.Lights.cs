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

    static ParticleSystem Snow(SceneBuilder scene, Artwork hall) => Add(scene, hall, "flake", new Vector3(0, 5.8f, 0), p =>
    {
        p.Rate = 45;
        p.Duration = 3.5f;
        p.Area = new Vector2(19, 0.5f);
        p.Sway = 1.2f;
        p.Gravity = 3;
        p.Drag = 0.8f;
        p.Speed = (0.5f, 2);
        p.Direction = (250, 290);
        p.Lifetime = (3, 4);
        p.Size = (0.25f, 0.6f);
        p.Spin = (-90, 90);
    });

    static ParticleSystem Sparks(SceneBuilder scene, Artwork hall) => Add(scene, hall, "spark", new Vector3(-0.1f, -2.6f, 0), p =>
    {
        p.Rate = 0;
        p.Burst = 26;
        p.Duration = 1;
        p.Drag = 2;
        p.Speed = (5, 12);
        p.Direction = (10, 170);
        p.Lifetime = (0.6f, 1.2f);
        p.Size = (0.3f, 0.7f);
        p.SizeOverLife = [0.5f, 1, 0];
        p.Colors = beams;
    });

    static ParticleSystem Steam(SceneBuilder scene, Artwork hall) => Add(scene, hall, "puff", new Vector3(0, 0.5f, 0), p =>
    {
        p.Rate = 9;
        p.Duration = 2.5f;
        p.Area = new Vector2(5, 1);
        p.Drag = 0.5f;
        p.Speed = (1, 2);
        p.Lifetime = (1, 1.8f);
        p.Size = (0.5f, 1);
        p.SizeOverLife = [0.4f, 1, 1.3f];
        p.AlphaOverLife = [0, 0.8f, 0];
    });

    static ParticleSystem Drops(SceneBuilder scene, Artwork hall) => Add(scene, hall, "drop", Vector3.Zero, p =>
    {
        p.Rate = 0;
        p.Area = new Vector2(1.6f, 0.4f);
        p.Gravity = 9;
        p.Speed = (0, 1);
        p.Lifetime = (0.7f, 1);
        p.Size = (0.25f, 0.5f);
        p.SizeOverLife = [0.6f, 1, 1, 0];
    });

    static ParticleSystem Add(SceneBuilder scene, Artwork hall, string piece, Vector3 place, Action<ParticleSystem> setUp)
    {
        GameObject source = scene.Add(piece + "s");
        source.LocalPosition = place;
        return source.Add<ParticleSystem>(p =>
        {
            (p.Sprite, p.Loops, p.PlaysByItself) = (hall.Piece(piece).Need<SpriteRenderer>().Sprite, false, false);
            setUp(p);
        });
    }
}
