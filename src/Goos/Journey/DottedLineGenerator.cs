namespace Pao.Goos.Journey;

/// <summary>Lays dots along a line, equally far apart, also across its corners.</summary>
static class DottedLineGenerator
{
    /// <summary>None lies on the two ends, where the buttons are.</summary>
    public static IEnumerable<Vector3> GeneratePoints(IReadOnlyList<Vector3> line, float pointDistance, float free)
    {
        float length = 0;
        for (int i = 1; i < line.Count; i++) length += Vector3.Distance(line[i - 1], line[i]);
        int count = Math.Max(1, (int)((length - 2 * free) / pointDistance) + 1);
        float first = (length - (count - 1) * pointDistance) / 2;
        for (int i = 0; i < count; i++) yield return At(line, first + i * pointDistance);
    }

    static Vector3 At(IReadOnlyList<Vector3> line, float way)
    {
        for (int i = 1; i < line.Count; i++)
        {
            float step = Vector3.Distance(line[i - 1], line[i]);
            if (way <= step) return Vector3.Lerp(line[i - 1], line[i], way / step);
            way -= step;
        }
        return line[^1];
    }
}
