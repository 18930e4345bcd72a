namespace Pao.Engine;

/// <summary>What a query looks at.</summary>
readonly record struct QueryFilter2D(uint Layers, bool Triggers = true, bool StartInside = true)
{
    /// <summary>Bodies rest a little above what they lie on.</summary>
    public const float RestingGap = 0.02f;

    /// <summary>Leaves out what belongs to this collider's own body or never meets it.</summary>
    public Collider2D? Asking { get; init; }

    /// <summary>How far apart things still count as touching.</summary>
    public float Gap { get; init; }

    public bool Admits(Collider2D collider) =>
        (Layers >> collider.GameObject.Layer & 1) != 0
        && (Triggers || !collider.IsTrigger)
        && (Asking is null || !ReferenceEquals(collider, Asking) && !collider.BelongsWith(Asking) && !collider.Ignores(Asking));
}
