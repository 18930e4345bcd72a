namespace Pao.Goos;

/// <summary>Remembers where everything stands that moves, and lets goos through walls.</summary>
public sealed class SaveLoadPos : Component
{
    /// <summary>Loose gears are as heavy as stones.</summary>
    static readonly string[] movable = ["Goo", "Boulder"];

    readonly Dictionary<GameObject, Vector3> positions = [];

    public bool hasColliders { get; private set; } = true;

    public void Save()
    {
        positions.Clear();
        foreach (GameObject thing in movable.SelectMany(World.Scenes.FindAllTagged)) positions[thing] = thing.Position;
    }

    public void Load()
    {
        foreach ((GameObject thing, Vector3 place) in positions)
        {
            if (thing == null) continue;
            thing.Position = place;
            thing.Get<GooScript>()?.FixShape();
        }
    }

    /// <summary>And back. Fingers hold them all the same.</summary>
    public void RemoveCollider()
    {
        hasColliders = !hasColliders;
        foreach (GooScript goo in World.Scenes.FindAll<GooScript>())
            foreach (Collider2D collider in goo.GameObject.GetAll<Collider2D>()
                .Concat(goo.originalBorderTransforms.Select(node => node.Need<Collider2D>())))
                collider.Enabled = hasColliders;
    }
}
