using static Pao.Rooms.Playground.ItemsFromBox;

namespace Pao.Rooms.Playground;

/// <summary>The children are having supper. Now the toys play with the children's things.</summary>
public sealed class PlaygroundScene : HubRoom
{
    const float GroundHeight = 930, GarageWall = 2050;

    static readonly PhysicsMaterial2D mat = new(Friction: 0.5f, Bounce: 0.85f), slippery = new(Friction: 0.1f, Bounce: 0.3f);

    protected override string Drawing => "playground.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        room.GameObject.Add<PlaygroundInteractionCounter>();
        room.Piece("layer-sky").Add(new Ambience { day = "sparrows", night = "crickets", volume = 0.4f });
        room.Alive("cloud", Corners.Drift);
        room.Prop("sun", null, Corners.Sunset);
        room.Prop("boot-house", null, Corners.Visit, Corners.Hide);
        AddWindow(room);
        room.Piece("box-eyes").Add<Blinking>();
        Garage.Build(scene, room);

        AddGround(room);
        ItemsFromBox box = AddBox(room);
        AddTrampoline(room, box);
        AddWidePipe(room);
        Glass.Blow(room, box);
        List<BoxCollider2D> blocks = room.GameObject.GetAllInChildren<BoxCollider2D>();
        foreach (GameObject toy in box.items)
        {
            toy.Need<TrampolineItem>().passable.AddRange(blocks.Where(block => block.Name == "Rim"));
            toy.Need<TrampolineItem>().mouths.AddRange(blocks.Where(block => block.Name is "WidePipe_back" or "BoxBack"));
        }
        AddBush(room);
        for (int i = 1; i <= 3; i++) AddBalloon(scene, room, i);
    }

    /// <summary>With the light off, one sees who looks out of the boot.</summary>
    static void AddWindow(Artwork room)
    {
        GameObject window = room.Piece("boot-window");
        window.AddOnTap(new ToggleSprite
        {
            primarySprite = window.Need<SpriteRenderer>().Sprite,
            secondarySprite = room.Piece("boot-window-dark").Need<SpriteRenderer>().Sprite,
            primaryAudio = room.Sound("light-on"),
            secondaryAudio = room.Sound("light-off"),
        }, w => w.ToggleBetween());
    }

    /// <summary>The walls keep toys from rolling to the neighbours.</summary>
    static void AddGround(Artwork room)
    {
        // Behind everything, where it takes no touches from what is drawn.
        var bounds = new GameObject("bounds", room.GameObject) { SiblingIndex = 0 };
        room.Block(bounds, "Ground", 0, GroundHeight, GarageWall, GroundHeight + 400);
        room.Block(bounds, "Wall", 0, -3000, 60, GroundHeight).Material = slippery;
        room.Block(bounds, "Wall", GarageWall, -3000, GarageWall + 60, GroundHeight).Material = slippery;
        room.Block(bounds, "TrampolineSlot", 60, -3000, GarageWall, GroundHeight).IsTrigger = true;
    }

    static ItemsFromBox AddBox(Artwork room)
    {
        GameObject holder = room.Piece("toy-box").Answers(null, Box.Shoot, Box.Swallow, Box.Shake, Box.Empty);
        room.Block(holder, "Rim", 138, 790, 166, GroundHeight).Material = slippery;
        room.Block(holder, "Rim", 418, 790, 446, GroundHeight).Material = slippery;
        room.Block(holder, "BoxBack", 176, 860, 408, GroundHeight).IsTrigger = true;

        ItemsFromBox box = room.Piece("box-mouth").Add(new ItemsFromBox
        {
            itemBoxHolder = holder,
            pipeEnd = room.Piece("pipe-end"),
            items = [.. Toys.All.Select(toy => toy.Make(room))],
            shootItemAudio = room.Sound("box-shoots"),
            swallowItemAudio = room.Sound("box-swallows"),
            shakeBoxAudio = room.Sound("box-shakes"),
            emptyBoxAudio = room.Sound("box-empty"),
        });
        holder.OnTap(box, b => b.ThrowItemFromBox());
        return box;
    }

    static void AddTrampoline(Artwork room, ItemsFromBox box)
    {
        GameObject frame = room.Piece("trampoline");
        frame.Add<AudioSource>();
        BoxCollider2D zone = room.Block(frame, "bounce zone", 650, 640, 1030, 820);
        zone.Enabled = false;

        var surface = new GameObject("Mat", frame) { Position = room.Place(840, 812) };
        surface.Add(new EdgeCollider2D { Points = [new(-2, 0), new(2, 0)], IsOneWay = true, Material = mat });
        var manager = surface.Add(new TrampolineManager
        {
            itemSpawner = box,
            trampolineMat = room.Piece("mat"),
            bounceZone = zone,
            trampolineSound = room.Sound("mat-bounces"),
            impulseSound = room.Sound("mat-throws"),
        });
        frame.OnTap(manager, t => t.BounceItemsOnTrampoline());
    }

    static void AddWidePipe(Artwork room)
    {
        GameObject pipe = room.Piece("wide-pipe").Answers(null, Pipe.Launch, Pipe.Swallow);
        // Over the toys that fall in.
        room.Piece("pipe-front").Need<SpriteRenderer>().SortingOrder = 1;
        room.Block(pipe, "Rim", 1194, 760, 1222, GroundHeight).Material = slippery;
        room.Block(pipe, "Rim", 1430, 760, 1458, GroundHeight).Material = slippery;
        room.Block(pipe, "WidePipe_back", 1232, 850, 1420, GroundHeight).IsTrigger = true;

        pipe.AddOnTap(new PeekingPipe
        {
            pipeAnimator = pipe.Need<Animator>(),
            hostHolderSpawnPoint = room.Piece("host-place"),
            hostHolderPrefabs = [.. Pipe.Hosts.Select(host => Pipe.Teach(room, host))],
            swallowingSound = room.Sound("pipe-swallows"),
            peekingSound = room.Sound("pipe-rustles"),
            launchingSound = room.Sound("pipe-launches"),
        }, p => p.DoHostPeekingAnimation());
    }

    static void AddBush(Artwork room)
    {
        GameObject bush = room.Piece("bush");
        TouchButton button = bush.Button();
        var interaction = bush.Add(new DividerBushInteraction { animations = Corners.TeachBush(bush.GetOrAdd<Animator>(), room) });
        button.onTouchStart.Add(interaction, b => b.PlayAnimation());
    }

    static void AddBalloon(SceneBuilder scene, Artwork room, int number)
    {
        GameObject balloon = room.Piece($"balloon-{number}");
        TouchButton button = balloon.Button();
        balloon.Add(new Rigidbody2D { GravityScale = 0, Freeze = Freeze2D.All });
        balloon.Add(new CircleCollider2D { Radius = 0.55f });
        balloon.Add(new AudioSource { Clip = room.Sound($"balloon-pops-{number}"), PlayOnAwake = false });
        var item = balloon.Add(new BalloonItem { poppedBalloon = room.Piece($"balloon-scrap-{number}").Need<SpriteRenderer>().Sprite });
        button.onTouchStart.Add(item, b => b.PopBalloon());
        balloon.IsActive = false;
        GameObject end = scene.Add($"string {number}", room.Piece("balloons"));
        end.Position = room.Piece("box-mouth").Position;
        end.Add(new BalloonString { balloon = balloon, blowing = room.Sound("balloon-grows") });
    }
}
