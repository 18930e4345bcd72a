namespace Pao.Goos;

/// <summary>What is wrong with a level's riddle, in words for the one who made it.</summary>
public static class LevelReport
{
    public static IEnumerable<string> Faults(Riddle riddle)
    {
        Thinking all = Thinking.Through(riddle);
        foreach (string doubt in riddle.Doubts()) yield return doubt;
        if (all.Moves is null)
        {
            yield return "it cannot be won";
            yield break;
        }
        if (all.Stuck > 0) yield return $"one can get stuck in {all.Stuck} of {all.Situations} ways";
        foreach (string gate in riddle.Gates.Except(riddle.Extras))
            if (Thinking.MovesWithout(riddle, gate) >= all.Moves.Count)
                yield return $"nobody needs '{gate}': without it, it takes as many moves";
    }
}
