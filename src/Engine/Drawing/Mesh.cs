namespace Pao.Engine;

/// <summary>Triangles in an object's own space. Its arrays may be rewritten or replaced at any time.</summary>
public sealed class Mesh
{
    public Vector3[] Vertices { get; set; } = [];

    /// <summary>Where each vertex lies on the texture, from 0,0 (upper left). Empty for plain colour.</summary>
    public Vector2[] TexturePoints { get; set; } = [];

    /// <summary>Multiplied into the colour of each vertex; empty for none.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>Which way the surface looks at each vertex, for light; empty for none.</summary>
    public Vector3[] Normals { get; set; } = [];

    /// <summary>Three vertices for each triangle.</summary>
    public int[] Triangles { get; set; } = [];

    public BoundingBox Bounds
    {
        get
        {
            if (Vertices.Length == 0) return default;
            Vector3 min = Vertices[0], max = min;
            foreach (Vector3 vertex in Vertices) (min, max) = (Vector3.Min(min, vertex), Vector3.Max(max, vertex));
            return new BoundingBox(min, max);
        }
    }

    /// <summary>
    /// Where on the texture a line from a point along a way meets the mesh first; null where it doesn't. In the object's space.
    /// </summary>
    public Vector2? TexturePointAt(Vector3 from, Vector3 way)
    {
        if (Meet(from, way) is not (var triangle, var alongAb, var alongAc)) return null;
        Vector2 a = TexturePoints[Triangles[triangle]];
        return a + (TexturePoints[Triangles[triangle + 1]] - a) * alongAb + (TexturePoints[Triangles[triangle + 2]] - a) * alongAc;
    }

    /// <summary>The first triangle that the line meets, and how far along two of its sides.</summary>
    internal (int Triangle, float AlongAb, float AlongAc)? Meet(Vector3 from, Vector3 way)
    {
        (int, float, float)? found = null;
        float nearest = 1;
        for (int i = 0; i + 2 < Triangles.Length; i += 3)
        {
            int a = Triangles[i], b = Triangles[i + 1], c = Triangles[i + 2];
            Vector3 ab = Vertices[b] - Vertices[a], ac = Vertices[c] - Vertices[a], normal = Vector3.Cross(ab, ac),
                toA = Vertices[a] - from;
            float slope = Vector3.Dot(way, normal), share = Vector3.Dot(toA, normal) / slope;
            if (slope == 0 || share < 0 || share > nearest) continue;
            Vector3 aside = Vector3.Cross(way, toA);
            float alongAb = -Vector3.Dot(aside, ac) / slope, alongAc = Vector3.Dot(aside, ab) / slope;
            if (alongAb < 0 || alongAc < 0 || alongAb + alongAc > 1) continue;
            nearest = share;
            found = (i, alongAb, alongAc);
        }
        return found;
    }

    /// <summary>Each side shows the whole texture.</summary>
    public static Mesh Box(Vector3 size)
    {
        var sides = new (Vector3 Normal, Vector3 Up)[]
        {
            (-Vector3.UnitZ, Vector3.UnitY), (Vector3.UnitZ, Vector3.UnitY), (-Vector3.UnitX, Vector3.UnitY),
            (Vector3.UnitX, Vector3.UnitY), (Vector3.UnitY, Vector3.UnitZ), (-Vector3.UnitY, Vector3.UnitZ),
        };
        return new Mesh
        {
            Vertices = [.. sides.SelectMany(side =>
            {
                Vector3 right = Vector3.Cross(side.Up, -side.Normal);
                return new[] { side.Up - right, side.Up + right, right - side.Up,
                    -side.Up - right }.Select(corner => (side.Normal + corner) * size / 2);
            })],
            TexturePoints = [.. sides.SelectMany(_ => new Vector2[] { new(0, 0), new(1, 0), new(1, 1), new(0, 1) })],
            Normals = [.. sides.SelectMany(side => Enumerable.Repeat(side.Normal, 4))],
            Triangles = [.. Enumerable.Range(0, 6).SelectMany(side => new[] { 0, 1, 2, 0, 2, 3 }.Select(corner => side * 4 + corner))],
        };
    }

    /// <summary>The texture goes around it once, from pole to pole.</summary>
    public static Mesh Sphere(float radius, int rings = 16)
    {
        int columns = rings * 2;
        Vector2[] points = [.. Enumerable.Range(0, (rings + 1) * (columns + 1))
            .Select(i => new Vector2((float)(i % (columns + 1)) / columns, (float)(i / (columns + 1)) / rings))];
        Vector3[] normals = [.. points.Select(point =>
        {
            (float sinAround, float cosAround) = MathF.SinCos(point.X * MathF.Tau);
            (float sinDown, float cosDown) = MathF.SinCos(point.Y * MathF.PI);
            return new Vector3(cosAround * sinDown, cosDown, sinAround * sinDown);
        })];
        return new Mesh
        {
            Vertices = [.. normals.Select(normal => normal * radius)],
            TexturePoints = points,
            Normals = normals,
            Triangles = GridTriangles(columns, rings),
        };
    }

    /// <summary>Lies flat; the texture repeats every so many units.</summary>
    public static Mesh Ground(float width, float depth, float textureSize)
    {
        var corners = new Vector2[] { new(-width, depth), new(width, depth), new(-width, -depth), new(width, -depth) };
        return new Mesh
        {
            Vertices = [.. corners.Select(corner => new Vector3(corner.X, 0, corner.Y) / 2)],
            TexturePoints = [.. corners.Select(corner => new Vector2(corner.X, -corner.Y) / 2 / textureSize)],
            Normals = [.. corners.Select(_ => Vector3.UnitY)],
            Triangles = GridTriangles(1, 1),
        };
    }

    /// <summary>Two triangles for each cell of a grid of vertices, row by row.</summary>
    public static int[] GridTriangles(int columns, int rows) =>
        [.. Enumerable.Range(0, columns * rows).SelectMany(cell =>
        {
            int corner = cell / columns * (columns + 1) + cell % columns, below = corner + columns + 1;
            return new[] { corner, corner + 1, below, corner + 1, below + 1, below };
        })];
}
