/*
 * Furnishes the bedroom from the pieces of one drawing: the window with its curtain, views and
 * mouse, three readers, the props and the dice. Furnish hands the same scene and artwork to a
 * helper for each group, which adds components to the pieces and joins them to sounds, animations
 * and taps. In the window the order counts, since the mouse and the rainbow ride both hold the
 * curtain's controller. Some touches open a game or another scene instead of only playing an
 * animation.
 */
using Pao.Games.ConnectTheDots;
using Pao.Games.FruitCatch;
using Pao.Games.GuessTheCharacter;
using Pao.Games.ISpy;
using Pao.Games.Letters;
using Pao.Games.MatchThree;
using Pao.Games.Memory;
using Pao.Games.Moles;
using Pao.Games.SlidingPuzzle;
using Pao.Games.TrickyCups;

namespace Pao.Rooms.Bedroom;

/// <summary>Here everybody reads, and what they read stands outside the window.</summary>
public sealed class BedroomScene : HubRoom
{
    /// <summary>
    /// The piece names used below belong to this drawing, so a piece renamed there must be renamed
    /// here too.
    /// </summary>
    protected override string Drawing => "bedroom.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        AddWindow(scene, room);
        AddReaders(room);
        AddProps(room);
        AddDice(room);
        foreach (string eyes in (string[])["boy-eyes", "croc-eye", "worm-eyes", "owl-eyes", "window-mouse-eyes"])
            room.Piece(eyes).Add<Blinking>();
    }

    static void AddWindow(SceneBuilder scene, Artwork room)
    {
        GameObject cloth = room.Piece("curtain"), mouse = room.Piece("mouse");
        cloth.AddSound(scene.Sound("curtain"));
        // The order of the views matters: the controller stores a view's index, here 0 for the
        // sea, 1 for space and 2 for the jungle, and steps on with (index + 1) % 3. Reordering
        // them changes what a stored number brings back.
        var curtain = cloth.Add(new PAORoomCurtainController
        {
            windowViews =
                [AddView(scene, room, "sea", Window.Swim), AddView(scene, room, "space", Window.Fly),
                    AddView(scene, room, "jungle", Window.Munch)],
        });
        // The controller requires an animator, so the teaching comes after it has been added.
        Window.TeachCurtain(cloth.Need<Animator>());
        cloth.Add<TouchArea>();

        // A tap shows her at once. StartAnimation also cancels the call that was pending, so the
        // wait of 8 to 10 seconds begins anew.
        mouse.AddOnTap(new MouseInWindowController
        {
            curtainController = curtain,
            popUpSound = AddVoice(scene, mouse, "mouse-pops-up"),
            giggleSound = AddVoice(scene, mouse, "mouse-giggles"),
        }, m => m.StartAnimation());
        Window.TeachMouse(mouse.Need<Animator>());

        GameObject ride = room.Prop("rainbow-ride", Window.Wait, Window.Slide).GameObject;
        // It shares the curtain with the mouse, so both go by the same open or closed state.
        ride.Add(new RainbowMouseController
        {
            curtainController = curtain,
            fiuSound = AddVoice(scene, ride, "fiu"),
            fiuBackWardsSound = AddVoice(scene, ride, "fiu-backwards"),
        });
    }

    /// <summary>While a view is in place, the boy reads the book that it comes from.</summary>
    static GameObject AddView(SceneBuilder scene, Artwork room, string story, Animation life)
    {
        GameObject view = room.Piece("view-" + story), cover = room.Piece("cover-" + story);
        view.AddSound(scene.Sound(story));
        // The curtain controller plays this view's sound when it opens and stops it when it
        // closes; a sound that started by itself would be heard through a closed curtain.
        view.Add(new NearbySound { playsByItself = false });
        view.Add<AnimationPlayer>().Add(life);
        // The curtain only switches views on and off, and the cover follows through these events.
        // The new view is switched on before the old one goes off, which does no harm as each
        // story has its own cover.
        view.Add<GameObjectEvents>(events =>
        {
            events.onEnable.Add(cover, c => c.IsActive = true);
            events.onDisable.Add(cover, c => c.IsActive = false);
        });
        return view;
    }

    /// <summary>
    /// Gives each sound an object and a source of its own, so that one voice needn't share a source
    /// with another.
    /// </summary>
    static AudioSource AddVoice(SceneBuilder scene, GameObject owner, string sound) =>
        scene.Add(sound, owner).AddSound(scene.Sound(sound));

    static void AddReaders(Artwork room)
    {
        // The controller gets the boy's book as a separate piece, and his animator is taught the
        // states in Boy.
        var boy = room.Piece("boy").Add(new ReadingBoyController { book = room.Piece("boy-book") });
        Boy.Teach(boy.Need<Animator>());
        boy.GameObject.Add<Noises>();
        boy.GameObject.OnTap(boy, b => b.OnReadingBoyClicked());

        var croc = room.Piece("croc").Add(new ThrowBookScript { book = room.Piece("croc-book") });
        Readers.TeachCroc(croc.Need<Animator>());
        croc.GameObject.Add<Noises>();
        croc.GameObject.OnTap(croc, c => c.ThrowBook());

        GameObject doll = room.Piece("rabbit");
        // Unlike the boy and the croc, the rabbit is taught no animations here: its controller
        // gets the limbs and two head pictures, of which lookDown is the one the head has from the
        // start.
        var rabbit = doll.Add(new ReadingBoy
        {
            footLeft = room.Piece("rabbit-foot-left"),
            footRight = room.Piece("rabbit-foot-right"),
            handLeft = room.Piece("rabbit-hand-left"),
            handRight = room.Piece("rabbit-hand-right"),
            head = room.Piece("rabbit-head"),
            book = room.Piece("rabbit-book"),
            lookUp = room.Piece("rabbit-head-up").Need<SpriteRenderer>().Sprite!,
            lookDown = room.Piece("rabbit-head").Need<SpriteRenderer>().Sprite!,
        });
        // One tap does two things, and neither handler waits for the other.
        doll.OnTap(rabbit, r => r.ThrowBook()).OnTap(doll.Add<Noises>(), n => n.Play("rabbit-squeaks"));
    }

    /// <summary>What shall we play today?</summary>
    static void AddDice(Artwork room)
    {
        // In Corners.Throw the dice lands for the last time at 0.95 s, which leaves 0.15 s to see
        // it lie. A longer throw needs a longer delay.
        const float untilItLies = 1.1f;
        room.Prop("dice", null, Corners.Throw).GameObject
            .OpensAnyOf(new FruitCatchScene(), new GuessTheCharacterScene(), new ISpyScene(), new MatchThreeScene(), new MemoryScene(),
                new MolesScene(), new SlidingPuzzleScene(), new TrickyCupsScene())
            .Need<SceneOpener>()._delay = untilItLies;
    }

    static void AddProps(Artwork room)
    {
        room.Prop("story", null, Story.Open, Story.Wake, Story.Shut).startsOver = true;
        room.Prop("moon-book", null, Story.Moonrise);
        room.Piece("letter-books").Opens<LettersScene>();
        room.Prop("bookmark", null, Readers.Bookmark);
        room.Prop("flyer", Readers.Hover, Readers.Flutter);
        room.Prop("lamp", null, Readers.Greet);
        room.Prop("worm-home", null, Readers.Worm);
        // The name serves twice: "ship" finds the piece "book-ship" and also picks what
        // Readers.Speak builds.
        foreach (string book in (string[])["ship", "rooster", "frog", "ghost"]) room.Prop($"book-{book}", null, Readers.Speak(book));

        room.Prop("stars", null, Corners.Sway).GameObject.Opens<StarrySkyScene>();
        room.Prop("pillow-1", null, Corners.Plump);
        room.Prop("pillow-2", null, Corners.Feather);
        room.Prop("drawers", null, Corners.Drawers);
        room.Prop("vase", null, Corners.Leaf);
        room.Prop("measure", null, Corners.Stretch);
        room.Prop("twig", Corners.Wind.Loop(), Corners.Rustle);
        room.Prop("night-owl", null, Corners.Owl);
        // Twinkle needs the name as well, since it blinks the bulbs "lights-left-1" and
        // "lights-left-2" of the set "lights-left".
        foreach (string lights in (string[])["lights-left", "lights-right"]) room.Prop(lights, null, Corners.Twinkle(lights));
        // The number picks both the slipper and its sound, and it starts at 1.
        for (int fish = 1; fish <= 2; fish++) room.Prop($"slipper-{fish}", null, Corners.Flop(fish));
    }
}
