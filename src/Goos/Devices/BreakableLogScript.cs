namespace Pao.Goos;

/// <summary>A hollow log with somebody inside, who comes free when the sturdy goo breaks it.</summary>
public sealed class BreakableLogScript : BreakableWallScript
{
    public GameObject shell = null!, gooey = null!;

    protected override void Start() => gooey.Send(Messages.GooeyEnterPipe, 0f);

    protected override IEnumerator<Wait> BreakUtil(GameObject sturdy)
    {
        shell.IsActive = false;
        gooey.Send(Messages.GooeyExitPipe, 0f);
        return base.BreakUtil(sturdy);
    }
}
