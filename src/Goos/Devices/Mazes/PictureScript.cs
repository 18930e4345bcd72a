namespace Pao.Goos;

/// <summary>
/// Calls everybody to the middle of a hollow as soon as all have been filled. Whoever filled one may lie in another by then, or outside.
/// </summary>
public sealed class PictureScript : Component
{
    /// <summary>From farther away one jumps: in between, or in the hollow itself, another may lie.</summary>
    const float Farthest = 2;

    public required HollowScript[] hollows;

    public void Activate()
    {
        // Those who fit nowhere else choose first, and then the nearest.
        var pairs =
            from hollow in hollows
            from goo in World.Scenes.FindAllTagged("Goo")
            where hollow.Fits(goo)
            let way = Vector3.Distance(hollow.Position, goo.Position)
            orderby hollow.goo is null, way
            select (hollow, goo, way);
        HashSet<EngineObject> settled = [];
        foreach ((HollowScript hollow, GameObject goo, float way) in pairs)
        {
            if (settled.Contains(hollow) || !settled.Add(goo)) continue;
            settled.Add(hollow);
            goo.Need<MoveToScript>().MoveTo(hollow.Position, jumps: way > Farthest, near: 0.2f);
        }
    }
}
