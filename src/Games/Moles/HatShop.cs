namespace Pao.Games.Moles;

/// <summary>
/// Beyond the meadow stands the shop that the wind has emptied. After every second game all hats that were knocked off fall back onto
/// its shelves, and whoever keeps the shop tries on each that a child touches.
/// </summary>
static class HatShop
{
    /// <summary>Drawing orders: hats lie behind the edge of their shelf, and the curtain hides both.</summary>
    const int Shelves = 2, Curtain = 3, Awning = 4;

    /// <summary>That of hats on their way to the keeper's head.</summary>
    public const int InFront = 5;

    /// <summary>Half of what a shelf has room for.</summary>
    const float Reach = 4.2f;

    static readonly Color ink = new(0x5F, 0x3B, 0x39);

    public static WhackAMoleEndOLD Build(SceneBuilder scene, GameKit kit, WhackAMoleController game, Sprite[] hats)
    {
        Artwork shop = scene.Draw("shop.svg");
        shop.LocalPosition = new Vector3(-Screen.Width / Screen.UnitsPerWorldUnit, 0, 0);
        shop.Piece("curtain").Need<SpriteRenderer>().SortingOrder = Curtain;
        shop.Piece("awning").Need<SpriteRenderer>().SortingOrder = Awning;
        Character keeper = scene.Friend("rassel", 1730, 990, shop.GameObject);

        var end = scene.Add(new WhackAMoleEndOLD
        {
            contr = game,
            curtain = shop.Piece("curtain"),
            playAgainButton = shop.Piece("play-again"),
            sprites = hats,
            spawnSounds = [.. Enumerable.Range(1, MolesScene.Notes).Select(i => scene.Sound($"note-{i}"))],
            goodScoreSound = scene.Sound("applause"),
            zeroScoreSound = scene.Sound("giggle"),
            scoreText = scene.Number(shop.Piece("sign"), new Vector3(0, -0.14f, 0), 130),
        }, e =>
        {
            (e.scoreText.Color, e.scoreText.Text) = (ink, "");
            for (int i = 1; i <= 3; i++)
            {
                GameObject shelf = shop.Piece($"row-{i}");
                shelf.Need<SpriteRenderer>().SortingOrder = Shelves;
                e.rows.Add(shelf.Add(new EdgeCollider2D { Points = [new(-Reach, 0), new(Reach, 0)] }));
            }
        });
        end.OnOpened.Add(keeper, k => k.Show(Feeling.Surprise, 3));
        end.OnCounted.Add(keeper, k => k.Cheer());
        end.OnCounted.Add(keeper, k => k.Say(Line.Thanks));
        end.OnCounted.Add(kit, k => k.Celebrate());
        var tower = keeper.Piece("hat").Add(new HatTower { hats = hats });
        end.OnTouched.Add(tower, (t, hat) => t.Take(hat));
        end.playAgainButton.Need<SpriteRenderer>().SortingOrder = Awning;
        end.playAgainButton.OnTap(game, g => g.PlayAgain()).OnTap(tower, t => t.Clear()).OnTap(kit, k => k.Choose());
        shop.Prop("awning", null, Acts.Billow);
        shop.Prop("sign", null, Acts.Sway);
        return end;
    }
}
