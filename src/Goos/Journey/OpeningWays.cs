namespace Pao.Goos.Journey;

/// <summary>What a level opens once it was passed, shown on the next map that has it.</summary>
static class OpeningWays
{
    const float FadeTime = 0.5f, FadeDelay = 0.3f;

    /// <summary>All ways light up at once, dot by dot, each a little higher; then the stones at their ends wake.</summary>
    /// <param name="dots">Equally many for each stone, one way after another.</param>
    public static IEnumerator<Wait> Show(IReadOnlyList<GameObject> dots, LevelStone[] stones, MenuSfxScript sfxScript)
    {
        int dotsPerWay = dots.Count / stones.Length;
        for (int i = 0; i < dotsPerWay; i++)
        {
            for (int way = 0; way < stones.Length; way++)
            {
                GameObject dot = dots[i + dotsPerWay * way];
                dot.ColorTo(Color.White, FadeTime);
                dot.PunchScale(0.8f, FadeTime);
                sfxScript.PlayPlop(stones.Length);
            }
            yield return Wait.Seconds(FadeDelay);
        }
        foreach (LevelStone stone in stones) stone.WakeUp();
    }
}
