namespace Pao.Shell;

/// <summary>What is seen of <see cref="ParentsGate"/>: a blackboard, door plates with digits, and a snail in office.</summary>
sealed class GateLook : Component
{
    const float Below = -12, Stroke = 0.72f, Gap = 0.1f;

    static readonly Color dusk = new(58, 42, 68, 150);
    static readonly Vector3 sumPlace = new(-0.95f, 5.65f, 0), hatOnShell = new(-1.5f, 0.1f, 0);

    public required GameObject gate, veil, close, sponge, snail, body, hat, sum;

    /// <summary>For each sign of a sum.</summary>
    public required Dictionary<char, Sprite> chalk;

    readonly List<SpriteRenderer> signs = [];
    Vector3 gatePlace, hatPlace;
    int written;

    SoundShelf Sounds => field ??= Need<SoundShelf>();

    public static GateLook Build(SceneBuilder scene, ParentsGate gate)
    {
        GameObject stage = gate.GameObject;
        string folder = AppFiles.PathOf("Shell", "ParentsGate");
        SoundShelf.Fill(scene, stage, Path.Combine(folder, "sounds"));
        GameObject veil = scene.Add("dusk", stage);
        veil.Add(new SpriteRenderer
        {
            Sprite = new Sprite { Texture = Texture.White, Size = Screen.Size / Screen.UnitsPerWorldUnit },
            Color = dusk,
        });
        veil.OnTap(gate, g => g.Leave());

        Artwork sheet = scene.Draw(Path.Combine(folder, "parents-gate.svg"), stage, "day");
        for (int digit = 0; digit < 10; digit++) sheet.Piece($"key-{digit}").ShrinkOnPress().OnTap(gate, (g, d) => g.Type(d), digit);
        sheet.Piece("sponge").OnTap(gate, g => g.Wipe());
        sheet.Piece("close").ShrinkOnPress().OnTap(gate, g => g.Leave());
        GameObject sum = scene.Add("sum", sheet.Piece("gate"));
        sum.LocalPosition = sumPlace;
        Dictionary<char, Sprite> chalk = "0123456789".ToDictionary(digit => digit, digit => Chalk($"chalk-{digit}"));
        chalk['x'] = chalk['*'] = Chalk("chalk-times");
        (chalk['='], chalk['_']) = (Chalk("chalk-is"), Chalk("chalk-blank"));
        var look = stage.Add(new GateLook
        {
            veil = veil,
            gate = sheet.Piece("gate"),
            close = sheet.Piece("close"),
            sponge = sheet.Piece("sponge"),
            snail = sheet.Piece("snail"),
            body = sheet.Piece("snail-body"),
            hat = sheet.Piece("snail-hat"),
            sum = sum,
            chalk = chalk,
        });
        look.gate.OnTap(look, l => l.Knock());
        foreach (string piece in (string[])["snail-body", "snail-shell", "snail-hat"]) sheet.Piece(piece).OnTap(look, l => l.Greet());
        return look;

        Sprite Chalk(string piece) => sheet.Piece(piece).Need<SpriteRenderer>().Sprite!;
    }

    public void Come(bool isAlone)
    {
        veil.IsActive = close.IsActive = isAlone;
        gate.LocalPosition = gatePlace;
        gate.MoveFrom(Axis.Y, Below, 0.5f, Ease.OutBack, Space.Local).InRealTime();
        Play("come");
    }

    /// <summary>Steps of a routine.</summary>
    public IEnumerator<Wait> Go()
    {
        Play("go");
        yield return Wait.For(gate.MoveTo(Axis.Y, Below, 0.35f, Ease.InBack, Space.Local).InRealTime());
    }

    /// <summary>The sum, the answer so far, and a dotted line for each digit that is still to come.</summary>
    public void Write(string question, string answer, int digits)
    {
        string text = question.TrimEnd() + answer + new string('_', digits - answer.Length);
        float width = text.Sum(Width), x = -width / 2;
        while (signs.Count < text.Length) signs.Add(new GameObject("sign", sum).Add(new SpriteRenderer { SortingOrder = 1 }));
        for (int i = 0; i < signs.Count; i++)
        {
            signs[i].GameObject.IsActive = i < text.Length;
            if (i >= text.Length) continue;
            signs[i].Sprite = chalk.GetValueOrDefault(text[i]);
            signs[i].GameObject.LocalPosition = new Vector3(x + Width(text[i]) / 2, 0, 0);
            x += Width(text[i]);
        }
        if (answer.Length > written) Pop(signs[question.TrimEnd().Length + answer.Length - 1].GameObject);
        written = answer.Length;

        static float Width(char sign) => sign == ' ' ? Gap : Stroke;
    }

    public void Wipe(string question, string answer, int digits)
    {
        Write(question, answer, digits);
        sponge.PunchPosition(new Vector3(-0.9f, 0.25f, 0), 0.5f).InRealTime();
        Play("wipe");
    }

    /// <summary>The snail looks out of its house.</summary>
    public void Peep()
    {
        body.ScaleTo(1, 0.4f, Ease.OutBack).InRealTime();
        hat.MoveTo(hatPlace, 0.3f, Ease.OutBack, Space.Local).InRealTime();
    }

    /// <summary>The snail lifts its hat.</summary>
    public void Greet()
    {
        Peep();
        hat.PunchPosition(new Vector3(0.1f, 0.7f, 0), 0.9f).InRealTime();
        Play("right");
    }

    /// <summary>It withdraws, and the hat drops on its house.</summary>
    public void Refuse()
    {
        gate.ShakeRotation(2, 0.5f).InRealTime();
        body.ScaleTo(0.05f, 0.15f, Ease.InQuad).InRealTime();
        hat.MoveTo(hatPlace + hatOnShell, 0.45f, Ease.OutBounce, Space.Local).InRealTime();
        Play("wrong");
    }

    public void Knock()
    {
        gate.ShakeRotation(0.8f, 0.3f).InRealTime();
        Play("knock");
    }

    protected override void Awake() => (gatePlace, hatPlace) = (gate.LocalPosition, hat.LocalPosition);

    void Pop(GameObject sign)
    {
        sign.LocalScale = Vector3.One;
        sign.ScaleFrom(0.3f, 0.25f, Ease.OutBack).InRealTime();
        Play("chalk");
    }

    void Play(string sound) => Sound.Play(Sounds.Find(sound));
}
