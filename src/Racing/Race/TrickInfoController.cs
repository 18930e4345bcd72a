namespace Pao.Racing;

/// <summary>Pops up a picture of what has just been done so well, with its measure.</summary>
public sealed class TrickInfoController : Component
{
    public string distanceUnit = "m";

    /// <summary>One for each <see cref="Trick"/>, since a good jump is several at once.</summary>
    public required TrickPlate[] plates;

    public void ShowJumpHeight(string height) => Show(Trick.FlyHigh, $"{height} {distanceUnit}");

    public void ShowJumpDistance(string distance) => Show(Trick.FlyLong, $"{distance} {distanceUnit}");

    public void ShowWheelieDuration(string duration) => Show(Trick.Wheelie, duration);

    public void ShowSomersault() => Show(Trick.Somersault, "");

    void Show(Trick trick, string measure) => plates[(int)trick].Show(measure);
}

/// <summary>Comes with a jump, and goes by itself.</summary>
public sealed class TrickPlate : Component
{
    const float Size = 0.85f, Stays = 2.2f;

    public required Label label;

    public void Show(string measure)
    {
        label.Text = measure;
        CancelCalls();
        GameObject.StopTweens();
        LocalScale = new Vector3(Size);
        GameObject.ScaleFrom(0, 0.5f, Ease.OutBack);
        CallLater(nameof(Hide), Stays);
    }

    protected override void Start() => LocalScale = Vector3.Zero;

    void Hide() => GameObject.ScaleTo(0, 0.3f, Ease.InBack);
}
