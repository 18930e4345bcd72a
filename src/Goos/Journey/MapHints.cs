namespace Pao.Goos.Journey;

/// <summary>What the hand shows on a map that is larger than the screen.</summary>
static class MapHints
{
    /// <summary>How far the hand pulls a map along.</summary>
    const float Pull = 5;

    /// <summary>
    /// The one to play next, in sight if possible: where the road forks, others may wait far away. Whoever comes back without having won is
    /// shown another way, if there is one.
    /// </summary>
    public static LevelStone? Next(IEnumerable<LevelStone> stones, LevelStone last) =>
        stones.Where(stone => stone.IsUnlocked && !stone.IsPassed)
            .OrderBy(stone => IsInSight(stone.Position) ? 0 : WayTo(stone).Length()).ThenBy(stone => stone == last).FirstOrDefault();

    /// <summary>A tap or, while the stone is out of sight, how one pulls the map to it.</summary>
    public static Hint To(LevelStone stone)
    {
        if (IsInSight(stone.Position)) return new Hint(stone.GameObject);
        Vector3 middle = Camera.Main!.Position with { Z = 0 };
        return new Hint(Camera.Main!.GameObject) { Along = [middle, middle - Pull * Vector3.Normalize(WayTo(stone))] };
    }

    public static bool IsInSight(Vector3 place) => Screen.Bounds.Contains(Camera.Main!.WorldToScreen(place).ToVector2());

    static Vector3 WayTo(LevelStone stone) => (stone.Position - Camera.Main!.Position) with { Z = 0 };
}
