namespace Pao.Games.Memory;

/// <summary>The board: hangs up every picture twice, and judges two open cards.</summary>
public sealed class GridManager : Component
{
    public const string LevelKey = "MuistiDifficulty";

    /// <summary>How many cards hang in a row, how many rows there are, and from how far away all of them are seen.</summary>
    static readonly (int Columns, int Rows, float Distance)[] levels = [(3, 2, 14.23f), (4, 3, 19.45f), (5, 4, 25.5f)];

    public int xCount = 4, yCount = 3;

    /// <summary>Between cards, in world units.</summary>
    public float spacing;

    public required GameObject cardPrefab;
    public CardScript? card1, card2;

    /// <summary>How long a wrong pair stays open, in seconds.</summary>
    public float waitTime = 1;

    /// <summary>1 to 3; 0 is the level that was chosen last.</summary>
    public int difficulty;

    public required AudioSource foundPairSound;
    public required SceneReference EndScene;
    public bool loading;

    Board<CardScript> cards = new(0, 0);
    int cardsLeft;

    /// <summary>The board hangs, and the camera stands where it sees all of it.</summary>
    public SceneEvent OnBuilt { get; } = new();

    /// <summary>Hands over one card of the pair.</summary>
    public SceneEvent<CardScript> OnFound { get; } = new();

    public SceneEvent OnMissed { get; } = new();

    /// <summary>Every entry changes its place.</summary>
    public static void RandomizeBuiltinArray<T>(T[] array)
    {
        for (int i = array.Length - 1; i > 0; i--)
        {
            int j = Chance.Next(i);
            (array[i], array[j]) = (array[j], array[i]);
        }
    }

    public void CheckPair()
    {
        if (card1 == null || card2 == null) return;
        if (card1!.symbolIndex != card2!.symbolIndex)
        {
            OnMissed.Invoke();
            CallLater(nameof(ResetCards), waitTime);
            return;
        }
        OnFound.Invoke(card2);
        card1.Remove();
        card2.Remove();
        card1 = card2 = null;
        foundPairSound.Play();
    }

    /// <summary>The child may open others while these still turn back.</summary>
    public void ResetCards()
    {
        card1!.RevealStart();
        card2!.RevealStart();
        card1 = card2 = null;
    }

    /// <summary>Called by each card that has reached the basket. With the last pair, the first of the two ends the game.</summary>
    public void CheckForGameOver()
    {
        cardsLeft--;
        if (cardsLeft != 1 || loading) return;
        loading = true;
        GameFlow.NoteFinished();
        GameFlow.GoTo(EndScene);
    }

    /// <summary>What a child could do now: open a card, or find out where the partner of the open one hangs.</summary>
    public Hint? NextMove()
    {
        if (card2 != null) return null;
        CardScript? next = cards.FirstOrDefault(card =>
            card is { revealed: false, tweening: false } && (card1 == null || card.symbolIndex == card1!.symbolIndex));
        return next is null ? null : new Hint(next.GameObject) { IsAnswer = card1 != null };
    }

    protected override void Start()
    {
        if (difficulty == 0) difficulty = Preferences.GetInt(LevelKey);
        if (difficulty > 0 && difficulty <= levels.Length)
        {
            (xCount, yCount, float distance) = levels[difficulty - 1];
            Camera.Main!.Position = new Vector3(0, 0, -distance);
        }
        if (xCount * yCount % 2 != 0) Log.Warning("Card count is not even", this);

        HangUp(Deal());
        OnBuilt.Invoke();
    }

    int[] Deal()
    {
        int[] symbols = [.. Enumerable.Range(0, cardPrefab.Need<CardScript>().symbolSprites.Length)];
        RandomizeBuiltinArray(symbols);
        int[] deck = new int[xCount * yCount];
        for (int i = 0; i < deck.Length / 2; i++) deck[2 * i] = deck[2 * i + 1] = symbols[i];
        RandomizeBuiltinArray(deck);
        return deck;
    }

    void HangUp(int[] deck)
    {
        BoundingBox bounds = cardPrefab.Need<SpriteRenderer>().Bounds;
        (float w, float h) = (bounds.Max.X - bounds.Min.X, bounds.Max.Y - bounds.Min.Y);
        cards = new Board<CardScript>(xCount, yCount);
        foreach (Place place in cards.Places)
        {
            GameObject card = cardPrefab.Copy(at: new Vector3((w + spacing) * place.X, -(h + spacing) * place.Y, 0));
            card.Parent = GameObject;
            cards[place] = card.Need<CardScript>();
            (cards[place].grid, cards[place].symbolIndex) = (GameObject, deck[place.X + place.Y * xCount]);
            card.IsActive = true;
        }
        cardsLeft = deck.Length;
        Position = new Vector3(-((w * xCount + spacing * (xCount - 1)) / 2 - w / 2), (h * yCount + spacing * (yCount - 1)) / 2 - h / 2, 0);
    }
}
