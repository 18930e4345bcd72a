namespace Pao.Racing;

/// <summary>Lets go of something again and again, as long as somebody sees it.</summary>
public sealed class PeriodicSpawnerBehaviour : Component
{
    /// <summary>In seconds.</summary>
    public float spawnInterval = 3;

    /// <summary>A template.</summary>
    public required GameObject mySpawnPrefab;

    public bool isSpawning = true;

    /// <summary>Throws it: aside by as much as luck has it, and up.</summary>
    public bool useForce;

    public Vector2 forceDirection;
    public float forceAmount = 1;

    /// <summary>Where they come out.</summary>
    public Vector3 spawnOffset;

    /// <summary>One more, whether it is time or not.</summary>
    public void Throw()
    {
        GameObject thing = mySpawnPrefab.Copy(GameObject, Position + spawnOffset);
        thing.IsActive = true;
        if (useForce)
            thing.Need<Rigidbody2D>().AddImpulse(forceDirection
                * new Vector2(Chance.Float(-forceAmount, forceAmount), Chance.Float(0, forceAmount)));
    }

    protected override void OnEnable() => StartRoutine(Spawn());

    IEnumerator<Wait> Spawn()
    {
        while (isSpawning)
        {
            yield return Wait.Seconds(spawnInterval);
            if (!Spawners.IsInView(Position)) continue;
            Throw();
            Get<Animator>()?.Trigger("Spawn");
        }
    }
}

/// <summary>Drops berries from all over a bush.</summary>
public sealed class BerryEmitterBehaviour : Component
{
    /// <summary>A template.</summary>
    public required GameObject mySpawnPrefab;

    /// <summary>How far from its middle they come from, aside and in depth.</summary>
    public float spawnOffsetX = 0.7f, spawnOffsetZ;

    /// <summary>In seconds.</summary>
    public float spawnInterval = 2;

    /// <summary>The share by which they are larger or smaller.</summary>
    public float spawnScaleVariation = 0.2f;

    bool isSpawning;

    public void StartSpawning()
    {
        isSpawning = true;
        StartRoutine(Spawn());
    }

    public void StopSpawning() => isSpawning = false;

    protected override void OnEnable() => StartSpawning();

    IEnumerator<Wait> Spawn()
    {
        while (isSpawning)
        {
            yield return Wait.Seconds(spawnInterval);
            if (Spawners.IsInView(Position)) DropOne();
        }
    }

    void DropOne()
    {
        var aside = new Vector3(Chance.Float(-spawnOffsetX, spawnOffsetX), 0, Chance.Float(-spawnOffsetZ, spawnOffsetZ));
        GameObject berry = mySpawnPrefab.Copy(GameObject, Position + aside);
        berry.LocalScale *= 1 + Chance.Float(-spawnScaleVariation, spawnScaleVariation);
        berry.IsActive = true;
    }
}

static class Spawners
{
    const float Margin = 12;

    /// <summary>The road reaches far beyond the picture, and nobody needs what falls there.</summary>
    public static bool IsInView(Vector3 place) => Camera.Main is { } camera && MathF.Abs(place.X - camera.Position.X) < Margin;
}
