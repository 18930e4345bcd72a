namespace Pao.Racing;

/// <summary>A stretch of ground as it lies in the world, with the bands that follow it.</summary>
public sealed class TerrainPiece
{
    readonly EdgeCollider2D meshCollider;

    /// <param name="line">The road from left to right, in units of its own: it begins where the previous piece ends.</param>
    public TerrainPiece(Settings settings, TerrainRule rule, List<Vector2> line, Vector2 origin, TerrainPiece? previous, GameObject parent)
    {
        Rule = rule;
        float depth = settings.Front.Height;
        bool isCorner = previous is not null && previous.Rule.Angle != rule.Angle;
        if (isCorner) origin.X += CornerGap(previous!.Rule.Angle, rule.Angle, depth) + settings.CornerMeshWidth;
        AllTopVerticies = [.. line.Select(point => origin + RotateVertex(point - line[0], rule.Angle))];
        Vector2 down = RotateVertex(-Vector2.UnitY, rule.Angle);
        Vector2[] downs = [.. AllTopVerticies.Select(_ => down)];
        if (isCorner)
        {
            AllTopVerticies = [previous!.NextTerrainOrigin, .. AllTopVerticies];
            downs = [RotateVertex(-Vector2.UnitY, previous.Rule.Angle), .. downs];
        }

        TerrainObject = new GameObject("TerrainPiece", parent);
        GameObject front = InstantiateMeshObject(settings.Front, "MeshPiece");
        meshCollider = front.Add(new EdgeCollider2D
        {
            Points = AllTopVerticies,
            Before = previous?.AllTopVerticies[^2],
            Material = settings.FrontColliderMaterial,
            Enabled = settings.Front.HasCollider,
        });
        if (previous is not null) previous.meshCollider.After = AllTopVerticies[1];
        InstantiateMeshObject(settings.Detail, "MeshPieceDetail");
        if (!rule.IsTunnel) return;
        InstantiateMeshObject(settings.Wall, "MeshPieceWall");
        GameObject ceiling = InstantiateMeshObject(settings.Ceiling, "MeshPieceCeiling");
        Vector2 room = new(0, settings.CeilingHeadroom);
        if (settings.Ceiling.HasCollider)
            ceiling.Add(new EdgeCollider2D
            {
                Points = [.. AllTopVerticies.Select(point => point + room)],
                Material = settings.CeilingColliderMaterial,
            });

        GameObject InstantiateMeshObject(TrackPlane plane, string name)
        {
            var band = new GameObject(name, TerrainObject);
            if (!plane.IsDrawn || plane.Picture is not { } picture) return band;
            band.Add(new MeshRenderer
            {
                Mesh = MeshPiece.CreateMesh(AllTopVerticies, downs, plane),
                Texture = picture.Texture,
                SortingOrder = plane.SortingOrder,
            });
            return band;
        }
    }

    public TerrainRule Rule { get; }

    /// <summary>The line that everybody drives on.</summary>
    public Vector2[] AllTopVerticies { get; }

    public Vector2 NextTerrainOrigin => AllTopVerticies[^1];

    public GameObject TerrainObject { get; }

    static Vector2 RotateVertex(Vector2 point, float degrees) => Vector2.Rotate(point, MathHelper.ToRadians(degrees));

    /// <summary>How far two bands would reach into each other below the road.</summary>
    static float CornerGap(float before, float after, float depth)
    {
        var bottom = new Vector2(0, -depth);
        return Math.Max(0, RotateVertex(bottom, before).X) - Math.Min(0, RotateVertex(bottom, after).X);
    }
}
