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
        var board = house.GameObject.Add<XmasCalendarController>(c =>
        {
            (c.kit, c.halo, c.dressingTrans) = (kit, house.Piece("today"), house.Piece("torso"));
            c.whichShines = scene.Sound("calendar-which");
            (c.unlockGiftSound, c.openGiftSound) = (Sounds("unlock"), Sounds("open"));
            (c.giveGiftSound, c.openSceneSound) = (Sounds("give"), Sounds("game"));
            (c.lockedGiftSound, c.newClothesSound) =
                (Sounds("locked-1", "locked-2", "calendar-wait"), Sounds("given", "calendar-christmas"));
        });
        house.Alive("today-rays", new Animation("turn").Rotate("", (0, 0), (40, -360, Ease.Linear)));
        GameObject burst = house.Piece("burst");
        burst.Need<SpriteRenderer>().SortingOrder = 10;
        scene.Add("carrier", burst).Add<SpriteRenderer>(r => r.SortingOrder = 11);

        foreach ((int i, Present present) in Present.All.Index())
            board.gifts.Add(AddDoor(scene, house, board, burst, i + 1, present, bear));

        kit.isToy = true;
        kit.hand.Shows(board.NextMove);
        kit.OnSeen.Add(board, b => b.Greet());
        DeveloperCorner.Build<CalendarCheats>(scene, c => c.board = board);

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
        scene.Add("picture", preview).Add<SpriteRenderer>(r => r.SortingOrder = 1).LocalScale = new Vector3(picture.ScaleToFit(1.2f));
        AddSparks(scene, door, board.kit.stars.Sprite);

        door.Add<Animator>(DoorActs.Teach);
        door.Add<RandomizeAnimationOffset>();
        return door.ShrinkOnPress().AddOnTap<XmasCalendarGift>(d => d.HandleTouch(), d =>
        {
            d.controller = board;
            d.giftEffectPrefab = burst;
            d.previewObject = preview;
            d.giftPreviewSprite = picture;
            d.giftItems = [.. things];
            if (game is not null) d.giftScene = new SceneReference(game.Path);
        });
    }

    static void AddSparks(SceneBuilder scene, GameObject door, Sprite? star) => scene.Add("sparks", door).Add<ParticleSystem>(p =>
    {
        p.Sprite = star;
        p.Rate = 60;
        p.Duration = 0.3f;
        p.Loops = false;
        p.PlaysByItself = false;
        p.Speed = (2, 5);
        p.Direction = (0, 360);
        p.Drag = 3;
        p.Lifetime = (0.5f, 0.9f);
        p.Size = (0.2f, 0.45f);
        (p.Colors, p.SizeOverLife) = ([new(255, 217, 120), new(255, 241, 194), new(246, 184, 75)], [1, 0.8f, 0]);
    });
}
