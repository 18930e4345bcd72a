namespace Pao.Games.Band;

/// <summary>Sleeps behind closed shutters until there is music.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class Neighbour : Component
{
    const string Closed = "closed", Opening = "opening", Dancing = "dancing", Rattling = "rattling";

    public required Clip shutters, snore, hooray;

    public bool IsAwake { get; private set; }

    /// <param name="number">In the names of the window's pieces.</param>
    public void Learn(int number)
    {
        string left = $"left-{number}", right = $"right-{number}", who = $"neighbour-{number}";
        Animator plan = Need<Animator>();
        plan.State(Closed, new Animation(Closed).Scale(who, Axis.Y, (0, 0.1f)));
        plan.State(Rattling, new Animation(Rattling).Scale(who, Axis.Y, (0, 0.1f))
            .Scale(left, Axis.X, (0, 1), (0.1f, 0.86f), (0.2f, 1), (0.3f, 0.92f), (0.4f, 1))
            .Scale(right, Axis.X, (0, 1), (0.1f, 0.92f), (0.2f, 1), (0.3f, 0.86f), (0.4f, 1))).To(Closed);
        plan.State(Opening, new Animation(Opening).Scale(left, Axis.X, (0, 1), (0.35f, -0.8f, Ease.OutBack))
            .Scale(right, Axis.X, (0, 1), (0.35f, -0.8f, Ease.OutBack))
            .Scale(who, Axis.Y, (0, 0.1f), (0.25f, 0.1f), (0.6f, 1, Ease.OutBack))).To(Dancing);
        float way = number % 2 == 0 ? 9 : -9;
        plan.State(Dancing, new Animation(Dancing).Scale(left, Axis.X, (0, -0.8f)).Scale(right, Axis.X, (0, -0.8f))
            .Rotate(who, (0, 0), (0.25f, way), (0.5f, 0), (0.75f, -way), (1, 0))
            .Scale(who, Axis.Y, (0, 1), (0.25f, 0.92f), (0.5f, 1), (0.75f, 0.92f), (1, 1)).Loop());
    }

    public void Open()
    {
        IsAwake = true;
        Need<Animator>().Play(Opening);
        Need<AudioSource>().PlayOneShot(shutters);
    }

    public void Close()
    {
        if (IsAwake) Need<Animator>().Play(Closed, 0.3f);
        IsAwake = false;
    }

    public void Answer()
    {
        Need<AudioSource>().PlayOneShot(IsAwake ? hooray : snore);
        if (IsAwake) GameObject.PunchScale(new Vector3(0.08f), 0.4f);
        else Need<Animator>().Play(Rattling);
    }
}
