namespace Pao.Racing;

/// <summary>Calls the start, and is delighted until the chair tips.</summary>
public sealed class Starter : Component
{
    const float Tips = 1.6f;

    public required Character nuli;
    public required GameObject towel;
    public required Clip call;

    protected override void Start()
    {
        towel.IsActive = true;
        nuli.Show(Feeling.Joy, Tips);
        nuli.Wave();
        nuli.Say(call);
        CallLater(nameof(NoticeTheChair), Tips);
    }

    void NoticeTheChair() => nuli.Show(Feeling.Surprise);
}
