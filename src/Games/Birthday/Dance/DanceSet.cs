namespace Pao.Games.Birthday;

/// <summary>A small disco: two turntables, three animals that bend the sound, and machines for confetti and hair.</summary>
sealed class DanceSet : PartySet
{
    const int Pads = 3, Records = 2;

    protected override string Drawing => "Dance/dance.svg";

    protected override void SetUp(Artwork drawing, Set set, GameController party)
    {
        set.hasOwnMusic = true;
        set.IgnoreTweensObjects = drawing.Piece("floor");
        drawing.Alive("floor", new Animation("flash").Fade("tiles-1", (0, 1), (0.5f, 0.35f), (1.03f, 1))
            .Fade("tiles-2", (0, 0.35f), (0.5f, 1), (1.03f, 0.35f)));

        SliderWorldspace fader = AddSlider(drawing, "fader", Axis.X);
        var dancing = drawing.Piece("wall").Add(new DancingController
        {
            party = party,
            effectSliders = [.. Enumerable.Range(1, 3).Select(i => AddSlider(drawing, $"effect-{i}", Axis.Y))],
            discoball = AddBall(drawing),
        });
        dancing.turntableLeft = AddTurntable(drawing, "left", fader, dancing);
        dancing.turntableLeft.reverseVolume = true;
        dancing.turntableRight = AddTurntable(drawing, "right", fader, dancing);
        EffectMachine machine = AddMachine(drawing);
        dancing.particles = [.. machine._effects];
        AddSpray(drawing, party);
        foreach (string piece in (string[])["deck-left", "deck-right", "fader", "spray"]) DrawBeforeGuests(drawing.Piece(piece));

        GameObject[] toys =
            [.. Enumerable.Range(0, Pads).SelectMany(i => (GameObject[])[drawing.Piece($"pad-left-{i}"), drawing.Piece($"pad-right-{i}")]),
            drawing.Piece("wheel"), drawing.Piece("record-left"), drawing.Piece("record-right"), drawing.Piece("spray")];
        set.nextMove = () => Chance.OneIn(4)
            ? new Hint(drawing.Piece($"effect-{Chance.Next(1, 4)}-knob"), drawing.Piece($"effect-{Chance.Next(1, 4)}-track"))
            : new Hint(Chance.Pick(toys));
    }

    SliderWorldspace AddSlider(Artwork drawing, string name, Axis axis)
    {
        GameObject track = drawing.Piece($"{name}-track");
        RectF area = track.Need<SpriteRenderer>().Area;
        Vector3 middle = track.LocalPosition + new Vector3(area.Center, 0),
            half = axis == Axis.X ? new Vector3((area.Width - area.Height) / 2, 0, 0) : new Vector3(0, (area.Height - area.Width) / 2, 0);
        return drawing.Piece(name).Add(new SliderWorldspace
        {
            knob = drawing.Piece($"{name}-knob"),
            start = middle - half,
            end = middle + half,
            click = Sound("click"),
        });
    }

    Turntable AddTurntable(Artwork drawing, string side, SliderWorldspace fader, DancingController dancing)
    {
        SliderWorldspace pitch = AddSlider(drawing, $"pitch-{side}", Axis.Y);
        var turntable = drawing.Piece($"deck-{side}").Add(new Turntable
        {
            dancing = dancing,
            graphics = drawing.Piece($"record-{side}"),
            volumeSlider = fader,
            pitchSlider = pitch,
            scratch = Sound("scratch"),
            soundPadButtons = [.. Enumerable.Range(0, Pads).Select(i => AddPad(drawing, side, i))],
        });
        for (int i = 0; i < Pads; i++) drawing.Piece($"pad-{side}-{i}").OnPress(turntable, (t, pad) => t.PlayButton(pad), i);
        drawing.Piece($"record-{side}").OnTap(turntable, t => t.SwitchTracks());
        return turntable;
    }

    Turntable.SoundPadButton AddPad(Artwork drawing, string side, int number)
    {
        GameObject pad = drawing.Piece($"pad-{side}-{number}");
        SpriteRenderer face = pad.Need<SpriteRenderer>();
        Clip[] tracks = [.. Enumerable.Range(1, Records).Select(record => Sound($"{side}-{number}-{record}"))];
        AudioSource voice = pad.Add(new AudioSource { Clip = tracks[0], Loop = true, Group = DiscoSound.Group });
        return new(voice, face, face.Sprite!, drawing.Piece($"pad-{side}-{number}-on").Need<SpriteRenderer>().Sprite!, tracks);
    }

