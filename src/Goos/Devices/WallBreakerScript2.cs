namespace Pao.Goos;

/// <summary>A wall that no goo can break, but a blast can.</summary>
public sealed class WallBreakerScript2 : Component
{
    public GameObject whole = null!, rubble = null!;
    public Collider2D target = null!;
    public ParticleSystem crumbs = null!;
    public Clip? explosionSound;

    public bool IsBroken { get; private set; }

    public void Explode()
    {
        if (IsBroken) return;
        IsBroken = true;
        target.IsTrigger = true;
        Sound.Play(explosionSound);
        ShakeParentScript.ShakeAll();
        crumbs.Emit(30);
        (whole.IsActive, rubble.IsActive) = (false, true);
    }
}

public static class WallBreakerBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        /// <param name="kind">Looks like this thing of the world; it has the parts "-whole" and "-rubble".</param>
        public WallBreakerScript2 WeakWall(string mark, string kind = "castle")
        {
            GameObject wall = level.Thing(kind, mark, isUpright: true), middle = level.Scene.Add("middle", wall);
            middle.LocalPosition = new Vector3(level.Plan.Length(mark) / 2, 0, 0);
            return middle.Add<WallBreakerScript2>(w =>
            {
                (w.whole, w.rubble) = (wall.FindAnywhere(kind + "-whole")!, wall.FindAnywhere(kind + "-rubble")!);
                (w.target, w.crumbs, w.explosionSound) = (level.Bar(wall), level.Crumbs(wall, "crumb"), level.Sound("crumble"));
            });
        }
    }
}
