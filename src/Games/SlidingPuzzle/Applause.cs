namespace Pao.Games.SlidingPuzzle;

/// <summary>A visitor who has come to admire the pictures.</summary>
public sealed class Applause : Component
{
    protected override void OnEnable() => StartRoutine(Admire());

    IEnumerator<Wait> Admire()
    {
        yield return Wait.Frame;
        Character visitor = Need<Character>();
        visitor.Turn(right: false);
        visitor.Show(Feeling.Joy);
        while (true)
        {
            visitor.Clap();
            yield return Wait.Seconds(Chance.Float(2.5f, 3.5f));
            visitor.Jump();
            yield return Wait.Seconds(1.5f);
        }
    }
}
