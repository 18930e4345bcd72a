namespace Pao.Games.Counting;

/// <summary>A box that knows how many lie in it: its sign shows the number, and somebody says it.</summary>
[Requires(typeof(Animator))]
public sealed class Crate : Component
{
    static readonly Animation refuse = new Animation("refuse")
        .Rotate("", (0, 0), (0.08f, -5), (0.2f, 5), (0.32f, -4), (0.44f, 3), (0.6f, 0)).Squash("", 0, 0.08f);

    static readonly Animation hop = new Animation("hop")
        .Hop("", 0, 0.24f, 0.25f).Squash("", 0.24f, 0.08f);

    public required SpriteRenderer sign;
    public required Sprite[] numbers;
    public required Clip[] words;
    public required Clip knock;
    public required Character host;

    public int Count { get; private set; }

    public static void Teach(Animator box)
    {
        box.State("Waiting");
        box.FromAnyTo("IncorrectItem").When("IncorrectItem");
        box.State("IncorrectItem", refuse).To("Waiting");
        box.FromAnyTo("Hop").When("Hop");
        box.State("Hop", hop).To("Waiting");
    }

    public void Receive()
    {
        sign.Sprite = numbers[Count];
        Count++;
        Hop();
    }

    /// <summary>Also for a tap: it says again how many there are.</summary>
    public void Hop()
    {
        Need<Animator>().Trigger("Hop");
        Sound.Play(knock);
        if (Count == 0) return;
        sign.PunchScale(0.4f, 0.8f);
        host.Say(words[Count - 1]);
    }
}
