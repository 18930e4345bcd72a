/*
 * Puts the moles game together from its drawings and sounds. SetUp makes the controller first,
 * because the intro, both endings and the band are handed it, and leaves its object inactive; the
 * intro switches it on when it is over or skipped, and the first game begins. By then AddMoles
 * must have put an object named "Mole" into each hole, since the controller's Start looks for that
 * name. One array of hats serves the moles and both endings.
 */
namespace Pao.Games.Moles;

/// <summary>
/// The wind has blown a hat shop over the meadow, and now all moles wear hats, which they can't stand. Below their hills is the hall
/// where they sing as soon as they are rid of them.
/// </summary>
public sealed class MolesScene : GameScene
{
    /// <summary>Orders of drawing: the second row of moles, the hills before it, and all that flies.</summary>
    const int SecondRow = 1, SecondHills = 2;

    public const int InFront = 3;

    /// <summary>
    /// Holes 1 to FirstRow are the row at the back, and the rest stand before them. The pieces in
    /// the drawings are numbered from 1 up to these counts, so a new count needs matching pieces.
    /// </summary>
    const int Holes = 7, FirstRow = 3, Faces = 7, Hats = 8;

    /// <summary>Each hole has its own.</summary>
    public const int Notes = Holes;

    /// <summary>The drawing is two screens high: the upper half is the meadow, the lower half the hall.</summary>
    const float HalfHeight = Screen.Height / 2 / Screen.UnitsPerWorldUnit;

    static readonly Vector3 underground = new(0, -3.4f, 0);

    protected override string Drawing => "moles.svg";

    protected override void SetUp(SceneBuilder scene, Artwork place, GameKit kit)
    {
        // Lowered by half a screen, the drawing has the middle of its upper half where its own
        // middle would be, so play begins on the meadow with the hall below.
        place.LocalPosition = new Vector3(0, -HalfHeight, 0);
        Sprite[] hats = [.. Enumerable.Range(1, Hats).Select(i => scene.Sprite("cast.svg", $"hat-{i}"))];
        var clock = FillingClock.Build(scene);
        clock.Position = new Vector3(8.2f, 4.1f, 0);
        clock.LocalScale = new Vector3(0.36f);

        var game = place.Piece("holes").Add(new WhackAMoleController
        {
            moleSprites = [.. Enumerable.Range(1, Faces).Select(i => scene.Sprite("cast.svg", $"face-{i}"))],
            countdownNumbers = [.. new[] { 3, 2, 1 }.Select(i => AddPicture(scene, $"count-{i}"))],
            countDownSound = scene.Sound("countdown"),
            countDownEndSound = scene.Sound("begin"),
            endSound = scene.Sound("end"),
            clock = clock,
            playAgainButton = place.Piece("play-again"),
        });
        // An active controller would start counting down behind the intro.
        game.GameObject.IsActive = false;
        AddMoles(scene, place, hats);
        WhackAMoleIntro intro = AddIntro(scene, kit, game);
        // Both endings need the finished controller, so they can't be given in its initializer.
        // They must be set before the first game is over, and ButtonAtEnd reads the shop as well.
        game.end = Concert.Build(scene, place, kit, game, hats);
        game.shop = HatShop.Build(scene, kit, game, hats);

        scene.Add(new Band { game = game }, band =>
        {
            AudioSource source = band.Need<AudioSource>();
            (source.Clip, source.Loop, source.Volume) = (scene.Sound("band"), true, 0.6f);
        });
        place.Prop("moon", null, Acts.Smile);
        place.Prop("shop", null, Acts.Tumble);
        // The first that applies wins: the sufferer while the intro speaks, then a mole that is
        // up, then the button of the ending this game leads to. Otherwise there is no hint.
        kit.hand.Shows(() =>
            intro.IsTelling ? new Hint(intro.introAnim.GameObject)
            : game.FindUp() is { } mole ? new Hint(mole.GameObject)
            : kit.IsOver ? new Hint(game.ButtonAtEnd) : null);
    }

