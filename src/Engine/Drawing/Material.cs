namespace Pao.Engine;

/// <summary>How triangles are painted: blending, and a shader with its values. Shared by all that use it.</summary>
public sealed class Material;
