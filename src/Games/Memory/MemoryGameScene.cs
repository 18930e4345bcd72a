namespace Pao.Games.Memory;

public sealed class MemoryGameScene : WashingDay
{
    /// <summary>In world units, whatever size they are drawn in.</summary>
    static readonly Vector2 cardSize = new(2.8f, 2.6f);

    protected override void Furnish(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.Piece("basket").Need<SpriteRenderer>().SortingOrder = 2;

        GridManager board = scene.Add<GridManager>(b =>
        {
            (b.difficulty, b.spacing, b.cardPrefab) = (GameFlow.Level, 0.3f, MakeCard(scene));
            b.EndScene = new SceneReference(new MemoryEndScene().Path);
            b.foundPairSound = b.GameObject.AddSound(scene.Sound("found"));
        });
        var lines = scene.Add<ClothesLines>(l => (l.board, l.line) = (board, scene.Sprite("cards.svg", "line")));
        board.OnBuilt.Add(lines, l => l.Stretch());
        board.OnFound.Add(kit, (k, card) => k.Praise(card.Position));

        var helpers = scene.Add<Helpers>(h => (h.board, h.kit, h.friends) =
            (board, kit, [InFront("nuli", 215), InFront("pytt", 1700)]));
        board.OnFound.Add(helpers, h => h.Cheer());
        board.OnMissed.Add(helpers, h => h.Wonder());

        Character InFront(string name, float x)
        {
            Character friend = scene.Friend(name, x, 975, garden.GameObject);
            foreach (SpriteRenderer part in friend.GameObject.GetAllInChildren<SpriteRenderer>()) part.SortingOrder = 1;
            return friend;
        }
    }

    static GameObject MakeCard(SceneBuilder scene)
    {
        Artwork pictures = scene.Draw("pictures.svg");
        pictures.GameObject.IsActive = false;
        GameObject card = scene.Add("card");
        card.IsActive = false;
        card.Add<SpriteRenderer>(r => (r.Sprite, r.Size) = (scene.Sprite("cards.svg", "back"), cardSize));
        GameObject symbol = scene.Add("symbol", card);
        symbol.IsActive = false;
        symbol.LocalScale = new Vector3(0.72f);
        symbol.LocalPosition = new Vector3(0, -0.12f, 0);
        symbol.Add<SpriteRenderer>();
        var script = card.Add<CardScript>(c =>
        {
            c.cardBackSprite = scene.Sprite("cards.svg", "face");
            c.symbolSprites = [.. pictures.GameObject.Children.Select(picture => picture.Need<SpriteRenderer>().Sprite!)];
            c.flipCardSound = card.AddSound(scene.Sound("flip"));
        });
        return card.OnTap(script, c => c.OnTouch());
    }
}