    static Animator AddBall(Artwork drawing) => drawing.Piece("discoball").Add<Animator>(a => a.State("turning", new Animation("turning")
        .Rotate("", (0, -4), (1, 4), (2, -4)).Scale("ball", Axis.X, (0, 1), (0.5f, 0.94f), (1, 1), (1.5f, 0.94f), (2, 1)).Loop()));

    EffectMachine AddMachine(Artwork drawing)
    {
        GameObject muzzle = drawing.Piece("muzzle");
        var wheel = drawing.Piece("wheel").AddOnTap(new CircleDrag { tick = Sound("tick") }, w => w.Tap());
        drawing.Piece("machine").Add<Animator>(a =>
        {
            a.State("still").To("shaking").When("Running");
            a.State("shaking", new Animation("shaking").Scale("", Axis.Y, (0, 1), (0.1f, 1.05f), (0.2f, 0.97f), (0.3f, 1))
                .Rotate("", (0, 0), (0.08f, 1.5f), (0.22f, -1.5f), (0.3f, 0)).Loop())
                .SpeedBy("Speed").To("still").Unless("Running").Fade(0.2f);
        });
        drawing.Piece("machine").Add(new AudioSource { Clip = Sound("machine"), Loop = true });
        Color[] bright = [new(255, 224, 143), new(245, 142, 108), new(169, 214, 196), new(238, 157, 152), new(166, 211, 220)];
        return drawing.Piece("machine").Add(new EffectMachine
        {
            wheel = wheel,
            lightbulbs = [.. Enumerable.Range(0, 3).Select(i => drawing.Piece($"bulb-{i}-on"))],
            _effects =
            [
                Throw("scrap", 60, (0.7f, 1.3f), 4, bright), Throw("bubble", 14, (0.6f, 2), -0.3f, null),
                Throw("sock", 10, (1, 1.7f), 4, bright), Throw("blossom", 22, (0.5f, 1), 2.5f, bright),
            ],
        });

        ParticleSystem Throw(string what, float rate, Spread size, float gravity, Color[]? colors) =>
            Scene.Add($"{what}s", muzzle).Add(new ParticleSystem
            {
                Sprite = drawing.Piece(what).Need<SpriteRenderer>().Sprite,
                Colors = colors,
                Rate = rate,
                Size = size,
                Gravity = gravity,
                Speed = (5, 13),
                Direction = (115, 170),
                Drag = 0.7f,
                Lifetime = (3, 4.5f),
                Sway = 1,
                Angle = (0, 360),
                Spin = (-150, 150),
                Duration = 60,
                PlaysByItself = false,
                SortingOrder = BeforeGuests,
                AlphaOverLife = [1, 1, 1, 0],
            });
    }

    void AddSpray(Artwork drawing, GameController party)
    {
        GameObject can = drawing.Piece("spray");
        can.Add<Animator>(a =>
        {
            a.State("still").To("spraying").When("StartMachine");
            a.State("spraying", new Animation("spraying").Rotate("", (0, 0), (0.1f, 9), (0.2f, -9), (0.3f, 9), (0.4f, -9), (0.5f, 0))
                .Move("spray-top", Axis.Y, (0.5f, 0), (0.6f, -0.14f), (1.7f, -0.14f), (1.9f, 0))
                .Scale("", Axis.Y, (0.5f, 1), (0.6f, 0.92f), (1.7f, 0.94f), (2, 1))).To("still");
        });
        can.AddSound(Sound("spray"));
        can.AddOnTap(new HairMachine
        {
            party = party,
            hairColors = [new(222, 91, 71), new(106, 166, 196), new(246, 184, 75), new(125, 170, 87), new(238, 157, 152)],
            mist = Scene.Add("mist", drawing.Piece("nozzle")).Add(new ParticleSystem
            {
                Sprite = drawing.Piece("mist").Need<SpriteRenderer>().Sprite,
                Rate = 45,
                Loops = false,
                Duration = 1.2f,
                PlaysByItself = false,
                Speed = (1, 3),
                Direction = (0, 360),
                Drag = 1.5f,
                Lifetime = (0.5f, 1),
                Size = (0.8f, 2.4f),
                SortingOrder = BeforeGuests,
                AlphaOverLife = [0.7f, 0.5f, 0],
                Area = new Vector2(1.6f, 0.5f),
            }),
        }, h => h.StartMachine());
    }
}
