namespace Pao.Games.XmasSorting;

/// <summary>A Christmas tree with a cold.</summary>
[Requires(typeof(Noises))]
public sealed class Fir : Component
{
    const float TimeToDress = 0.6f, Pause = 0.16f;

    /// <summary>Where a skirt is that was sneezed off.</summary>
    static readonly Vector3 away = new(3, 13, 0);

    public required GameObject nose, skirt, star;

    /// <summary>In gingerbread that came out of the pig's box.</summary>
    public required GameObject bites;

    /// <summary>Of these it makes one at a time.</summary>
    public required GameObject cold, glad;

    /// <summary>What hangs on it, and the box from which it comes back.</summary>
    public required List<(GameObject Thing, GameObject Box)> dress;

    public required GameKit kit;

    Vector3 skirtPlace;

    /// <summary>The fir has to sneeze: it won't be long now.</summary>
    public void BreatheIn()
    {
        Need<Noises>().Play("breathe-in");
        this.ScaleTo(new Vector3(0.94f, 1.06f, 1), 1.8f, Ease.InOutSine);
        this.RotateTo(-7, 1.8f, Ease.InOutSine);
    }

    public void Sneeze()
    {
        Need<Noises>().Play("sneeze");
        (cold.IsActive, glad.IsActive, star.IsActive) = (true, false, false);
        foreach ((GameObject thing, _) in dress) thing.IsActive = false;
        skirt.MoveTo(skirtPlace + away, 1.2f, Ease.OutQuad, Space.Local);
        skirt.RotateTo(200, 1.2f);
        this.ScaleTo(1, 0.8f, Ease.OutElastic);
        this.RotateTo(0, 0.8f, Ease.OutElastic);
    }

    /// <summary>All comes back out of the boxes. Steps of a routine.</summary>
    public IEnumerator<Wait> DressUp()
    {
        bites.IsActive = true;
        (cold.IsActive, glad.IsActive) = (false, true);
        skirt.MoveTo(skirtPlace, 1, Ease.OutBack, Space.Local);
        skirt.RotateTo(0, 1);
        foreach ((GameObject thing, GameObject box) in dress)
        {
            thing.IsActive = true;
            kit.Praise(thing.Position);
            thing.MoveFrom(box.Position, TimeToDress, Ease.OutBack);
            yield return Wait.Seconds(Pause);
        }
    }

    public void Shine()
    {
        star.IsActive = true;
        star.ScaleFrom(0, 0.8f, Ease.OutElastic);
    }

    protected override void Awake() => skirtPlace = skirt.LocalPosition;
}
