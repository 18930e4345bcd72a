namespace Pao.Games.PresentRunner;

/// <summary>Behind the goal the lid opens, and what was caught flies to bed: each sits down on a branch and closes its wings.</summary>
public sealed class Homecoming : Component
{
    /// <summary>In the order of <see cref="Present.PresentColor"/>.</summary>
    public static readonly string[] Colors = ["green", "red", "yellow"];

    const float BetweenTwo = 0.13f, Flight = 0.9f, Size = 1.2f;

    const int OnFir = -6;

    /// <summary>On the fir, as it was drawn.</summary>
    static readonly Vector2[] branches =
    [
        new(-2.2f, 1.2f), new(1.9f, 1.3f), new(-0.2f, 1.1f), new(-1.3f, 2.9f), new(1.7f, 3), new(0.3f, 2.8f),
        new(-0.9f, 4.6f), new(1.1f, 4.8f), new(-3.4f, 1), new(3.3f, 1), new(0, 6.4f), new(-2.5f, 2.7f),
    ];

    public required PresentManager caught;
    public required GameObject fir;

    /// <summary>One of each colour to copy.</summary>
    public required GameObject[] beds;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Player") StartRoutine(FlyToBed(other.GameObject));
    }

    IEnumerator<Wait> FlyToBed(GameObject runner)
    {
        int[] left = [caught.GreenAmount, caught.RedAmount, caught.YellowAmount];
        for (int i = 0; i < branches.Length && left.Sum() > 0; i++)
        {
            int color = i % left.Length;
            while (left[color] == 0) color = (color + 1) % left.Length;
            left[color]--;
            StartRoutine(Settle(beds[color].Copy(fir, runner.Position + Vector3.UnitY), branches[i]));
            yield return Wait.Seconds(BetweenTwo);
        }
        var happy = runner.GetInChildren<Character>()!;
        happy.Show(Feeling.Joy, 3);
        happy.Cheer();
    }

    static IEnumerator<Wait> Settle(GameObject present, Vector2 branch)
    {
        present.BringOut(OnFir);
        present.LocalScale = new Vector3(0.2f);
        present.ScaleTo(Size, Flight, Ease.OutBack);
        Vector3 from = present.LocalPosition, to = new(branch, 0);
        yield return Wait.For(present.MoveAlong([from, Vector3.Lerp(from, to, 0.5f) + 2 * Vector3.UnitY, to], Flight, Ease.InOutSine,
            Space.Local));
        present.Get<AnimationPlayer>()?.Stop();
    }
}
