namespace Pao.Games.ISpy;

/// <summary>The attic's trunk opens on places where everybody has lost something. What is found stands in its lid from then on.</summary>
public sealed class ISpyScene : GameScene
{
    /// <summary>How much nearer than the places the lid, the shelf and the lens are.</summary>
    const float Near = 5;

    protected override string Drawing => "trunk.svg";

    protected override void SetUp(SceneBuilder scene, Artwork trunk, GameKit kit)
    {
        View.GameObject.Name = "Main Camera";
        var scrolling = View.GameObject.Add<ISpyCameraScrolling>();
        trunk.GameObject.Name = "UI";
        trunk.GameObject.SetParent(View.GameObject);
        trunk.GameObject.LocalPosition = new Vector3(0, 0, Near);

        var ui = trunk.GameObject.Add<ISpyUIController>(u => SetUpClues(u, scene, trunk, kit));
        GameObject glass = trunk.Piece("glass").ShrinkOnPress();
        glass.AddOnTap(new ISpyButtonSFX { buttonSFX = scene.Sound("lens") }, b => b.PlayPushSound());
        glass.OnTap(ui, u => u.AskForClue());

        var things = new Things(scene, ui);
        GameObject lid = trunk.Piece("lid");
        var shelf = lid.Add(new FoundThings { pictures = things.PutInto(trunk) });
        ui.shelf = shelf;

        var game = scene.Add(new ISpyController
        {
            kit = kit,
            uiControllerScript = ui,
            animator = lid.Add<Animator>(TrunkMoves.Lid),
            gameRooms = [FleaMarket.Build(scene, things), Harbour.Build(scene, things), Forest.Build(scene, things)],
        }, g =>
        {
            foreach (GameObject room in g.gameRooms)
            {
                ISpyHiddenItems hidden = room.GetInChildren<ISpyHiddenItems>(includeInactive: true)!;
                (hidden.iSpyControllerScript, hidden.iSpyUIControllerScript) = (g, ui);
            }
            (g.introClip1, g.introClip2, g.roomFinishedClip) = (scene.Sound("hello"), scene.Sound("listen"), scene.Sound("all-found"));
        });
        lid.Add(new RoomTransitionEvents { iSpyController = game });
        lid.OnTap(shelf, s => s.Rattle());
        kit.OnSeen.Add(game, g => g.Begin());
        scene.Add(new NextMove { kit = kit, ui = ui, view = scrolling });
    }

    static void SetUpClues(ISpyUIController ui, SceneBuilder scene, Artwork trunk, GameKit kit)
    {
        (ui.kit, ui.strip, ui.magnifyingGlass) = (kit, trunk.Piece("shelf"), trunk.Piece("glass"));
        ui.magnifyingGlass.Name = "Magnifying_Glass";
        ui.hintAnimator = ui.magnifyingGlass.Add<Animator>(TrunkMoves.Glass);
        ui.hiddenItemsUIImage =
            [.. Enumerable.Range(1, ISpyHiddenItems.Searches).Select(i => trunk.Piece($"slot-{i}").Add<SpriteRenderer>())];
        (ui.itemToUISound, ui.particleHintSound, ui.clickForHints) =
            (scene.Sound("onto-shelf"), scene.Sound("sparks"), scene.Sound("ask-me"));
        ui.particleHint = scene.Add("sparks").Add(new ParticleSystem
        {
            Sprite = trunk.Piece("spark").Need<SpriteRenderer>().Sprite,
            Rate = 45,
            Duration = 3.2f,
            Loops = false,
            PlaysByItself = false,
            SortingOrder = ISpyItem.InFront,
            Direction = (0, 360),
            Speed = (0.2f, 1.4f),
            Lifetime = (0.5f, 1),
            Size = (0.25f, 0.7f),
            Spin = (-200, 200),
            SizeOverLife = [0.4f, 1, 0.7f, 0],
        });
    }
}