    static void AddMoles(SceneBuilder scene, Artwork place, Sprite[] hats)
    {
        // One inactive burst serves all moles, as each hit makes its own copy of it.
        GameObject notes = AddNotes(scene);
        Sprite singing = scene.Sprite("cast.svg", "singing");
        for (int i = 1; i <= Holes; i++)
        {
            bool isBehind = i <= FirstRow;
            // The controller finds the mole by the name "Mole", so renaming it here breaks its
            // Start.
            GameObject body = scene.Add("Mole", place.Piece($"hole-{i}")), song = scene.Add("song", body);
            song.Add(new SpriteRenderer { Sprite = singing });
            var hat = scene.Add("hat", body).Add(new Hat { hats = hats, whirl = scene.Sound("hat") });
            hat.LocalPosition = new Vector3(0, 1.78f, 0);
            // With a single clip in the array, the pick in Hit can only give the note of this
            // hole: hole 3 sounds note-3.
            var mole = body.Add(new Mole
            {
                undergroundPos = underground,
                hitParticle = notes,
                hat = hat,
                song = song,
                notes = [scene.Sound($"note-{i}")],
                goUpSound = scene.Sound("up"),
                missSound = scene.Sound("grumble"),
                tapMissSound = scene.Sound("soil"),
            });
            body.OnTap(mole, m => m.GoUnderground());
            body.LocalPosition = underground;

            // A tap on the hill goes through Molehill, which passes it on as a touch of the mole
            // if that is up and as a miss if it is down.
            GameObject hill = place.Piece($"mound-{i}").AddOnTap(new Molehill { mole = mole }, h => h.Tap()).GameObject;
            // In front the order is mole 1, hill 2: the mole of hole 5 covers the back row but is
            // hidden by its own hill as it sinks. The back row has 0 for both.
            body.PutAt(isBehind ? 0 : SecondRow);
            hill.PutAt(isBehind ? 0 : SecondHills);
        }
        place.Piece("soil").PutAt(SecondHills);
    }

    static WhackAMoleIntro AddIntro(SceneBuilder scene, GameKit kit, WhackAMoleController game)
    {
        Artwork layer = scene.Draw("intro.svg");
        SoundShelf.Fill(scene, layer.GameObject);
        layer.GameObject.PutAt(InFront);
        GameObject sufferer = layer.Piece("sufferer");
        sufferer.Add<Noises>();
        // The intro waits for the Idle state before it lets the game begin, so the way from
        // Struggle over Relief to Idle must stay unbroken. SpeechOver opens the first step, and
        // the end of Relief the second.
        sufferer.Add<Animator>(a =>
        {
            a.Parameter(WhackAMoleIntro.SpeechOver);
            a.State(Acts.Struggle.Name, Acts.Struggle).To(Acts.Relief.Name).When(WhackAMoleIntro.SpeechOver).Fade(0.1f);
            a.State(Acts.Relief.Name, Acts.Relief).To(WhackAMoleIntro.Idle).AtEnd();
            a.State(WhackAMoleIntro.Idle);
        });
        // It stays disabled until the kit reports that the scene is seen, so that the story isn't
        // told too early.
        var intro = layer.GameObject.Add(new WhackAMoleIntro
        {
            blurImage = layer.Piece("blur-image").Need<SpriteRenderer>(),
            introAnim = sufferer.Need<Animator>(),
            wamController = game,
            skipButton = layer.Piece("skip"),
            introNarration = scene.Sound("moles-hats"),
            complaint = scene.Sound("grumble"),
            Enabled = false,
        });
        intro.skipButton.ShrinkOnPress().OnTap(intro, i => i.SkipIntro());
        sufferer.OnTap(intro, i => i.Knock());
        kit.OnSeen.Add(intro, i => i.Enabled = true);
        return intro;
    }

    /// <summary>
    /// Hidden at first; the controller shows each of the numbers for one second, in the order of
    /// its array.
    /// </summary>
    static GameObject AddPicture(SceneBuilder scene, string piece)
    {
        GameObject picture = scene.Add(piece);
        picture.Add(new SpriteRenderer { Sprite = scene.Sprite("cast.svg", piece), SortingOrder = InFront });
        picture.IsActive = false;
        return picture;
    }

    /// <summary>
    /// Kept inactive as a pattern. Hit switches on only the copies, which are destroyed after two
    /// seconds.
    /// </summary>
    static GameObject AddNotes(SceneBuilder scene)
    {
        GameObject notes = scene.Add("notes");
        notes.IsActive = false;
        Concert.Fly(scene, notes.Add(new ParticleSystem { SingleBurst = 6 }));
        return notes;
    }
}
