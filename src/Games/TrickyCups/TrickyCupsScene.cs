namespace Pao.Games.TrickyCups;

/// <summary>
/// An octopus plays tricks with three cups and a ball. Its other arms have a drum to roll, an ice cream and a cup of tea.
/// </summary>
public sealed class TrickyCupsScene : GameScene
{
    const int Cups = 3;

    /// <summary>Seconds in which two cups change places at first, so that small children can follow.</summary>
    const float Slowly = 1.8f;

    /// <summary>Degrees by which the table is seen from above: what comes to the front also comes down.</summary>
    const float Tilt = -22;

    static readonly Color skin = new(91, 150, 186);

    protected override string Drawing => "tent.svg";

    protected override void SetUp(SceneBuilder scene, Artwork tent, GameKit kit)
    {
        kit.isToy = true;
        var game = scene.Add(new TrickyCupsController
        {
            shuffleAudio = scene.Sound("roll"),
            leafsAudio = scene.Sound("cup"),
            foundAudio = scene.Sound("found"),
            emptyAudio = scene.Sound("empty"),
            SwapTime = Slowly,
        });
        tent.Piece("cups").LocalRotation = Angles.Euler(Tilt, 0, 0);
        for (int i = 1; i <= Cups; i++) game.cups.Add(AddCup(tent, i));

        tent.Piece("eyes").Add<Blinking>();
        tent.Prop("octopus", Acts.Breathe, Acts.Giggle);
        tent.Prop("ice", null, Acts.Lick);
        tent.Prop("tea", null, Acts.Sip);
        Prop drum = tent.Prop("drum", null, Acts.Tap);
        Animator sticks = drum.Need<Animator>();
        sticks.State(Acts.Roll.Name, Acts.Roll);
        scene.Add(new Drummer { game = game, drum = sticks });
        AddArms(scene, tent);

        var trick = tent.Piece("top").Add(new HatTrick
        {
            kit = kit,
            game = game,
            guest = scene.Friend("pytt", 1700, 1010),
            curtains = StageCurtains.Hang(scene, kit),
            whereIsIt = scene.Sound("cups-where"),
            hatMoves = scene.Sound("cups-hat"),
            hatHops = scene.Sound("hat"),
            hatOff = scene.Sound("hat-off"),
        });
        trick.GameObject.Add<Animator>(a =>
        {
            a.State(HatTrick.Worn);
            a.State(HatTrick.Hop, Acts.HatHops).To(HatTrick.Worn);
            a.State(HatTrick.Wobbling, Acts.HatWobbles);
            a.State(HatTrick.Off, Acts.HatOff);
        });
        trick.GameObject.OnTap(trick, t => t.TapHat());
        game.OnFound.Add(trick, t => t.NoteFound());
        game.OnMissed.Add(trick, t => t.NoteMissed());
        game.OnShuffled.Add(trick, t => t.NoteShuffled());
        kit.OnSeen.Add(trick, t => t.Begin());
        kit.hand.Shows(trick.NextMove);
    }

    static TrickyCup AddCup(Artwork tent, int number)
    {
        GameObject cup = tent.Piece($"cup-{number}"), front = tent.Piece($"cup-fg-{number}"), ball = tent.Piece($"ball-{number}");
        cup.PutAt(1);
        front.Add<TouchArea>();
        Answer(front, "Shake", Acts.Shake);
        Answer(ball, "Found", Acts.Bounce);
        return cup.Add(new TrickyCup
        {
            cupFg = front,
            ball = ball,
            liftHeight = 2,
            _zDist = -1,
        });
    }

    static void Answer(GameObject piece, string trigger, Animation act) => piece.Add<Animator>(a =>
    {
        a.State(Prop.Rest);
        a.State(trigger, act).To(Prop.Rest);
        a.FromAnyTo(trigger).When(trigger);
    });

    static void AddArms(SceneBuilder scene, Artwork tent)
    {
        GameObject octopus = tent.Piece("octopus");
        Hold("stick-1", new(-1.9f, 0.5f, 0), default, new(-0.4f, 1.9f, 0));
        Hold("stick-2", new(-1.5f, 0.5f, 0), default, new(0, 0.9f, 0));
        Hold("ice", new(-1.7f, 0.5f, 0), new(0, -0.2f, 0), new(-1.6f, -0.7f, 0));
        Hold("tea", new(1.7f, 0.5f, 0), new(0.05f, -0.1f, 0), new(1.6f, -0.7f, 0));
        Hold("cup-fg-1", new(-1.2f, 0.5f, 0), new(0, 1.8f, 0), new(-0.1f, 2.3f, 0));
        Hold("cup-fg-2", new(-0.7f, 0.5f, 0), new(0, 1.8f, 0), new(-0.3f, 1.9f, 0));
        Hold("cup-fg-3", new(1.2f, 0.5f, 0), new(0, 1.8f, 0), new(0.1f, 2.3f, 0));

        // Below the octopus, they are behind its table.
        void Hold(string thing, Vector3 shoulder, Vector3 grip, Vector3 bend) => scene.Add("arm", octopus).Add(new Arm
        {
            body = octopus,
            held = tent.Piece(thing),
            shoulder = shoulder,
            grip = grip,
            bend = bend,
        }, arm =>
        {
            LineRenderer line = arm.Need<LineRenderer>();
            line.Color = skin;
            line.Width = 0.5f;
            line.Widths = [1.15f, 0.9f, 0.75f, 0.8f];
            line.HasRoundEnds = true;
            line.UsesWorldSpace = true;
        });
    }
}
