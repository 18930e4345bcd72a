namespace Pao.Racing;

/// <summary>Puts the country of one track into the screen of its race.</summary>
public static class TrackBuilder
{
    /// <summary>Where vehicles start; the road begins at 0 and the garage lies behind them.</summary>
    public const float StartX = -6;

    const float YardStart = -24;

    /// <param name="screen">Stands at the world's middle.</param>
    public static void Build(GameObject screen, int track)
    {
        new GameObject("MeshPiece", screen).Add<EdgeCollider2D>(c =>
            (c.Points, c.Material) = ([new(YardStart, 6), new(YardStart, 0), new(0, 0)], new PhysicsMaterial2D(0.9f)));
        new GameObject("track", screen).Add<TerrainDisplayer>(d => (d.settings.Rules, d.settings.Front.Height) = (Tracks.Rules(track), 12));
    }
}
