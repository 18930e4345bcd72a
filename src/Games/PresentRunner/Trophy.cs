namespace Pao.Games.PresentRunner;

/// <summary>Three nests, in which what was caught is counted.</summary>
static class Trophy
{
    const float NestsApart = 200, NumberSize = 84, Size = 0.62f;

    /// <summary>Over the runner, and beside the fir. On the canvas.</summary>
    static readonly Vector2 place = new(-100, 78);

    static readonly Color green = new(125, 170, 87), red = new(222, 91, 71), yellow = new(246, 184, 75);

    static readonly Animation toSide = new Animation("to side").Move("", (0, 0, 0), (0.7f, 6, 0, Ease.OutBack))
        .Rotate("", (0, 0), (0.7f, 3, Ease.OutBack));

    static readonly Animation toMiddle = new Animation("to middle").Move("", (0, 0, 0), (0.7f, -place.X, 4, Ease.InOutSine))
        .Scale("", (0, 1), (0.7f, 1.15f, Ease.OutBack));

    public static TrophyController Build(SceneBuilder scene, Hud hud, Artwork finish, Artwork presents, GameKit kit, LenghtCounter length)
    {
        GameObject board = scene.Add("trophies", hud.Canvas.GameObject);
        Image image = board.Add(new Image { Sprite = finish.Piece("board").Need<SpriteRenderer>().Sprite });
        image.Rect.Size = image.NativeSize / Hud.Scale;
        board.LocalPosition = new Vector3(place, 0);
        board.LocalScale = new Vector3(Size);
        board.Add<Animator>(a =>
        {
            AnimatorState shown = a.State("shown");
            shown.To("to side").When("ToSide");
            shown.To("to middle").When("ToMiddle");
            a.State("to side", toSide);
            a.State("to middle", toMiddle);
        });
        ParticleSystem all = Sparks("all", OnBoard(0), [green, red, yellow], 50, 0),
            fireworks = Sparks("fireworks", new Vector3(0, 3, 0), [green, red, yellow], 0, 45);
        fireworks.Area = new Vector2(15, 3);
        (Label greenText, ParticleSystem greenSparks) = AddNest("green-1", -1, green);
        (Label redText, ParticleSystem redSparks) = AddNest("red-2", 0, red);
        (Label yellowText, ParticleSystem yellowSparks) = AddNest("yellow-3", 1, yellow);
        return board.Add(new TrophyController
        {
            _lerpTime = 0.5f,
            kit = kit,
            _sum = hud.Sum,
            _lenghtCounter = length,
            _greenPresentText = greenText,
            _redPresentText = redText,
            _yellowPresentText = yellowText,
            _greenParticleSystem = greenSparks,
            _redParticleSystem = redSparks,
            _yellowParticleSystem = yellowSparks,
            _totalParticleSystem = all,
            _fireworksParticleSystem = fireworks,
            _fireworkSound = scene.Source(board, "fireworks"),
            _trophySound = scene.Source(board, "trophy"),
            _subTrophySound = scene.Source(board, "count"),
            _voiceOver = scene.Add("voice", board).Add<AudioSource>(),
            _tryagainVO = scene.Sound("rassel-again"),
            _outroVO = scene.Sound("rassel-home"),
        });

        (Label, ParticleSystem) AddNest(string present, int nest, Color color)
        {
            Hud.Sit(scene, board, presents, present, new Vector2(nest * NestsApart, 22), 1.3f);
            return (Hud.Number(scene, board, nest * NestsApart, -76, NumberSize),
                Sparks(present, OnBoard(nest * NestsApart), [color], 18, 0));
        }

        static Vector3 OnBoard(float x) => new Vector3(place + new Vector2(x * Size, 0), 0) * (Hud.Scale / Screen.UnitsPerWorldUnit);

        ParticleSystem Sparks(string name, Vector3 from, Color[] colors, int burst, float rate)
        {
            GameObject at = scene.Add($"sparks {name}", kit.GameObject);
            at.LocalPosition = from;
            return at.Add(new ParticleSystem
            {
                Sprite = kit.stars.Sprite,
                Burst = burst,
                Rate = rate,
                Duration = 2.2f,
                Loops = false,
                PlaysByItself = false,
                SortingOrder = Hud.Front,
                Colors = colors,
                Lifetime = (0.6f, 1.3f),
                Speed = (2, 8),
                Direction = (0, 360),
                Drag = 2,
                Gravity = 2,
                Size = (0.25f, 0.6f),
                Spin = (-200, 200),
                SizeOverLife = [0.6f, 1, 0],
            });
        }
    }
}
