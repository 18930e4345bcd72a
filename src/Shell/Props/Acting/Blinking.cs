namespace Pao.Shell;

/// <summary>Eyes that close for a moment now and then, and sometimes twice.</summary>
public sealed class Blinking : Component
{
    const float Closing = 0.08f;

    public float shortest = 2.5f, longest = 6;

    protected override void OnEnable() => StartRoutine(Blink());

    IEnumerator<Wait> Blink()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Float(shortest, longest));
            for (int times = Chance.OneIn(4) ? 2 : 1; times > 0; times--)
                yield return Wait.For(GameObject.ScaleTo(Axis.Y, 0.1f, Closing, Ease.InOutSine).PingPong(1));
        }
    }
}
