namespace Pao.Games.Memory;

/// <summary>Friends beside the lines, who are glad about each pair, and the arm that shows how to play.</summary>
public sealed class Helpers : Component
{
    public required GridManager board;
    public required GameKit kit;
    public required Character[] friends;

    int misses;

    public void Cheer()
    {
        misses = 0;
        Character friend = Chance.Pick(friends);
        friend.Show(Feeling.Joy, 1.6f);
        if (Chance.OneIn(2)) friend.Clap();
        else friend.Jump();
    }

    /// <summary>A wrong pair is no mistake: they only look surprised now and then.</summary>
    public void Wonder()
    {
        if (++misses % 3 == 0) friends[misses / 3 % friends.Length].Show(Feeling.Surprise, 1.2f);
    }

    protected override void Start() => kit.hand.Shows(board.NextMove);
}
