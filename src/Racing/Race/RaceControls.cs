namespace Pao.Racing;

/// <summary>What lies over the picture in a race: pedals below, a spring to jump, and what has been gathered above.</summary>
static class RaceControls
{
    /// <summary>The strip under the road, and where in it the gas begins. In world units from the middle of the screen.</summary>
    const float Strip = 2.5f, Left = -9.6f, Bottom = -5.4f, GasFrom = Left + 6.4f;

    /// <summary>Those of the tricks, in the drawing. They stand between the way home and the animals.</summary>
    const float FirstPlate = 375, PlatesApart = 345, PlateY = 180;

    /// <summary>Behind the shutter's blades.</summary>
    const float Depth = 30;

    static readonly Animation beckon = new Animation("beckon")
        .Move("", Axis.Y, (0, 0), (0.45f, 0.3f, Ease.OutQuad), (0.9f, 0, Ease.InQuad)).Loop();

    public static Artwork Build(SceneBuilder scene, GameObject screen, PlayerInputController input)
    {
        Artwork sheet = scene.Draw("Race/controls.svg", screen, "day", isSeenLater: true);
        Overlay overlay = Overlay.Build(scene, Depth, "before the road", screen);
        overlay.Show(sheet.GameObject);
        AddPedal("brake", true, new RectF(Left, Bottom, GasFrom - Left, Strip));
        AddPedal("gas", false, new RectF(GasFrom, Bottom, -Left - GasFrom, Strip)).myLure = AddLure();
        sheet.Piece("jump").AddOnTap(new JumpButton
        {
            input = input,
            coil = sheet.Piece("coil"),
            sole = sheet.Piece("sole"),
        }, b => b.Press());
        LetSleep("jump", new JumpButtonAutoDisable { input = input });
        sheet.GameObject.Add(new RepairButtonAutoDisable
        {
            input = input,
            myRepairButton = sheet.Piece("repair"),
            appearAudio = scene.VehicleSound("help-comes"),
        });
        sheet.Piece("repair").ShrinkOnPress().OnTap(input, i => i.RepairFlip());
        sheet.Piece("hourglass").Add(new HourglassController
        {
            sandUpper = sheet.Piece("sand-upper"),
            sandLower = sheet.Piece("sand-lower"),
        });
        GameController race = input.Need<GameController>();
        sheet.Piece("jar").Add(new CandyJar { race = race, jelly = sheet.Piece("jelly") });
        race.playerScoreCounter = scene.BrightNumber(sheet.Piece("jar"), new Vector3(0, 0.5f, 0), 46);
        race.myRaceClock.myClockLabel = scene.BrightNumber(sheet.Piece("hourglass"), new Vector3(-0.6f, -0.95f, 0), 34);
        race.jar = sheet.Piece("jar").Add(new CollectibleTargetBehaviour { view = overlay.view });
        race.animals = sheet.Piece("animals").Add<CharacterCounterController>();
        foreach (string piece in (string[])["jar", "animals"]) sheet.Piece(piece).Add<DisableOnDemo>();
        race.tricks = AddTrickInfo(scene, sheet.GameObject);
        return sheet;

        TutorialLureBehaviour AddLure()
        {
            GameObject arrow = sheet.Piece("lure");
            arrow.Add<AnimationPlayer>().Add(beckon);
            var lure = arrow.Add(new TutorialLureBehaviour { hideAudio = scene.VehicleSound("pop") });
            arrow.OnTap(lure, l => l.Click());
            return lure;
        }

        Pedal AddPedal(string piece, bool isBrake, RectF area)
        {
            GameObject pedal = scene.Add(piece + " pedal", sheet.GameObject);
            pedal.SiblingIndex = 0;
            pedal.Add(new TouchArea { Area = area });
            if (isBrake) LetSleep(piece, new ReverseButtonAutoDisable { input = input });
            else LetSleep(piece, new ButtonAutoDisable { input = input });
            return pedal.Add(new Pedal
            {
                input = input,
                isBrake = isBrake,
                sole = sheet.Piece(piece),
                press = scene.VehicleSound("pedal"),
            });
        }

        void LetSleep(string piece, ButtonAutoDisable guard)
        {
            sheet.Piece(piece).Add(new Dozing { face = sheet.Piece(piece + "-asleep") });
            sheet.Piece(piece).Add(guard);
        }
    }

    static TrickInfoController AddTrickInfo(SceneBuilder scene, GameObject sheet)
    {
        Artwork drawing = scene.Draw("Race/tricks.svg", sheet, "day", isSeenLater: true);
        GameObject drawn = drawing.Piece("trick");
        drawn.IsActive = drawing.Piece("lollipop").IsActive = false;
        return drawing.GameObject.Add(new TrickInfoController { plates = [.. Enum.GetValues<Trick>().Select(AddPlate)] });

        TrickPlate AddPlate(Trick trick)
        {
            GameObject plate = drawn.Copy(drawing.GameObject);
            (plate.LocalPosition, plate.IsActive) = (Screen.FromDrawing(FirstPlate + (int)trick * PlatesApart, PlateY), true);
            foreach (Trick other in Enum.GetValues<Trick>()) plate.FindAnywhere($"trick-{(int)other + 1}")!.IsActive = other == trick;
            // It has no measure beside it.
            if (trick == Trick.Somersault) plate.FindAnywhere("trick-4")!.LocalPosition = Vector3.Zero;
            return plate.Add(new TrickPlate { label = scene.BrightNumber(plate, new Vector3(0.75f, 0, 0), 70) });
        }
    }
}

/// <summary>A spring that waits to be stepped on.</summary>
public sealed class JumpButton : Component
{
    public required PlayerInputController input;
    public required GameObject coil, sole;

    public void Press()
    {
        if (Need<Dozing>().isDisabled)
        {
            GameObject.ShakeRotation(5, 0.4f);
            return;
        }
        coil.PunchScale(new Vector3(0, -0.5f, 0), 0.7f);
        sole.MoveBy(new Vector3(0, -0.4f, 0), 0.12f, Ease.OutQuad).PingPong(1);
        input.Jump();
    }
}

/// <summary>Fills up with red jelly, candy by candy.</summary>
public sealed class CandyJar : Component
{
    const float Full = 100;

    public required GameController race;
    public required GameObject jelly;

    protected override void Start()
    {
        race.OnScore.AddListener(Show);
        jelly.LocalScale = new Vector3(1, 0, 1);
    }

    void Show()
    {
        jelly.ScaleTo(Axis.Y, Math.Min(race.playerScore / Full, 1), 0.3f, Ease.OutBack);
        GameObject.PunchScale(0.12f, 0.4f);
    }
}
