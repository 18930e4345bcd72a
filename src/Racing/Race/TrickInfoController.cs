using System.Globalization;

namespace Pao.Racing;

/// <summary>Pops up a picture of what has just been done so well, with its measure.</summary>
public sealed class TrickInfoController : Component
{
    const float Stays = 2.2f;

    public string distanceUnit = "m";

    /// <summary>One for each <see cref="Trick"/>.</summary>
    public GameObject[] pictures = [];

    public Label label = null!;

    public void Show(Trick trick, float? measure)
    {
        foreach (GameObject picture in pictures) picture.IsActive = picture == pictures[(int)trick];
        string unit = trick == Trick.Wheelie ? "s" : distanceUnit;
        label.Text = measure is { } value ? $"{VehicleTricksController.Round(value).ToString(CultureInfo.InvariantCulture)} {unit}" : "";
        CancelCalls();
        GameObject.StopTweens();
        GameObject.LocalScale = Vector3.One;
        GameObject.ScaleFrom(0, 0.5f, Ease.OutBack);
        CallLater(nameof(Hide), Stays);
    }

    protected override void Start() => LocalScale = Vector3.Zero;

    void Hide() => GameObject.ScaleTo(0, 0.3f, Ease.InBack);
}
