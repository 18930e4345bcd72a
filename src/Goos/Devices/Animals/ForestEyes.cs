namespace Pao.Goos;

/// <summary>Somebody sits in the hedge. As soon as a goo passes, two eyes open, look to and fro, and are gone.</summary>
public sealed class ForestEyes : Touchy
{
    const string Peeping = "Trigger";

    static readonly Animation hidden = new Animation("hidden").Scale("eyes", Axis.Y, (0, 0)).Lasts(1).Loop();

    static readonly Animation peep = new Animation("peep")
        .Scale("eyes", Axis.Y, (0, 0), (0.25f, 1, Ease.OutBack), (1.1f, 1), (1.16f, 0.1f), (1.22f, 1), (2.4f, 1), (2.6f, 0, Ease.InSine))
        .Move("eyes", (0, 0, 0), (0.6f, -0.12f, 0, Ease.InOutSine), (1.3f, 0.12f, 0, Ease.InOutSine), (2.2f, 0, 0, Ease.InOutSine));

    public required Clip rustle;

    Animator anim = null!;

    protected override void Awake() => anim = GameObject.Add<Animator>(a =>
    {
        a.State("Hidden", hidden).To("Peep").When(Peeping);
        a.State("Peep", peep).To("Hidden").AtEnd();
    });

    protected override void Touch()
    {
        anim.Trigger(Peeping);
        Sound.Play(rustle, 0.6f);
    }
}
