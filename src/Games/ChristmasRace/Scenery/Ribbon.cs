namespace Pao.Games.ChristmasRace;

/// <summary>A shape like a moulding, which runs straight away from the viewer.</summary>
static class Ribbon
{
    /// <param name="profile">Its points from left to right: x and y.</param>
    /// <param name="tile">How far a tile reaches.</param>
    public static Mesh Lay(Vector2[] profile, float near, float far, float tile)
    {
        var mesh = new Mesh { Vertices = new Vector3[profile.Length * 2], TexturePoints = new Vector2[profile.Length * 2] };
        float across = 0;
        for (int i = 0; i < profile.Length; i++)
        {
            if (i > 0) across += Vector2.Distance(profile[i - 1], profile[i]) / tile;
            Put(i, far);
            Put(i + profile.Length, near);

            void Put(int at, float z) =>
                (mesh.Vertices[at], mesh.TexturePoints[at]) = (new Vector3(profile[i], z), new Vector2(across, -z / tile));
        }
        mesh.Triangles = Mesh.GridTriangles(profile.Length - 1, 1);
        return mesh;
    }
}
