namespace Pao.Racing;

/// <summary>The helmet on a chick's head. Who doesn't drive wears its sillier sister.</summary>
public sealed class HelmetBehaviour : Component
{
    public bool isDriver;

    /// <summary>What shines around it.</summary>
    public SpriteRenderer? myLightRenderer;

    public void RefreshHelmets()
    {
        if (GeneralSettings.helmet is { } helmet) ChangeHelmet(helmet);
    }

    public void ChangeHelmet(HelmetProperties newHelmet)
    {
        Get<SpriteRenderer>()!.Sprite = isDriver ? newHelmet.driverHelmetSprite : newHelmet.passengerHelmetSprite;
        myLightRenderer?.Sprite = newHelmet.lightSprite;
    }

    protected override void Start() => RefreshHelmets();
}
