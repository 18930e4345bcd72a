namespace Pao.Racing;

/// <summary>The triangles of a band along the road.</summary>
public static class MeshPiece
{
    /// <param name="road">The road's points from left to right.</param>
    /// <param name="downs">Where it goes down into the ground at each of them.</param>
    public static Mesh CreateMesh(Vector2[] road, Vector2[] downs, TrackPlane plane)
    {
        var vertices = new Vector3[road.Length * 2];
        var places = new Vector2[vertices.Length];
        Vector2 tile = plane.Picture!.Size / plane.Tiling;
        for (int i = 0; i < road.Length; i++)
        {
            Vector2 top = road[i] + new Vector2(0, plane.Raised), bottom = top + downs[i] * plane.Height;
            (vertices[i * 2], vertices[i * 2 + 1]) = (new Vector3(bottom, 0), new Vector3(top, 0));
            (places[i * 2], places[i * 2 + 1]) = (GetUVMapping(bottom, plane.Height), GetUVMapping(top, 0));
        }
        return new Mesh { Vertices = vertices, TexturePoints = places, Triangles = GetMeshTriangles(road.Length) };

        Vector2 GetUVMapping(Vector2 point, float depth) =>
            Vector2.Rotate(new Vector2(point.X, plane.FollowsCurve ? depth : -point.Y) / tile, MathHelper.ToRadians(plane.Rotation));
    }

    static int[] GetMeshTriangles(int columns) =>
        [.. Enumerable.Range(0, columns - 1).SelectMany(column => new[] { 0, 1, 3, 3, 2, 0 }.Select(corner => column * 2 + corner))];
}
