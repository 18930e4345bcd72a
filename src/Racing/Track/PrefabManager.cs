namespace Pao.Racing;

/// <summary>Puts things on new ground, as its rules allow.</summary>
public sealed class PrefabManager(Settings settings, GameObject terrainDisplayer)
{
    readonly PrefabPool pool = new(new GameObject("Prefab Manager", terrainDisplayer));
    readonly Queue<(PrefabRule, Vector2, float)> waiting = [];

    /// <summary>Where something stands that needs room, and how much to the left and to the right.</summary>
    readonly SortedList<float, (float Left, float Right)> standing = [];

    Vector2[] road = [];

    /// <param name="atOnce">Otherwise <see cref="PlaceNext"/> puts them there, one at a time.</param>
    public void PlacePrefabs(TerrainManager terrain, bool atOnce = true)
    {
        road = [.. terrain.SettledRoad];
        for (int i = 0; i < settings.PrefabRules.Count; i++)
            if (settings.PrefabRules[i].PrefabToClone is null) Log.Warning($"PREFAB MANAGER: Warning, no prefab set at index={i}");
        foreach (Vector2 vertex in road)
            for (int i = 0; i < settings.PrefabRules.Count; i++)
                if (settings.PrefabRules[i].PrefabToClone is not null) Place(terrain, i, vertex.X);
        while (atOnce && waiting.Count > 0) PlaceNext();
    }

    /// <summary>Far ahead there is time.</summary>
    public void PlaceNext()
    {
        if (waiting.TryDequeue(out (PrefabRule Rule, Vector2 Point, float Slope) next))
            InstantiatePrefab(next.Rule, next.Point, next.Slope);
    }

    public void Cleanup(float beginX)
    {
        pool.Cleanup(beginX);
        while (standing.Count > 0 && standing.GetKeyAtIndex(0) < beginX) standing.RemoveAt(0);
    }

    /// <summary>The next of its kind, or the next group, if the road reaches far enough for it.</summary>
    void Place(TerrainManager terrain, int kind, float x)
    {
        PrefabRule rule = settings.PrefabRules[kind];
        float last = rule.LastPrefabLocation ??= x + rule.Delay;
        if (x <= last) return;
        float distance = rule.RepeatDistance;
        if (x - last < distance) return;

        var places = new List<(Vector2 Point, float Slope)>();
        float gap = 0;
        for (float next = last + distance; ; next = places[^1].Point.X + gap)
        {
            if (FindLocationAlongTerrain(next) is not { } place) return;
            places.Add(place);
            if (places.Count >= rule.GroupSize) break;
            gap += rule.GroupSpacing;
        }
        rule.LastPrefabLocation = places[^1].Point.X;
        foreach ((Vector2 wanted, _) in places)
            if (FindLocationAlongTerrain(FindRoom(wanted.X, rule)) is var (point, slope)
                && point.X >= rule.MinDistance && point.X <= rule.MaxDistance && slope >= rule.MinSlope && slope <= rule.MaxSlope
                && terrain.Allows(kind, point.X, point.X + rule.Length)
                && (rule.IsInTheAir || !terrain.IsInDoorway(point.X - rule.Room, point.X + rule.Reach)))
            {
                waiting.Enqueue((rule, point, slope));
                if (rule.Room > 0) standing[point.X] = (rule.Room, rule.Reach);
            }
    }

    /// <summary>The first place from there on where nobody stands.</summary>
    float FindRoom(float x, PrefabRule rule)
    {
        if (rule.Room == 0) return x;
        foreach ((float other, (float left, float right)) in standing)
            if (x + rule.Reach > other - left && x - rule.Room < other + right)
                x = other + right + rule.Room;
        return x;
    }

    void InstantiatePrefab(PrefabRule rule, Vector2 point, float slope)
    {
        GameObject made = pool.Add(rule.PrefabToClone!, new Vector3(point, 0), rule.MatchGroundAngle ? slope : 0);
        Vector2 size = rule.Scale;
        made.LocalScale *= new Vector3(rule.mirrorXRandomly && Chance.OneIn(2) ? -size.X : size.X, size.Y, 1);
        Vector3 jitter = rule.Jitter;
        // On a slope the ground is higher or lower there.
        if (jitter.X != 0 && FindLocationAlongTerrain(point.X + jitter.X) is { } ground) jitter.Y += ground.Point.Y - point.Y;
        made.Position += Vector3.Transform(rule.Offset, made.Rotation) + jitter;
        if (rule.autoAdjustSortingOrder) made.PutAt(PaintOrders.Backdrop - (int)MathF.Floor(made.Position.Z * 100));
        made.IsActive = true;
    }

    /// <summary>Null beyond the road's ends.</summary>
    (Vector2 Point, float Slope)? FindLocationAlongTerrain(float x)
    {
        int next = Array.FindIndex(road, point => point.X >= x);
        if (next < 1) return null;
        Vector2 a = road[next - 1], b = road[next];
        return (Vector2.Lerp(a, b, (x - a.X) / (b.X - a.X)), MathHelper.ToDegrees(MathF.Atan2(b.Y - a.Y, b.X - a.X)));
    }
}
