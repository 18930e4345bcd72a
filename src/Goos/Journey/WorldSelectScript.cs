using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>The book's contents: a picture for each world with its crystals. A tap turns to its page; worlds ahead still sleep.</summary>
public sealed class WorldSelectScript : Component
{
    const float TurnTime = 1.2f, GemsApart = 0.2f, GemsBelow = 1.12f;

    static readonly Color missing = new(58, 42, 68, 110);

    public LevelMapManagerScript map = null!;
    public List<GameObject> cards = [], veils = [];

    public void Toggle()
    {
        map.Play("page");
        GameObject.IsActive = !GameObject.IsActive;
        if (!GameObject.IsActive) return;
        foreach ((GameObject card, GameObject veil) in cards.Zip(veils))
        {
            veil.IsActive = !IsOpen(card);
            card.ScaleFrom(0.7f, 0.5f, Ease.OutBack);
        }
    }

    public void Choose(GameObject card)
    {
        if (!IsOpen(card))
        {
            map.Play("snore");
            card.PunchRotation(5, 0.6f);
            return;
        }
        Toggle();
        map.scroller.TurnTo(cards.IndexOf(card), TurnTime);
    }

    internal static void Build(SceneBuilder scene, GameKit kit, LevelMapManagerScript map)
    {
        Artwork sheet = scene.Draw("cards.svg", kit.GameObject);
        GameObject cover = sheet.Piece("cover"), gem = sheet.Piece("gem"), veil = sheet.Piece("veil");
        var contents = cover.Add<WorldSelectScript>(c => c.map = map);
        cover.OnTap(contents, c => c.Toggle());
        foreach ((State world, (string, string Scene)[] levels) in LevelNames)
        {
            GameObject card = sheet.Piece(world.ToString().ToLowerInvariant());
            card.SetParent(cover);
            card.ShrinkOnPress().OnTap(contents, (c, tapped) => c.Choose(tapped), card);
            contents.cards.Add(card);
            contents.veils.Add(Hang(veil, card, Vector3.Zero));
            string[] crystals = [.. levels.Select(l => l.Scene).Where(level => HasCollectable(level) && Level.Exists(level))];
            foreach ((int i, string level) in crystals.Index())
                Hang(gem, card, new Vector3((i - (crystals.Length - 1) / 2f) * GemsApart, -GemsBelow, 0)).Need<SpriteRenderer>().Color =
                    DataStorage.IsCollectableCollected(level) ? Color.White : missing;
        }
        cover.IsActive = gem.IsActive = veil.IsActive = false;
        sheet.Piece("contents").ShrinkOnPress().OnTap(contents, c => c.Toggle());

        static GameObject Hang(GameObject template, GameObject card, Vector3 place)
        {
            GameObject copy = template.Copy(card);
            copy.LocalPosition = place;
            return copy;
        }
    }

    bool IsOpen(GameObject card) => map.IsWorldOpen((State)Enum.Parse(typeof(State), card.Name, ignoreCase: true));
}
