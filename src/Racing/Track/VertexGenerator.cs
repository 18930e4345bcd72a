namespace Pao.Racing;

/// <summary>Turns terrain rules, one after the other, into crests and dips, and these into a smooth line.</summary>
public sealed class VertexGenerator
{
    readonly List<TerrainRule> rules;
    float currentLocation, ruleStartLocation;
    bool repeatingPointsAtTop;

    public VertexGenerator(Settings settings)
    {
        rules = settings.Rules;
        if (rules.Count == 0) throw new ArgumentException("Terrain rules required to generate vertices");
        CurrentTerrainRule = rules[0];
    }

    /// <summary>Null once the track has ended.</summary>
    public TerrainRule? CurrentTerrainRule { get; private set; }

    bool IsUsedUp => CurrentTerrainRule is { SelectedTerrainLength: TerrainRule.TerrainLength.Fixed } rule
        && currentLocation - ruleStartLocation > rule.RuleLength;

    /// <summary>The crests and dips of the next piece of ground. Fewer than two make none.</summary>
    public List<Vector2> GenerateKeyVerticies()
    {
        var vertices = new List<Vector2>();
        if (CurrentTerrainRule is not { } rule) return vertices;
        bool isRepeated = rule.SelectedTerrainStyle == TerrainRule.TerrainStyle.Repeated;
        float end = currentLocation + rule.MeshLength;
        while (currentLocation < end && !IsUsedUp)
        {
            currentLocation += Chance.Float(rule.MinimumKeyVertexSpacing, rule.MaximumKeyVertexSpacing);
            float height = !isRepeated ? Chance.Float(rule.MinimumKeyVertexHeight, rule.MaximumKeyVertexHeight)
                : repeatingPointsAtTop ? rule.MaximumKeyVertexHeight : rule.MinimumKeyVertexHeight;
            vertices.Add(new Vector2(currentLocation, height));
            repeatingPointsAtTop = !repeatingPointsAtTop;
        }
        // The next piece begins where this one ends, so at the same height.
        if (currentLocation >= end) repeatingPointsAtTop = !repeatingPointsAtTop;
        UpdateTerrainRule();
        return vertices;
    }

    /// <summary>Soft slopes between crests and dips.</summary>
    public static List<Vector2> GenerateCalculatedVertices(List<Vector2> keyVertices, float spacing)
    {
        var line = new List<Vector2>();
        for (int i = 0; i + 1 < keyVertices.Count; i++)
        {
            (Vector2 a, Vector2 b) = (keyVertices[i], keyVertices[i + 1]);
            int steps = Math.Max(1, (int)MathF.Ceiling(MathF.Ceiling(b.X - a.X) / spacing));
            for (int step = i == 0 ? 0 : 1; step <= steps; step++)
            {
                float share = (float)step / steps;
                line.Add(new Vector2(float.Lerp(a.X, b.X, share), float.Lerp(a.Y, b.Y, (1 - MathF.Cos(MathF.PI * share)) / 2)));
            }
        }
        return line;
    }

    void UpdateTerrainRule()
    {
        if (!IsUsedUp) return;
        CurrentTerrainRule = rules.ElementAtOrDefault(rules.IndexOf(CurrentTerrainRule!) + 1);
        ruleStartLocation = currentLocation;
        repeatingPointsAtTop = false;
    }
}
