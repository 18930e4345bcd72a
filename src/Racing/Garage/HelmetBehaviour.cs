namespace Pao.Racing;

/// <summary>The helmet on a chick's head. Who doesn't drive wears its sillier sister.</summary>
public sealed class HelmetBehaviour : Component
{
    public bool isDriver;

    [Copied] SpriteRenderer? myLightRenderer;

    public void RefreshHelmets()
    {
        if (GeneralSettings.helmet is { } helmet) ChangeHelmet(helmet);
    }

    public void ChangeHelmet(HelmetProperties newHelmet)
    {
        Need<SpriteRenderer>().Sprite = isDriver ? newHelmet.driverHelmetSprite : newHelmet.passengerHelmetSprite;
        bool shines = isDriver && newHelmet.lightSprite is not null;
        if (shines && myLightRenderer == null) myLightRenderer = new GameObject("glow", GameObject).Add<SpriteRenderer>();
        if (myLightRenderer != null)
        {
            myLightRenderer.Sprite = isDriver ? newHelmet.lightSprite : null;
            // Behind the chick, so that its face stays bright.
            myLightRenderer.SortingOrder = Need<SpriteRenderer>().SortingOrder - 1;
        }
        if (shines && Get<PlayerLampBehaviour>() is null) GameObject.Add<PlayerLampBehaviour>();
        if (!shines) Get<PlayerLampBehaviour>()?.Destroy();
    }

    protected override void Start() => RefreshHelmets();
}
