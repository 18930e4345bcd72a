namespace Pao.Games.Gears;

static class Reachable
{
    /// <summary>Whether something in front, such as the way home, would keep the wheel for ever. Another wheel can be moved away.</summary>
    public static bool IsCovered(this Component wheel)
    {
        Vector3 place = Camera.Main!.WorldToScreen(wheel.Position);
        return Picking.At(new Vector2(place.X, place.Y))?.GetInParents<ITurns>() is null;
    }
}
