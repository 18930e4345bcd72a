namespace Pao.Goos.Journey;

/// <summary>What a level opens once it was passed, shown on the next map that has it.</summary>
static class OpeningWays
{
    /// <summary>However many dots there are.</summary>
    const float WayTime = 0.9f;

    const float FadeTime = 0.5f;

    /// <summary>
    /// The stones sleep on until everybody can see them. Then all ways to them light up at once, dot by dot, each a little higher, and they
    /// wake.
    /// </summary>
    /// <param name="ways">The dots of each.</param>
    public static IEnumerator<Wait> Show(IReadOnlyList<GameObject>[] ways, LevelStone[] stones, MenuSfxScript sfxScript)
    {
        foreach (GameObject dot in ways.SelectMany(way => way)) dot.Need<SpriteRenderer>().Color = MapPieces.Shut;
        foreach (LevelStone stone in stones) stone.SleepOn();
        do yield return Wait.Frame;
        while (LevelLoadAnimation.loading);
        DataStorage.ClearLastLevelPassedButNotOnMap();
        int steps = ways.Max(way => way.Count);
        for (int i = 0; i < steps; i++)
        {
            foreach (IReadOnlyList<GameObject> way in ways.Where(way => i < way.Count))
            {
                LightUp(way[i]);
                sfxScript.PlayPlop(ways.Length);
            }
            yield return Wait.Seconds(WayTime / steps);
        }
        foreach (LevelStone stone in stones) stone.WakeUp();
    }

    public static void LightUp(GameObject dot)
    {
        dot.ColorTo(Color.White, FadeTime);
        dot.PunchScale(0.8f, FadeTime);
    }
}
