namespace Pao.Rooms.Jetty;

/// <summary>How everybody in the bay behaves.</summary>
static class Bay
{
    static readonly Animation bob = new Animation("bob")
        .Rotate("rocking", (0, 0), (0.9f, 1.6f), (2.7f, -1.6f), (3.6f, 0))
        .Move("rocking", Axis.Y, (0, 0), (1.2f, -0.05f), (2.4f, 0.03f), (3.6f, 0)).Loop();

    static readonly Animation drift = new Animation("drift")
        .Move("wind-body", Axis.Y, (0, 0), (2, 0.12f), (4, 0)).Move("wind-cheeks", Axis.Y, (0, 0), (2.1f, 0.12f), (4, 0)).Loop();

    static readonly Animation blow = new Animation("blow")
        .Show("breath", (0, true), (0.5f, true))
        .Scale("wind-cheeks", (0, 1.25f), (0.12f, 1.4f), (0.25f, 1.25f), (0.37f, 1.4f), (0.5f, 1.25f))
        .Scale("breath", Axis.X, (0, 0.9f), (0.25f, 1.15f), (0.5f, 0.9f)).Loop();

    /// <summary>A deep breath, and out with it.</summary>
    static readonly Animation puff = new Animation("puff")
        .Scale("wind-body", (0, 1), (0.5f, 1.16f), (0.65f, 0.92f, Ease.OutQuad), (1.3f, 1))
        .Scale("wind-cheeks", (0, 1), (0.5f, 1.5f), (1.1f, 1.2f), (1.3f, 1))
        .Show("breath", (0, false), (0.55f, true), (1.25f, false)).Scale("breath", Axis.X, (0.55f, 0.3f), (0.75f, 1.2f), (1.25f, 1))
        .At(0.5f, nameof(WindBlowingCloudController.PlayWindSound))
        .At(1.25f, nameof(WindBlowingCloudController.PauseWindSound))
        .At(1.3f, nameof(WindBlowingCloudController.ResetAnimation));

    static readonly Animation lie = new Animation("lie").Rotate("shank", (0, -68), (1, -68)).Move("shank", Axis.Y, (0, -0.2f), (1, -0.2f));
    static readonly Animation standUp = new Animation("stand up")
        .Rotate("shank", (0, -68), (0.45f, 8, Ease.OutQuad), (0.65f, -5), (0.85f, 0)).Move("shank", Axis.Y, (0, -0.2f), (0.45f, 0));
    static readonly Animation lieDown = new Animation("lie down")
        .Rotate("shank", (0, 0), (0.2f, 6), (0.6f, -68, Ease.InQuad), (0.7f, -62), (0.8f, -68))
        .Move("shank", Axis.Y, (0.2f, 0), (0.6f, -0.2f));

    static readonly Animation sway = new Animation("sway").Rotate("", (0, -5), (1.6f, 5, Ease.InOutSine), (3.2f, -5, Ease.InOutSine))
        .Loop();

    static readonly Animation peep = new Animation("peep")
        .Sound(0, "octopus").Rotate("bather-door", (0, 0), (0.6f, 0))
        .Scale("bather-door", Axis.X, (0, 1), (0.25f, 0.2f, Ease.OutBack), (1.7f, 0.2f), (1.95f, 1))
        .Move("bather-eyes", Axis.Y, (0, -0.3f), (0.35f, 0.05f, Ease.OutBack), (1.5f, 0), (1.8f, -0.3f));

    static readonly Animation stretch = new Animation("stretch")
        .Sound(0, "yawn").Sound(1.3f, "plop")
        .Scale("turtle-head", Axis.Y, (0, 1), (0.4f, 1.3f, Ease.OutBack), (1.1f, 1.3f), (1.3f, 1, Ease.InQuad))
        .Move("turtle-head", Axis.X, (0, 0), (1.1f, 0), (1.3f, -1.15f, Ease.InQuad), (2.1f, -1.15f), (2.6f, 0, Ease.OutBack))
        .Rotate("palm", (0, 0), (0.3f, 8), (0.7f, -8), (1.1f, 5), (1.6f, 0));

    static Animation Hum(string note) => new Animation("hum")
        .Sound(0, note).Scale("", Axis.Y, (0, 1), (0.12f, 0.8f), (0.35f, 1.15f), (0.6f, 1))
        .Rotate("", (0, 0), (0.2f, 14), (0.5f, -10), (0.8f, 0));

    /// <summary>Puts the bay's things to work.</summary>
    public static void Add(SceneBuilder scene, Artwork room, Func<string, Clip?> sound)
    {
        ShoreController left = AddShore("left", new RectF(-1.3f, -0.1f, 3, 0.8f), peep),
            right = AddShore("right", new RectF(-1, -0.1f, 2.2f, 0.8f), stretch);
        right.passenger.IsActive = false;
        AddCloud(scene, room, AddBoat(scene, room, left, right), sound);
        AddSail(scene, room, sound);
        AddBeach(scene, room, sound);

        ShoreController AddShore(string side, RectF ground, Animation act)
        {
            // On an object of its own: the piece shakes when touched, and would push the boat away. Behind it, it takes no touches.
            GameObject shore = scene.Add($"ground {side}", room.GameObject);
            (shore.SiblingIndex, shore.Position) = (0, room.Prop($"shore-{side}", null, act).Position);
            shore.Add(new BoxCollider2D { Size = ground.Size, Offset = ground.Center });
            return shore.Add(new ShoreController
            {
                passenger = room.Piece($"waiting-{side}"),
                greeting = sound("oink"),
                audio = Source(scene, shore, sound("bump")),
            });
        }
    }

