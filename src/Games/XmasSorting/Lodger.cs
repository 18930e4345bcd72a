namespace Pao.Games.XmasSorting;

/// <summary>Whoever has moved into a box, and tries on what doesn't belong there.</summary>
public sealed class Lodger : Component
{
    /// <summary>Where each kind is worn, by the box that it belongs in.</summary>
    public List<(GameObject Box, GameObject Place)> wardrobe = [];

    public GameObject PlaceFor(GameObject belongsIn) => wardrobe.Find(w => w.Box == belongsIn).Place;
}
