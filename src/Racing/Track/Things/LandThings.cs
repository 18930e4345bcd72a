namespace Pao.Racing;

/// <summary>What only one track has.</summary>
/// <param name="Backdrop">Stands far behind the road and can't be tapped.</param>
/// <param name="Extra">Met now and then.</param>
public sealed record LandThings(GameObject Small, GameObject Middle, GameObject Large, GameObject Backdrop, GameObject Extra);
