namespace Pao.Goos;

/// <summary>A seat. As soon as both of a pair are taken, those who sit there change places.</summary>
public sealed class Swapper : Component
{
    public SwapperManager manager = null!;

    readonly List<GameObject> visitors = [];

    /// <summary>Who has sat there longest.</summary>
    public GameObject? Target => visitors.FirstOrDefault();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!GooKind.IsName(other.GameObject.Name) || visitors.Contains(other.GameObject)) return;
        visitors.Add(other.GameObject);
        manager.StartMovement();
    }

    protected override void OnTriggerExit2D(Collider2D other) => visitors.Remove(other.GameObject);
}

/// <summary>Two seats, by which goos swap at once, or are carried round on a carousel.</summary>
public sealed class SwapperManager : Component
{
    const float Rest = 2;

    /// <summary>Physics steps that the carousel needs for half a turn.</summary>
    const int Steps = 45;

    public Swapper[] swappers = [];
    public Clip? sound;

    /// <summary>What turns with the goos. Without it they change places at once.</summary>
    public GameObject? carousel;

    bool recentlyTransported;

    public void StartMovement()
    {
        if (recentlyTransported || swappers[0].Target is not { } first || swappers[1].Target is not { } second || first == second) return;
        recentlyTransported = true;
        CallLater(nameof(Cooldown), Rest);
        Sound.Play(sound);
        foreach (GameObject goo in (GameObject[])[first, second]) goo.Send(Messages.LoseTouch);
        if (carousel is not null) StartRoutine(Turn(first, second, carousel));
        else (first.Position, second.Position) = (swappers[1].Position, swappers[0].Position);
    }

    void Cooldown() => recentlyTransported = false;

    IEnumerator<Wait> Turn(GameObject first, GameObject second, GameObject disc)
    {
        Vector2 middle = ((swappers[0].Position + swappers[1].Position) / 2).ToVector2();
        Vector2 arm = swappers[0].Position.ToVector2() - middle;
        foreach (GameObject goo in (GameObject[])[first, second]) goo.Send(Messages.DisableTouch);
        for (int step = 1; step <= Steps; step++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * step / Steps);
            Vector2 turned = new(arm.X * cos - arm.Y * sin, arm.X * sin + arm.Y * cos);
            (first.Position, second.Position) = (new Vector3(middle + turned, 0), new Vector3(middle - turned, 0));
            disc.LocalAngle += 180f / Steps;
            yield return Wait.FixedStep;
        }
        foreach (GameObject goo in (GameObject[])[first, second]) goo.Send(Messages.EnableTouch);
    }
}
