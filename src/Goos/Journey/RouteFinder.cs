namespace Pao.Goos.Journey;

/// <summary>Finds a way along the open paths of the map, as a child would: always towards the goal, and back out of dead ends.</summary>
public static class RouteFinder
{
    const int MostSteps = 200;

    /// <returns>The stones to pass, with both ends; null if none of the open ways leads there.</returns>
    public static List<LevelMapButtonScript>? Find(LevelMapButtonScript start, LevelMapButtonScript target)
    {
        List<LevelMapButtonScript> route = [start];
        var branches = new Stack<LevelMapButtonScript>();
        for (int steps = 0; route[^1] != target; steps++)
        {
            if (steps == MostSteps) return null;
            LevelMapButtonScript here = route[^1];
            LevelMapButtonScript[] connected = here.GetConnectedLevels();
            LevelMapButtonScript[] fresh = [.. connected.Where(level => level.stone.IsUnlocked && !route.Contains(level))];
            if (fresh.Length > 1) branches.Push(here);
            if (connected.Contains(target)) route.Add(target);
            else if (fresh.Length > 0) route.Add(fresh.MinBy(level => Math.Abs(level.GetNumber() - target.GetNumber()))!);
            else if (branches.TryPop(out LevelMapButtonScript? branch)) route.Add(branch);
            else return null;
        }
        CutLoops(route);
        return route;
    }

    /// <summary>Detours into dead ends come back to where they began.</summary>
    static void CutLoops(List<LevelMapButtonScript> route)
    {
        for (int i = 0; i < route.Count; i++)
            if (route.LastIndexOf(route[i]) is var last && last > i)
                route.RemoveRange(i, last - i);
    }
}
