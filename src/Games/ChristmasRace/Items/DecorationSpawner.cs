namespace Pao.Games.ChristmasRace;

/// <summary>Lines one side of the road.</summary>
public sealed class DecorationSpawner : Component
{
    public int decorationDensity = 2;
    public required Decoration[] _decorations;

    /// <summary>Half of the area where they appear.</summary>
    public Vector2 reach = new(3.6f, 5);

    public Vector3 RandomPosition() => Position + new Vector3(Chance.Float(-reach.X, reach.X), 0, Chance.Float(-reach.Y, reach.Y));

    /// <summary>At first they already stand along the whole road.</summary>
    protected override void Start()
    {
        int count = 10 * decorationDensity;
        for (int i = 0; i < count; i++) Spawn(RandomPosition() with { Z = Position.Z * (i + 0.5f) / count });
    }

    void Spawn(Vector3 position)
    {
        GameObject made = Chance.Pick(_decorations).GameObject.Copy(GameObject, position);
        made.Need<Decoration>()._spawner = this;
        made.IsActive = true;
    }
}
