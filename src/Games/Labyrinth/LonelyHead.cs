using Pao.Shell.Bus;

namespace Pao.Games.Labyrinth;

/// <summary>Hops with impatience, and says what is missing when it is tapped. Whoever has a trunk then draws the ball closer.</summary>
public sealed class LonelyHead : Component
{
    const float BreathTime = 1.2f;

    /// <summary>The page begins with it, too.</summary>
    public required NamedSound asks;

    public required Clip sniff;
    public required PlayerController ball;

    /// <summary>How strongly, as a part of a fully tilted book. 0 without a trunk.</summary>
    public float breath;

    float untilHop = 2;

    public void Ask()
    {
        if (asks.source is { IsPlaying: false } voice) voice.Play();
        Hop();
        if (breath > 0) BreatheIn();
    }

    protected override void Update()
    {
        untilHop -= Time.Delta;
        if (untilHop <= 0) Hop();
    }

    void BreatheIn()
    {
        Sound.Play(sniff);
        this.PunchScale(0.2f, BreathTime);
        Vector3 way = Vector3.Normalize(Position - ball.Position) * breath;
        (ball.speed_X, ball.speed_Y) = (way.X, way.Z);
        CancelCalls(nameof(BreatheOut));
        CallLater(nameof(BreatheOut), BreathTime);
    }

    void BreatheOut() => ball.speed_X = ball.speed_Y = 0;

    void Hop()
    {
        untilHop = Chance.Float(2.5f, 5);
        GameObject.PunchPosition(new Vector3(0, 0.5f, 0), 0.7f);
        GameObject.ShakeRotation(9, 0.8f);
    }
}
