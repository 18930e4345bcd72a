namespace Pao.Goos.Journey;

/// <summary>The place of a bird that flies off when it is touched, and soon comes back.</summary>
public sealed class ShyBird : Component
{
    const float Away = 2.5f, LandingTime = 1;

    static readonly Vector3 flight = new(4, 2, 0);

    public required GameObject bird;
    public required Clip call;

    Vector3 home;
    bool isAway;

    public void FlyOff()
    {
        Sound.Play(call);
        bird.PunchScale(new Vector3(0, 0.5f, 0), 0.8f);
        if (isAway) return;
        isAway = true;
        bird.Need<MoveWithVectorScript>().StartMovement();
        CallLater(nameof(ComeBack), Away);
    }

    protected override void Start()
    {
        home = bird.Position;
        bird.Add(new MoveWithVectorScript { movementVector = flight, distance = flight.Length() });
    }

    void ComeBack()
    {
        (bird.Position, bird.IsActive) = (home + flight, true);
        bird.MoveTo(home, LandingTime, Ease.OutCubic).Then(this, nameof(Land));
    }

    void Land() => isAway = false;
}
