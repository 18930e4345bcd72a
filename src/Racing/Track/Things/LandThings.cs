namespace Pao.Racing;

/// <summary>What only one track has.</summary>
/// <param name="Backdrop">Stands far behind the road and can't be tapped.</param>
sealed record LandThings(GameObject Small, GameObject Middle, GameObject Large, GameObject Backdrop)
{
    public static LandThings Of(int track, ThingBuilder things) => track switch
    {
        0 => QuiltThings.Make(things),
        1 => ToastThings.Make(things),
        2 => LaundryThings.Make(things),
        3 => CheeseThings.Make(things),
        _ => PillowThings.Make(things),
    };
}
