namespace Pao.Racing;

public sealed class HelmetSelectButtonBehaviour : SelectButtonBehaviour
{
    public required HelmetsController myGarage;
    public required HelmetProperties myHelmet;

    protected override void Select() => myGarage.SetCurrentHelmet(myHelmet);
}
