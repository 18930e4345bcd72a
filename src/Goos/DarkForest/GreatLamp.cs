/*
 * A GreatLamp looks at its cover in every Update and lights up once the cover is inactive.
 * SmotheringBuilding makes two such covers, brushwood to burn and ivy to grow over the lamp, both
 * on the solid circle from Cover. What they return is the very look whose vanishing the lamp waits
 * for, so whatever clears a cover has to switch that object off.
 */
namespace Pao.Goos.DarkForest;

/// <summary>Sleeps until nothing smothers it any more. Then it shines for good, and the moth who loves lamps comes by.</summary>
sealed class GreatLamp : Component
{
    public required GameObject awake, asleep, silke;
    /// <summary>
    /// Filled in after the component is added, and Update reads it without asking for null, so it
    /// must be set before the first Update.
    /// </summary>
    public GameObject smother = null!;
    public required Clip chime;

    /// <summary>The small one over the bath that lights up with it.</summary>
    public required GameObject lantern;

    public bool IsLit { get; private set; }

    protected override void Update()
    {
        // IsLit comes first, so the lamp lights once and stays lit even if its cover, such as
        // steam, returns.
        if (IsLit || smother.IsActive) return;
        IsLit = awake.IsActive = lantern.IsActive = true;
        asleep.IsActive = false;
        Sound.Play(chime);
        GameObject.Children[0].PunchScale(0.25f, 0.8f);
        lantern.PunchScale(0.4f, 0.8f);
        // She goes beside the lamp: for one at (10, 5) that is (11.6, 6.4).
        silke.MoveTo(Position + new Vector3(1.6f, 1.4f, 0), 1.8f, Ease.InOutSine);
    }
}

static class SmotheringBuilding
{
    const float Radius = 1.5f;

    extension(LevelBuilder level)
    {
        public GameObject Brushwood(GameObject lamp)
        {
            GameObject bush = Cover(level, lamp, "tuft", out Collider2D solid);
            // The first child is the look that Cover has just added. The area is 3 by 3, just
            // enough to hold the circle of radius 1.5.
            return level.Burnable(bush, bush.Children[0], solid, new Vector2(2 * Radius)).look;
        }

        public GameObject IvyOver(GameObject lamp)
        {
            GameObject ivy = Cover(level, lamp, "ivy", out Collider2D solid);
            level.AddPoint(ivy, new Vector2(2 * Radius));
            return level.Growth(ivy, ivy, solid).look;
        }
    }

    static GameObject Cover(LevelBuilder level, GameObject lamp, string look, out Collider2D solid)
    {
        GameObject cover = level.Scene.Add(look, lamp);
        cover.Layer = GooLayers.Wall;
        level.Look(look, cover).LocalScale *= look == "tuft" ? 1.5f : 0.8f;
        solid = cover.Add(new CircleCollider2D { Radius = Radius });
        return cover;
    }
}
