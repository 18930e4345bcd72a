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
        glass.AddOnTap<ISpyButtonSFX>(b => b.PlayPushSound(), b => b.buttonSFX = scene.Sound("lens"));
        glass.OnTap(ui, u => u.AskForClue());

        var things = new Things(scene, ui);
        GameObject lid = trunk.Piece("lid");
        var shelf = lid.Add<FoundThings>(f => f.pictures = things.PutInto(trunk));
        ui.shelf = shelf;

        var game = scene.Add<ISpyController>(g =>
        {
            (g.kit, g.uiControllerScript, g.animator) = (kit, ui, lid.Add<Animator>(TrunkMoves.Lid));
            g.gameRooms = [FleaMarket.Build(scene, things), Harbour.Build(scene, things), Forest.Build(scene, things)];
            foreach (GameObject room in g.gameRooms)
            {
                ISpyHiddenItems hidden = room.GetInChildren<ISpyHiddenItems>(includeInactive: true)!;
                (hidden.iSpyControllerScript, hidden.iSpyUIControllerScript) = (g, ui);
            }
            (g.introClip1, g.introClip2, g.roomFinishedClip) = (scene.Sound("hello"), scene.Sound("listen"), scene.Sound("all-found"));
        });
        lid.Add<RoomTransitionEvents>(e => e.iSpyController = game);
        lid.OnTap(shelf, s => s.Rattle());
        kit.OnSeen.Add(game, g => g.Begin());
        scene.Add<NextMove>(n => (n.kit, n.ui, n.view) = (kit, ui, scrolling));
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
        ui.particleHint = scene.Add("sparks").Add<ParticleSystem>(p =>
        {
            p.Sprite = trunk.Piece("spark").Need<SpriteRenderer>().Sprite;
            p.Rate = 45;
            p.Duration = 3.2f;
            p.Loops = false;
            p.PlaysByItself = false;
            p.SortingOrder = ISpyItem.InFront;
            p.Direction = (0, 360);
            p.Speed = (0.2f, 1.4f);
            p.Lifetime = (0.5f, 1);
            p.Size = (0.25f, 0.7f);
            p.Spin = (-200, 200);
            p.SizeOverLife = [0.4f, 1, 0.7f, 0];
        });
    }
}
