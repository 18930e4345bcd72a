using System.Globalization;

namespace Pao.Racing;

/// <summary>Pops up a picture of what has just been done so well, with its measure.</summary>
public sealed class TrickInfoController : Component
{
    public string distanceUnit = "m";

    /// <summary>One for each <see cref="Trick"/>, since a good jump is several at once.</summary>
    public TrickPlate[] plates = [];

    public void Show(Trick trick, float? measure)
    {
        string unit = trick == Trick.Wheelie ? "s" : distanceUnit;
        plates[(int)trick].Show(
            measure is { } value ? $"{VehicleTricksController.Round(value).ToString(CultureInfo.InvariantCulture)} {unit}" : "");
    }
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
