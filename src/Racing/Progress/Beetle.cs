namespace Pao.Racing;

/// <summary>A padlock that sleeps. Once there are candies enough it wakes, stretches its wings and flies off.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class Beetle : Component
{
    static readonly Animation sleep = new Animation("sleep")
        .Scale("", Axis.Y, (0, 1), (1.1f, 0.92f, Ease.InOutSine), (2.2f, 1, Ease.InOutSine)).Loop(),
        grumble = new Animation("grumble").Rotate("", (0, 0), (0.1f, 12), (0.25f, -12), (0.4f, 8), (0.55f, -5), (0.7f, 0)),
        flyOff = new Animation("fly off").Swap("beetle-awake", "beetle-shut")
            .Show("beetle-wings", (0, false), (0.5f, true))
            .Scale("", (0, 1), (0.2f, 1.25f), (0.5f, 1)).Scale("beetle-wings", Axis.X, (0.5f, 1), (2, 1))
            .Rotate("", (0.5f, 0), (0.9f, 14), (1.3f, -14), (1.9f, 20))
            .Move("", (0.5f, 0, 0), (0.9f, 0.6f, 0.9f, Ease.InOutSine), (1.3f, -0.3f, 2, Ease.InOutSine), (1.95f, 3, 7, Ease.InQuad));

    public static GameObject Teach(GameObject beetle)
    {
        beetle.Add<Beetle>();
        beetle.Need<AnimationPlayer>().Add(sleep, grumble, flyOff);
        return beetle;
    }

    public void Grumble()
    {
        Need<AnimationPlayer>().Play("grumble");
        Need<AnimationPlayer>().Queue("sleep");
    }

    public void FlyOff() => Need<AnimationPlayer>().Play("fly off");
}
