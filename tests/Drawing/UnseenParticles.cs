using Microsoft.Xna.Framework.Graphics;
using Mox.Kaprio.App;

namespace Pao.Tests;

/// <summary>
/// Looks on while a stage plays, and notes what sends out particles into the picture of which nobody ever sees one: they are too small, too
/// faint or behind something. At its end there may be none.
/// </summary>
/// <remarks>
/// Those outside the picture don't count: the view may be elsewhere. Whoever moves about, and a loading screen, only hide them for a
/// moment. Colours aren't compared, and neither canvases nor solid things with depth hide anything.
/// </remarks>
sealed class UnseenParticles
{
    const int FramesBetweenLooks = 5;

    /// <summary>In points of the screen.</summary>
    const float Smallest = 6;

    const byte Faintest = 40;

    /// <summary>Of each system it looks at about so many particles.</summary>
    const int Sample = 8;

    readonly HashSet<string> seen = [];
    readonly Dictionary<string, string> unseen = [];
    readonly VertexPositionColorTexture[] corners = new VertexPositionColorTexture[4];

    public UnseenParticles(Stage stage) => stage.Played += Look;

    public IEnumerable<string> Faults => unseen.Where(one => !seen.Contains(one.Key)).Select(one => one.Key + one.Value).Order();

    public void AssertNone() => Assert.True(!Faults.Any(), string.Join('\n', Faults));

    void Look()
    {
        if (Time.Frame % FramesBetweenLooks != 0 || AppFlowManager.Instance is { IsLoading: true }) return;
        foreach (ParticleSystem system in Renderer.All.OfType<ParticleSystem>())
        {
            string name = system.ToString();
            if (system.Count == 0 || seen.Contains(name)) continue;
            if (IsSeen(system, out string? fault)) seen.Add(name);
            else if (fault is not null) unseen.TryAdd(name, FormattableString.Invariant($": {fault} at {Time.UnscaledNow:0.0} s"));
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
                    && renderer.GameObject.GetInParents<Rigidbody2D>() is not { Kind: BodyKind.Dynamic } && renderer.IsPaintedAt(sight))
                    return renderer;
        }
        return null;
    }
}
