using Pao.Shell.Menu;

namespace Pao.Games.AdventCalendar;

/// <summary>
/// A bear has woken in the middle of winter and has nothing to wear. Behind 24 doors live neighbours who give him what they no longer
/// need, or who would like to play.
/// </summary>
public sealed class CalendarScene : GameScene
{
    protected override string Drawing => "calendar.svg";

    protected override void SetUp(SceneBuilder scene, Artwork house, GameKit kit)
    {
        ControllerClothesDragging bear = DressingRoom.Add(scene, house);
        var board = house.GameObject.Add(new XmasCalendarController
        {
            kit = kit,
            halo = house.Piece("today"),
            dressingTrans = house.Piece("torso"),
            whichShines = scene.Sound("calendar-which"),
            unlockGiftSound = Sounds("unlock"),
            openGiftSound = Sounds("open"),
            giveGiftSound = Sounds("give"),
            openSceneSound = Sounds("game"),
            lockedGiftSound = Sounds("locked-1", "locked-2", "calendar-wait"),
            newClothesSound = Sounds("given", "calendar-christmas"),
        });
        house.Alive("today-rays", new Animation("turn").Rotate("", (0, 0), (40, -360, Ease.Linear)));
        GameObject burst = house.Piece("burst");
        burst.Need<SpriteRenderer>().SortingOrder = 10;
        scene.Add("carrier", burst).Add(new SpriteRenderer { SortingOrder = 11 });

        foreach ((int i, Present present) in Present.All.Index())
            board.gifts.Add(AddDoor(scene, house, board, burst, i + 1, present, bear));

        scene.Add<NewDay>();
        kit.isToy = true;
        kit.hand.Shows(board.NextMove);
        kit.OnSeen.Add(board, b => b.Greet());
        DeveloperCorner.Build(scene, new CalendarCheats { board = board });

        SimpleAudio Sounds(params string[] names) => new(names.Select(scene.Sound));
    }

    static XmasCalendarGift AddDoor(
        SceneBuilder scene, Artwork house, XmasCalendarController board, GameObject burst, int number, Present present,
        ControllerClothesDragging bear)
    {
        GameObject door = house.Piece($"door-{number}"), leaf = house.Piece($"leaf-{number}");
        leaf.Name = "leaf";
        Label label = scene.Number(leaf, Vector3.Zero, 70);
        label.Position = door.Position + new Vector3(-0.06f, 0, 0);
        (label.Color, label.Outline, label.SortingOrder) = (new Color(255, 247, 230), 5, 2);
        GameObject preview = scene.Add("preview", door);
        (preview.SiblingIndex, preview.IsActive) = (0, false);
        Scene? game = present.FindGame();
        GameObject[] things = [.. present.Things.Select(bear.FindGift)];
        Sprite picture = game is null
            ? things[0].Need<SpriteRenderer>().Sprite!
            : scene.Sprite(System.IO.Path.Combine(game.Folder, "menu.svg"), Pao.Engine.Drawing.Background);
        // All pictures above all doors, and all numbers above those, are drawn in a few strokes.
        scene.Add("picture", preview).Add(new SpriteRenderer { SortingOrder = 1 }).LocalScale = new Vector3(picture.ScaleToFit(1.2f));
        AddSparks(scene, door, board.kit.stars.Sprite);

        door.Add<Animator>(DoorActs.Teach);
        door.Add<RandomizeAnimationOffset>();
        return door.ShrinkOnPress().AddOnTap(new XmasCalendarGift
        {
            controller = board,
            giftEffectPrefab = burst,
            previewObject = preview,
            giftPreviewSprite = picture,
            giftItems = [.. things],
            giftScene = game is null ? null : new SceneReference(game.Path),
        }, d => d.HandleTouch());
    }

    static void AddSparks(SceneBuilder scene, GameObject door, Sprite? star) => scene.Add("sparks", door).Add(new ParticleSystem
    {
        Sprite = star,
        SortingOrder = 2,
        Rate = 60,
        Duration = 0.3f,
        Loops = false,
        PlaysByItself = false,
        Speed = (2, 5),
        Direction = (0, 360),
        Drag = 3,
        Lifetime = (0.5f, 0.9f),
        Size = (0.2f, 0.45f),
        Colors = [new(255, 217, 120), new(255, 241, 194), new(246, 184, 75)],
        SizeOverLife = [1, 0.8f, 0],
    });
}
