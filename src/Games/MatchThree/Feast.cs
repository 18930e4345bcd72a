namespace Pao.Games.MatchThree;

/// <summary>Two guests eat whatever leaves the board, each from their own half. They eat everything, socks as well.</summary>
public sealed class Feast : Component
{
    /// <summary>For a game against the clock, which may bring more moves or fewer.</summary>
    const int GoodMoves = 12;

    const float Flight = 0.55f, Arc = 1.4f, Mouthful = 0.5f;

    /// <summary>How much wider a guest gets with each bite, and at most.</summary>
    const float Bite = 0.004f, Fullest = 1.28f;

    public required Match3Manager board;
    public required GameKit kit;
    public required Character left, right;
    public required Mice mice;
    public required Sprite sock;
    public required Clip burp;

    int lines;

    public void Serve(Match3Tile tile)
    {
        Character guest = tile.Position.X < 0 || tile.Position.X == 0 && Chance.OneIn(2) ? left : right;
        Sprite food = tile.Picture!;
        var bite = new GameObject(food.Name, GameObject) { Position = tile.Position };
        bite.Add(new SpriteRenderer { Sprite = food, SortingOrder = 3 });
        if (guest.Feeling is Feeling.Calm) guest.Show(Feeling.Appetite, Flight + 0.2f);

        Vector3 mouth = guest.Piece("mouth").Position, top = Vector3.Lerp(tile.Position, mouth, 0.5f) + new Vector3(0, Arc, 0);
        float seconds = Flight + 0.15f * Chance.Float();
        bite.ScaleTo(Mouthful, seconds, Ease.InCubic);
        bite.RotateBy(tile.Position.X < 0 ? 360 : -360, seconds, Ease.Linear);
        bite.MoveAlong([top, mouth], seconds, Ease.InSine).Then(() => Swallow(guest, bite, food));
    }

    /// <summary>The more lines one move brings, the gladder the guests.</summary>
    public void Praise(Match3Tile tile)
    {
        kit.Praise(tile.Position);
        if (++lines < 2) return;
        Character onlooker = tile.Position.X < 0 ? right : left;
        if (lines == 2) onlooker.Clap();
        else onlooker.Cheer();
    }

    public void Begin()
    {
        Match3GameMode game = board.Need<Match3GameMode>();
        kit.acorns.Begin(game.mode == Match3GameMode.Modes.Turns ? (int)game.value : GoodMoves);
        mice.MoveOut();
        left.Show(Feeling.Calm);
        right.Show(Feeling.Calm);
    }

    public void CountTurn()
    {
        lines = 0;
        kit.acorns.Add();
    }

    /// <summary>The guests would like to try something else as well.</summary>
    public void OrderMore() => GameFlow.GoTo<MatchThreeScene>(GameFlow.Level + 1);

    public void End() => StartRoutine(Digest());

    protected override void Start() => kit.hand.Shows(board.NextMove);

    void Swallow(Character guest, GameObject bite, Sprite food)
    {
        bite.Destroy();
        Vector3 size = guest.LocalScale;
        guest.LocalScale = size with { X = Math.Min(size.X + Bite, Fullest) };
        if (food == sock)
        {
            if (guest.Feeling != Feeling.Disgust) guest.Show(Feeling.Disgust, 1.8f, aloud: true);
        }
        else if (guest.Feeling is not (Feeling.Chewing or Feeling.Disgust)) guest.Show(Feeling.Chewing, 1.2f, aloud: !guest.IsTalking);
    }

    /// <summary>Too full for words, until it finds its way out.</summary>
    IEnumerator<Wait> Digest()
    {
        yield return Wait.Seconds(2.2f);
        foreach (Character guest in (Character[])[left, right])
        {
            guest.Show(Feeling.Surprise, 0.8f);
            guest.Say(burp);
            guest.ScaleTo(1, 0.9f, Ease.OutElastic);
            yield return Wait.Seconds(0.9f);
            guest.Show(Feeling.Joy);
        }
        mice.MoveIn();
        GameFlow.NoteFinished();
        kit.Finish(kit.again, kit.next);
    }
}
