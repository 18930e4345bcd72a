namespace Pao.Racing;

/// <summary>Calls the start, and is delighted until the chair tips.</summary>
public sealed class Starter : Component
{
    const float Tips = 1.6f;

    /// <summary>The sound comes in as slowly as on every screen: nobody would hear where the count begins.</summary>
    const float Calls = 0.6f;

    public required Character nuli;
    public required GameObject towel;
    public required Clip call;

    protected override void Start()
    {
        towel.IsActive = true;
        nuli.Show(Feeling.Joy, Tips);
        nuli.Wave();
        CallLater(nameof(Call), Calls);
        CallLater(nameof(NoticeTheChair), Tips);
    }

    void Call() => nuli.Say(call);

    void NoticeTheChair() => nuli.Show(Feeling.Surprise);
}
