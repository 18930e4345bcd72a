namespace Pao.Games.ISpy;

/// <summary>All that can be lost, as templates: copies of them are hidden.</summary>
sealed class Things
{
    /// <summary>In the lid, where there is more room than behind a stall.</summary>
    const float SizeOnShelf = 1.1f;

    readonly SceneBuilder scene;
    readonly ISpyUIController ui;
    readonly Artwork sheet;

    public Things(SceneBuilder scene, ISpyUIController ui)
    {
        (this.scene, this.ui) = (scene, ui);
        sheet = scene.Draw("things.svg");
        sheet.GameObject.Name = "Things";
        sheet.GameObject.IsActive = false;
        foreach (GameObject thing in sheet.GameObject.Children) MakeTemplate(thing);
    }

    public List<ISpyItem> Pick(params string[] names) => [.. names.Select(name => sheet.Piece(name).Need<ISpyItem>())];

    /// <summary>Stands one of each into the lid.</summary>
    public SpriteRenderer[] PutInto(Artwork trunk) => [.. sheet.GameObject.Children.Select((thing, i) =>
    {
        GameObject cell = trunk.Piece($"cell-{i + 1}");
        cell.LocalScale = new Vector3(SizeOnShelf);
        return cell.Add(new SpriteRenderer { Sprite = thing.Need<SpriteRenderer>().Sprite });
    })];

    void MakeTemplate(GameObject thing)
    {
        thing.LocalPosition = Vector3.Zero;

        // Nearer than what hides it, so that a finger which aims at a half hidden thing finds it.
        GameObject touch = scene.Add("touch", thing);
        touch.LocalPosition = new Vector3(0, 0, -1);
        var item = thing.Add(new ISpyItem
        {
            uiController = ui,
            col = touch.Add(new TouchArea { Area = thing.Need<SpriteRenderer>().Area }),
            animator = thing.Add<Animator>(TrunkMoves.Item),
            audioHint1 = scene.Sound($"{thing.Name}-1"),
            audioHint2 = scene.Sound($"{thing.Name}-2"),
            itemNameAudio = scene.Sound($"{thing.Name}-3"),
            spinningAudio = scene.Sound("spins"),
            notYetAudio = scene.Sound("rattle"),
        });
        thing.OnTap(item, i => i.Wobble());
        touch.OnTap(item, i => i.ItemFound());
    }
}
