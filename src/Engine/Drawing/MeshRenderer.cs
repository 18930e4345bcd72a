/*
 * Places a mesh in the world, colours it and hands its triangles to the painter. Draw moves each
 * vertex by the object's world matrix, tints and shades it, and writes it to one buffer that all
 * renderers of this kind share. Drawing must therefore happen one renderer at a time, and the
 * buffer's content holds only until the next Draw. Without a mesh nothing is drawn or hit, and the
 * bounds are an empty box at the world's origin.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>Shows a mesh, filled with a texture or plain colour.</summary>
public sealed class MeshRenderer : Renderer, IColored
{
    /// <summary>Warm light from the upper left, as in all drawings, and plum shade.</summary>
    static readonly Vector3 light = new(1, 0.98f, 0.92f), shade = new(0.56f, 0.46f, 0.62f),
        toLight = Vector3.Normalize(new(-0.5f, 0.8f, -0.6f));

    /// <summary>As far ahead as cameras look.</summary>
    const float SightEnds = 1000;

    static VertexPositionColorTexture[] placed = new VertexPositionColorTexture[256];

    public Mesh? Mesh { get; set; }

    public Texture? Texture { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>Whether it gets darker where it looks away from the light.</summary>
    public bool IsLit { get; set; }

    public override BoundingBox Bounds
    {
        get
        {
            if (Mesh is null) return default;
            BoundingBox own = Mesh.Bounds;
            Matrix world = GameObject.WorldMatrix;
            Vector3 middle = Vector3.Transform((own.Min + own.Max) / 2, world), half = (own.Max - own.Min) / 2;
            // Half the size along each world axis; absolute values keep turned sides from
            // cancelling out. Half sizes of 1 and 2, turned by 90 degrees around z, become 2 and
            // 1.
            Vector3 reach = new(
                MathF.Abs(world.M11) * half.X + MathF.Abs(world.M21) * half.Y + MathF.Abs(world.M31) * half.Z,
                MathF.Abs(world.M12) * half.X + MathF.Abs(world.M22) * half.Y + MathF.Abs(world.M32) * half.Z,
                MathF.Abs(world.M13) * half.X + MathF.Abs(world.M23) * half.Y + MathF.Abs(world.M33) * half.Z);
            return new BoundingBox(middle - reach, middle + reach);
        }
    }

    /// <summary>Solid things come first in their order: depth decides what of them is seen, and what stands among them.</summary>
    public override SortKey SortKey(Camera camera) =>
        Material is { IsSolid: true } ? base.SortKey(camera) with { Distance = float.MaxValue } : base.SortKey(camera);

    internal override bool IsOpaque => HidesIn(Color);

    internal override bool IsPaintedAt(in Ray sight)
    {
        if (Mesh is null || !IsBoxAt(sight)) return false;
        Ray local = GameObject.ToLocal(sight);
        // Meet only accepts hits within the length of the way it is given, so the direction is
        // stretched to reach distant triangles.
        return Mesh.Meet(local.Position, local.Direction * SightEnds) is not null;
    }

    internal override void Draw(Painter painter)
    {
        if (Mesh is not { Vertices.Length: > 0 } mesh) return;
        int count = mesh.Vertices.Length;
        // Old content needn't be copied, as every vertex in use is written anew. 300 vertices make
        // room for 600, which spares slightly larger meshes another allocation.
        if (placed.Length < count) placed = new VertexPositionColorTexture[count * 2];
        Matrix world = GameObject.WorldMatrix;
        for (int i = 0; i < count; i++)
        {
            // Colours, normals and texture points may be shorter than the vertices: the rest get
            // the plain colour, no shading and the texture's corner.
            Color color = mesh.Colors.Length > i ? Multiply(Color, mesh.Colors[i]) : Color;
            // Scaling changes a normal's length, so it is made 1 again to keep the light's share
            // between 0 and 1.
            if (IsLit && mesh.Normals.Length > i) color = Shade(color, Vector3.Normalize(Vector3.TransformNormal(mesh.Normals[i], world)));
            placed[i] =
                new(Vector3.Transform(mesh.Vertices[i], world), color, mesh.TexturePoints.Length > i ? mesh.TexturePoints[i] : default);
        }
        painter.Triangles(Texture, placed.AsSpan(0, count), mesh.Triangles, Material);
    }

    /// <summary>
    /// 255 leaves the other colour as it is; 128 with 128 gives 64, rounded down.
    /// </summary>
    static Color Multiply(Color a, Color b) => new(a.R * b.R / 255, a.G * b.G / 255, a.B * b.B / 255, a.A * b.A / 255);

    static Color Shade(Color color, Vector3 normal)
    {
        // The dot product from -1 to 1 becomes a share from 0, full shade, to 1, full light. At
        // right angles to the light it is 0.5, so red is multiplied by 0.78.
        Vector3 tone = Vector3.Lerp(shade, light, Vector3.Dot(normal, toLight) / 2 + 0.5f);
        return new Color((int)(color.R * tone.X), (int)(color.G * tone.Y), (int)(color.B * tone.Z), color.A);
    }
}
