namespace Pao.Goos;

/// <summary>A hollow log with somebody inside, who comes free when the sturdy goo breaks it.</summary>
public sealed class BreakableLogScript : BreakableWallScript
{
    public required GameObject shell, gooey;

    /// <summary>Below it. They let him out.</summary>
    List<CastlePipeEndScript> pipeEnds = [];

    protected override string Exclamation => "ButtonPressed";

    protected override void Start()
    {
        pipeEnds = GameObject.GetAllInChildren<CastlePipeEndScript>();
        gooey.Send(Messages.GooeyEnterPipe, 0f);
    }

    protected override IEnumerator<Wait> BreakUtil(GameObject sturdy)
    {
        yield return Wait.For(base.BreakUtil(sturdy));
        shell.IsActive = false;
        HandlePipeActions();
    }

    void HandlePipeActions()
    {
        foreach (CastlePipeEndScript end in pipeEnds) end.SendExitMessage(0);
        foreach (GameObject part in GameObject.Children.Where(part => part.Name.Contains("End", StringComparison.Ordinal)))
            part.IsActive = false;
    }
}
