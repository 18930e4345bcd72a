namespace Pao.Racing;

/// <summary>Offers help to whoever stands still with a broken vehicle, or has stood for long.</summary>
[Requires(typeof(AudioSource))]
public sealed class RepairButtonAutoDisable : Component
{
    public required PlayerInputController input;

    /// <summary>It is switched off while nobody needs it.</summary>
    public required GameObject myRepairButton;

    public required Clip appearAudio;

    /// <summary>How long it stays once the vehicle drives again.</summary>
    public float disappearDelay = 1.5f;

    float disappearTimer;

    bool IsWanted => input.playerFlipper.enableFlipButton
        || (input.playerRepair.isRepairEnabled && input.playerRepair.isVehicleStationary());

    public void ShowButton()
    {
        if (myRepairButton.IsActive) return;
        myRepairButton.IsActive = true;
        myRepairButton.LocalScale = Vector3.One;
        myRepairButton.ScaleFrom(0, 0.5f, Ease.OutBack);
        Need<AudioSource>().PlayOneShot(appearAudio);
    }

    public void HideButton() => myRepairButton.IsActive = false;

    protected override void Start() => HideButton();

    protected override void FixedUpdate()
    {
        disappearTimer += Time.FixedStep;
        if (input.IsControlsDisabled()) HideButton();
        else if (IsWanted)
        {
            disappearTimer = 0;
            ShowButton();
        }
        else if (disappearTimer > disappearDelay) HideButton();
    }
}
