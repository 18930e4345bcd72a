namespace Pao.Games.HideAndSeek;

/// <summary>The largest lamp of the shop has a little tail. It turns round when all others have been found.</summary>
public sealed class PaperLamp : Component
{
    const float HalfTurn = 0.25f;

    public required GameObject back, front;

    public bool IsBear { get; private set; }

    public void Turn(bool toBear)
    {
        if (IsBear == toBear) return;
        IsBear = toBear;
        this.ScaleTo(Axis.X, 0, HalfTurn, Ease.InSine).Then(this, nameof(TurnOn));
    }

    void TurnOn()
    {
        (back.IsActive, front.IsActive) = (!IsBear, IsBear);
        this.ScaleTo(Axis.X, 1, 3 * HalfTurn, Ease.OutBack);
    }
}
