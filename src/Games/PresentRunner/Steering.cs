namespace Pao.Games.PresentRunner;

/// <summary>
/// Steers a run as a child does: jumps for joy, sees most gaps and chimneys, some of them too late, and now and then none at all.
/// </summary>
public sealed class Steering : Component
{
    const float Latest = 0.6f, Earliest = 4;

    const int Dreams = 12, Joy = 150;

    public required GameKit kit;
    public required PlayerController runner;
    public required TrophyController trophy;

    readonly Random random = new(5);

    /// <summary>Where a hesitating child should tap: nowhere, as long as no tap counts.</summary>
    public Hint? Next => kit.again.IsActive ? new Hint(kit.again)
        : UpdateManager.Started && !trophy.GameObject.IsActive ? new Hint(runner.GameObject) : null;

    public void Play(PlayingChild child)
    {
        if (kit.again.IsActive) child.Finger.Tap(kit.again);
        else if (!UpdateManager.Started || trophy.GameObject.IsActive) child.Wait(0.3f);
        else Run(child);
    }

    /// <summary>One jump, or what should have been one.</summary>
    void Run(PlayingChild child)
    {
        float sees = MathHelper.Lerp(Latest, Earliest, random.NextSingle());
        bool isDreaming = random.Next(Dreams) == 0;
        while (UpdateManager.Started && !trophy.GameObject.IsActive)
        {
            bool isFallingIn = !runner.IsGrounded && runner.Need<Rigidbody2D>().Velocity.Y < 0 && IsLane(0.5f) && runner.Position.Y < 2;
            if (isFallingIn || runner.IsGrounded && (!isDreaming && IsDanger(sees) || random.Next(Joy) == 0)) break;
            child.Wait(0.01f);
        }
        if (!UpdateManager.Started) return;
        child.Touch(new Vector2(200 + 1500 * random.NextSingle(), 100 + 600 * random.NextSingle()));
        child.Wait(0.15f);
    }

    bool IsDanger(float ahead) => runner.Need<Raycaster>().MaxX < runner.Position.X + ahead + 0.5f || IsLane(ahead);

    bool IsLane(float ahead) => runner.Need<Raycaster>().IsLane(runner.Position.X + ahead);
}
