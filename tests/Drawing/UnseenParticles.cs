using Microsoft.Xna.Framework.Graphics;

namespace Pao.Tests;

/// <summary>
/// Looks on while a stage plays, and notes what sends out particles into the picture of which nobody ever sees one: they are too small, too
/// faint or behind something. At its end there may be none.
/// </summary>
/// <remarks>
/// Those outside the picture don't count: the view may be elsewhere. Colours aren't compared, and neither canvases nor solid things with
/// depth hide anything.
/// </remarks>
sealed class UnseenParticles : IDisposable
{
    /// <summary>Whoever passes by hides them for a moment; after so many looks, half a second in all, it is a fault.</summary>
    const int FramesBetweenLooks = 5, Patience = 7;

    /// <summary>In points of the screen.</summary>
    const float Smallest = 6;

    const byte Faintest = 40;

    /// <summary>Of each system it looks at about so many particles.</summary>
    const int Sample = 8;

    readonly HashSet<string> seen = [];
    readonly Dictionary<string, (int Looks, string How)> unseen = [];
    readonly VertexPositionColorTexture[] corners = new VertexPositionColorTexture[4];

    public UnseenParticles(Stage stage) => stage.Played += Look;

    public IEnumerable<string> Faults => unseen.Where(one => one.Value.Looks >= Patience && !seen.Contains(one.Key))
        .Select(one => $"{one.Key}: {one.Value.How}").Order();

    public void Dispose() => Assert.True(!Faults.Any(), string.Join('\n', Faults));

    void Look()
    {
        if (Time.Frame % FramesBetweenLooks != 0) return;
        foreach (ParticleSystem system in Renderer.All.OfType<ParticleSystem>())
        {
            string name = system.ToString();
            if (system.Count == 0 || seen.Contains(name)) continue;
            if (IsSeen(system, out string? fault)) seen.Add(name);
            if (fault is null) continue;
            (int looks, string? how) = unseen.GetValueOrDefault(name);
            unseen[name] = (looks + 1, how ?? FormattableString.Invariant($"{fault} at {Time.UnscaledNow:0.0} s"));
        }
    }

    /// <param name="fault">What keeps one from seeing any of them; null also where none is in the picture.</param>
    bool IsSeen(ParticleSystem system, out string? fault)
    {
        fault = null;
        for (int i = 0; i < system.Count; i += 1 + system.Count / Sample)
        {
            system.Place(system.Particles[i], corners);
            if (FindCamera(system) is not { } camera) continue;
            fault = FindFault(system, camera);
            if (fault is null) return true;
        }
        return false;
    }

    /// <summary>The one in whose picture the particle between the corners lies.</summary>
    Camera? FindCamera(ParticleSystem system)
    {
        Vector3 middle = (corners[0].Position + corners[2].Position) / 2;
        return Camera.All.FirstOrDefault(camera => camera.Target is null && system.IsShownBy(camera)
            && camera.WorldToScreen(middle) is { Z: > 0 } point && Screen.Bounds.Contains(point.ToVector2()));
    }

    string? FindFault(ParticleSystem system, Camera camera)
    {
        Vector2[] points = Array.ConvertAll(corners, corner => camera.WorldToScreen(corner.Position).ToVector2());
        float size = MathF.Sqrt(Vector2.Distance(points[0], points[1]) * Vector2.Distance(points[0], points[3]));
        if (size < Smallest) return FormattableString.Invariant($"only {size:0.0} points large");
        if (corners[0].Color.A < Faintest) return "too faint";

        Vector2 middle = (points[0] + points[2]) / 2;
        Renderer? front = null;
        foreach (Vector2 place in (Vector2[])[middle, .. points.Select(point => (point + middle) / 2)])
            if ((front = FindInFront(system, camera, place)) is null) return null;
        return $"behind {front}";
    }

    static Renderer? FindInFront(ParticleSystem system, Camera camera, Vector2 place)
    {
        SortKey own = system.SortKey(camera);
        foreach (Camera other in Camera.All.SkipWhile(other => other != camera).Where(other => other.Target is null))
        {
            Ray sight = other.ScreenRay(place);
            foreach (Renderer renderer in Renderer.All)
                if (renderer.IsOpaque && renderer.IsShownBy(other) && (other != camera || renderer.SortKey(camera).CompareTo(own) > 0)
                    && renderer.IsPaintedAt(sight))
                    return renderer;
        }
        return null;
    }
}