    static WindBlowingBoat AddBoat(SceneBuilder scene, Artwork room, ShoreController left, ShoreController right)
    {
        GameObject boat = room.Piece("sailboat");
        boat.Add<TouchArea>();
        boat.Add(new BoxCollider2D { Size = new Vector2(3.2f, 0.5f), Offset = new Vector2(0, 0.3f) });
        boat.Add(new Rigidbody2D { GravityScale = 0, Drag = 0.7f, Freeze = Freeze2D.Y | Freeze2D.Rotation });
        boat.Add<Animator>(a => a.State("bob", bob));

        // Behind everything, where it takes no touches.
        GameObject wind = scene.Add("wind area", room.GameObject);
        (wind.SiblingIndex, wind.Position) = (0, boat.Position);
        var area = wind.Add(new BoxCollider2D { Size = new Vector2(14, 0.1f), Offset = new Vector2(0, 0.3f), IsTrigger = true });

        var control = boat.Add(new WindBlowingBoat
        {
            windArea = area,
            shoreLeft = left,
            shoreRight = right,
            sail = room.Piece("sail"),
            passenger = room.Piece("aboard"),
        });
        control.passenger.IsActive = false;
        boat.OnPress(control, b => b.OnTouchStart());
        return control;
    }

    static void AddCloud(SceneBuilder scene, Artwork room, WindBlowingBoat boat, Func<string, Clip?> sound)
    {
        GameObject cloud = room.Piece("wind");
        cloud.Add<Animator>(a =>
        {
            a.State("drift", drift);
            a.State("puff", puff).To("drift").AtEnd().Fade(0.2f);
            a.State("blow", blow).To("drift").Unless(WindBlowingCloudController.Blowing).Fade(0.2f);
            a.FromAnyTo("puff").When(WindBlowingCloudController.AlertTrigger).Fade(0.1f);
            a.FromAnyTo("blow").When(WindBlowingCloudController.Blowing).Fade(0.1f);
        });
        var control = cloud.Add(new WindBlowingCloudController { boat = boat, audio = Source(scene, cloud, sound("wind")) });
        control.audio.Loop = true;
        boat.cloudController = control;
        cloud.OnPress(control, c => c.Alert())
            .OnDragStart(control, (c, _) => c.OnDragStart()).OnDrag(control, (c, g) => c.OnDrag(g))
            .OnDragEnd(control, (c, _) => c.OnDragEnd());
    }

    static void AddSail(SceneBuilder scene, Artwork room, Func<string, Clip?> sound)
    {
        GameObject sail = room.Piece("sail"), picture = scene.Add("drawn sail", sail);
        picture.Add(new RawImage { Enabled = false, IsTouchTarget = false }).Rect.Size = new Vector2(3.1f, 1.74f);
        // The hub lifts a room's canvas over its drawing; this picture belongs between the drawing's pieces.
        picture.Add<Canvas>(c => c.OverrideSorting = true);
        picture.Position = room.Piece("default-sail").Position;
        picture.Add<DimAtNight>();
        var drawing =
            picture.Add(new UGC_Drawing { defaultSail = room.Piece("default-sail"), sound = Source(scene, sail, sound("flap")) });
        sail.OnTap(drawing, d => d.NextImage());
    }

    static void AddBeach(SceneBuilder scene, Artwork room, Func<string, Clip?> sound)
    {
        GameObject anchor = room.Piece("lying-anchor");
        anchor.Add<Animator>(a =>
        {
            a.State("lying", lie).To("standing up").When(AnchorController.Stand);
            a.State("standing up", standUp).To("lying down").When(AnchorController.Down).Fade(0.1f);
            a.State("lying down", lieDown).To("standing up").When(AnchorController.Stand).Fade(0.1f);
        });
        var control = anchor.Add(new AnchorController
        {
            StandUpAudio = sound("stand-up"),
            LayDownAudio = sound("lie-down"),
            audio = Source(scene, anchor, null),
        });
        anchor.OnPress(control, a => a.OnTouchStart());

        for (int i = 1; i <= 3; i++)
        {
            GameObject flower = room.Piece($"flowers-coltsfoot-{i}");
            Animation hum = Hum($"flower-{i}");
            flower.Add<Animator>(a =>
            {
                a.State("sway", sway).StartAt(RandomizeAnimationOffset.Parameter);
                a.State("hum", hum).To("sway").AtEnd().Fade(0.3f);
            });
            flower.Add<RandomizeAnimationOffset>();
            flower.Add<Noises>();
            flower.OnTap(flower.Need<Animator>(), a => a.Play("hum", 0.1f));
        }
    }

    static AudioSource Source(SceneBuilder scene, GameObject place, Clip? clip) =>
        scene.Add("sound", place).AddSound(clip);
}
