namespace Pao.Racing;

/// <summary>Turns terrain rules, one after the other, into crests and dips, and these into a smooth line.</summary>
public sealed class VertexGenerator
{
    readonly List<TerrainRule> rules;

    public VertexGenerator(Settings settings)
    {
        rules = settings.Rules;
        if (rules.Count == 0) throw new ArgumentException("Terrain rules required to generate vertices");
        CurrentTerrainRule = rules[0];
    }

    /// <summary>Null once the track has ended.</summary>
    public TerrainRule? CurrentTerrainRule { get; private set; }

    /// <summary>How far it has come, and where the present rule began.</summary>
    public float CurrentLocation { get; private set; }

    public float RuleStartLocation { get; private set; }

    /// <summary>Of even waves: the next is a crest.</summary>
    public bool RepeatingPointsAtTop { get; private set; }

    bool IsUsedUp => CurrentTerrainRule is { SelectedTerrainLength: TerrainRule.TerrainLength.Fixed } rule
        && CurrentLocation - RuleStartLocation > rule.RuleLength;

    /// <summary>The crests and dips of the next piece of ground. Fewer than two make none.</summary>
    public List<Vector2> GenerateKeyVerticies()
    {
        var vertices = new List<Vector2>();
        if (CurrentTerrainRule is not { } rule) return vertices;
        bool isRepeated = rule.SelectedTerrainStyle == TerrainRule.TerrainStyle.Repeated;
        float end = CurrentLocation + rule.MeshLength;
        while (CurrentLocation < end && !IsUsedUp)
        {
            CurrentLocation += Chance.Float(rule.MinimumKeyVertexSpacing, rule.MaximumKeyVertexSpacing);
            float height = !isRepeated ? Chance.Float(rule.MinimumKeyVertexHeight, rule.MaximumKeyVertexHeight)
                : RepeatingPointsAtTop ? rule.MaximumKeyVertexHeight : rule.MinimumKeyVertexHeight;
            vertices.Add(new Vector2(CurrentLocation, height));
            RepeatingPointsAtTop = !RepeatingPointsAtTop;
        }
        // The next piece begins where this one ends, so at the same height.
        if (CurrentLocation >= end) RepeatingPointsAtTop = !RepeatingPointsAtTop;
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
        RuleStartLocation = CurrentLocation;
        RepeatingPointsAtTop = false;
    }
}
