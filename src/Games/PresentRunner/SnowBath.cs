namespace Pao.Games.PresentRunner;

/// <summary>Whoever stumbles dives into the snow, and comes up again with a rather silly face.</summary>
public sealed class SnowBath : Component
{
    const float Deep = -5, UpToTheBelly = 0.35f, LaneFloor = -1.1f, Under = 0.5f;

    public required PlayerController player;
    public required Character figure;
    public required AudioSource splash;

    bool isIn;

    protected override void Update()
    {
        if (isIn || !player.IsHit || Position.Y > Deep) return;
        isIn = true;
        StartRoutine(ComeUp());
    }

    IEnumerator<Wait> ComeUp()
    {
        Need<Rigidbody2D>().IsSimulated = false;
        splash.Play();
        float ground = PlatformManager.Height + (Need<Raycaster>().IsLane(Position.X) ? LaneFloor : UpToTheBelly);
        GameObject.Angle = 0;
        Position = Position with { Y = ground - 2 };
        yield return Wait.Seconds(Under);
        player._bumpParticles.Play();
        figure.Show(Feeling.Silliness);
        GameObject.MoveTo(Position with { Y = ground }, 0.5f, Ease.OutBack);
    }
}

/// <summary>Before the start he can hardly wait: each touch lets him hop and hiss.</summary>
public sealed class Eagerness : Component, IHearsTouches
{
    public required PlayerController player;
    public required Character figure;

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (UpdateManager.Started) return;
        figure.Jump();
        player.PlayRandomDoubleJumpSound();
    }
}
