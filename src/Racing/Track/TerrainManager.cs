namespace Pao.Racing;

/// <summary>The pieces of ground that lie there at present: new ones ahead, none left far behind.</summary>
public sealed class TerrainManager(Settings settings, GameObject terrainDisplayer)
{
    /// <summary>How often a rule may yield too few points for a piece before the track stops growing.</summary>
    const int Tries = 10;

    readonly List<TerrainPiece> pieces = [];
    readonly List<TunnelRampDisableArea> doorways = [];
    readonly GameObject container = new("Terrain Manager", terrainDisplayer);
    readonly Vector2 originalStartPoint = new(terrainDisplayer.Position.X, terrainDisplayer.Position.Y);

    public VertexGenerator VertexGen { get; } = new(settings);

    public IReadOnlyList<TerrainPiece> TerrainPieces => pieces;

    public float GetFarthestX => pieces.Count > 0 ? pieces[^1].NextTerrainOrigin.X : originalStartPoint.X;

    /// <summary>The road's points from the first piece to the last.</summary>
    public IEnumerable<Vector2> AllFrontTopVerticies => TopOf(pieces);

    /// <summary>Those up to the last piece while the road grows: what follows may need room, as the mouth of a tunnel does.</summary>
    public IEnumerable<Vector2> SettledRoad => TopOf(VertexGen.CurrentTerrainRule is null ? pieces : pieces.SkipLast(1));

    /// <summary>Whether a kind of thing may stand on all of a stretch.</summary>
    public bool Allows(int kind, float from, float to) =>
        pieces.TrueForAll(piece =>
            piece.NextTerrainOrigin.X < from || piece.AllTopVerticies[0].X > to || piece.Rule.AllowedPrefabs.Contains(kind));

    /// <summary>Whether it would stand in the mouth of a tunnel.</summary>
    public bool IsInDoorway(float from, float to) =>
        doorways.Exists(door => from < door.Position.X + door.right && to > door.Position.X + door.left);

    /// <summary>Builds the road up to there, or to its end.</summary>
    public void Generate(float endX)
    {
        while (VertexGen.CurrentTerrainRule is not null && GetFarthestX < endX)
            if (!GenerateTerrainPiece()) return;
    }

    public void Cleanup(float beginX)
    {
        while (pieces.Count > 0 && pieces[0].NextTerrainOrigin.X < beginX)
        {
            doorways.RemoveAll(door => door.GameObject.IsWithin(pieces[0].TerrainObject));
            pieces[0].TerrainObject.Destroy();
            pieces.RemoveAt(0);
        }
    }

    static IEnumerable<Vector2> TopOf(IEnumerable<TerrainPiece> pieces) =>
        pieces.SelectMany((piece, i) => piece.AllTopVerticies.Skip(i == 0 ? 0 : 1));

    bool GenerateTerrainPiece()
    {
        for (int i = 0; i < Tries && VertexGen.CurrentTerrainRule is { } rule; i++)
        {
            List<Vector2> keys = VertexGen.GenerateKeyVerticies();
            // What the last rule has left is only a stump.
            if (VertexGen.CurrentTerrainRule is null) return false;
            if (keys.Count < 2) continue;
            TerrainPiece? previous = pieces.LastOrDefault();
            List<Vector2> line = VertexGenerator.GenerateCalculatedVertices(keys, rule.CalculatedVertexSpacing);
            var piece = new TerrainPiece(settings, rule, line, previous?.NextTerrainOrigin ?? originalStartPoint, previous, container);
            pieces.Add(piece);
            PlaceSpecials(piece, previous);
            return true;
        }
        if (VertexGen.CurrentTerrainRule is not null)
            Log.Error("A terrain rule's pieces are shorter than its spacing: the track ends here.", terrainDisplayer);
        return false;
    }

    /// <summary>The finish, and the mouths of tunnels, stand where their stretch begins.</summary>
    void PlaceSpecials(TerrainPiece piece, TerrainPiece? previous)
    {
        TerrainRule rule = piece.Rule, before = previous?.Rule ?? new TerrainRule();
        if (rule.IsRaceFinish && !before.IsRaceFinish) Place(settings.RaceFinishPrefab, "Race finish");
        if (rule.IsTunnelStart && !before.IsTunnelStart) Place(settings.TunnelEntryPrefab, "Tunnel entrance");
        if (rule.IsTunnelEnd && !before.IsTunnelEnd) Place(settings.TunnelExitPrefab, "Tunnel exit");

        void Place(GameObject? template, string name)
        {
            if (template is null)
            {
                Log.Warning($"WARNING: {name} prefab not set!");
                return;
            }
            GameObject special = template.Copy(piece.TerrainObject, new Vector3(piece.AllTopVerticies[0], 0));
            special.IsActive = true;
            doorways.AddRange(special.GetAll<TunnelRampDisableArea>());
        }
    }
}
