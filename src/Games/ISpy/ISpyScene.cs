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

        GameObject glass = trunk.Piece("glass");
        glass.Name = "Magnifying_Glass";
        var ui = trunk.GameObject.Add(new ISpyUIController
        {
            kit = kit,
            strip = trunk.Piece("shelf"),
            magnifyingGlass = glass,
            hintAnimator = glass.Add<Animator>(TrunkMoves.Glass),
            hiddenItemsUIImage =
                [.. Enumerable.Range(1, ISpyHiddenItems.Searches).Select(i => trunk.Piece($"slot-{i}").Add<SpriteRenderer>())],
            particleHint = AddSparks(scene, trunk),
            itemToUISound = scene.Sound("onto-shelf"),
            particleHintSound = scene.Sound("sparks"),
            clickForHints = scene.Sound("ask-me"),
        });
        glass.ShrinkOnPress().AddOnTap(new ISpyButtonSFX { buttonSFX = scene.Sound("lens") }, b => b.PlayPushSound());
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
            introClip1 = scene.Sound("hello"),
            introClip2 = scene.Sound("listen"),
            roomFinishedClip = scene.Sound("all-found"),
        });
        game.gameRooms =
            [FleaMarket.Build(scene, things, game), Harbour.Build(scene, things, game), Forest.Build(scene, things, game)];
        foreach (GameObject part in (GameObject[])[trunk.GameObject, .. game.gameRooms]) part.Add<PulledAlong>();
        lid.Add(new RoomTransitionEvents { iSpyController = game });
        lid.OnTap(shelf, s => s.Rattle());
        kit.OnSeen.Add(game, g => g.Begin());
        scene.Add(new NextMove { kit = kit, ui = ui, view = scrolling });
    }

    static ParticleSystem AddSparks(SceneBuilder scene, Artwork trunk) => scene.Add("sparks").Add(new ParticleSystem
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
