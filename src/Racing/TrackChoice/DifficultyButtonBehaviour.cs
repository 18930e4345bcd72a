namespace Pao.Racing;

/// <summary>A rug that shows its country, half rolled up.</summary>
public sealed class DifficultyButtonBehaviour : SelectButtonBehaviour
{
    /// <summary>How much of it hangs down: at rest, once it is chosen, and once another one is.</summary>
    public const float AtRest = 0.72f;

    const float Unrolled = 1.15f, RolledUp = 0;

    public required DifficultyController myController;

    public void Disappear()
    {
        mySparkleEffect.IsActive = myLock.GameObject.IsActive = false;
        picture.ScaleTo(Axis.Y, RolledUp, 0.35f, Ease.InBack);
    }

    public void ZoomOff() => picture.ScaleTo(Axis.Y, Unrolled, 0.5f, Ease.OutBack);

    protected override void Select() => myController.StartVehicleDriveOff(this);
}
