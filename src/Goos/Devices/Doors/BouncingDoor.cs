namespace Pao.Goos;

/// <summary>A padded door beside a jump mat: bouncy, who comes flying from there, is thrown on or back.</summary>
public sealed class BouncingDoor : Component
{
    /// <summary>Below 0 it throws him on the way he was going, above 0 back.</summary>
    public float power = -8;

    public required JumpBoyncy jumpBoyncy;
    public required GameObject look;
    public required Clip boing;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Bouncy || other.Body is not { } body) return;
        other.GameObject.Send(Messages.LoseTouch);
        Vector3 push = -power * jumpBoyncy.Dir;
        body.AddImpulse(push.ToVector2());
        Log.Info($"{push}", this);
        Sound.Play(boing);
        look.PunchScale(new Vector3(0, 0.4f, 0), 0.6f);
    }
}

public static class BouncingDoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line that it bars.</param>
        public BouncingDoor BouncingDoor(string mark, JumpBoyncy mat)
        {
            GameObject door = level.Thing("padding", mark);
            level.Bar(door);
            return level.Feeler(door, 1.5f).Add(new BouncingDoor
            {
                power = 8,
                jumpBoyncy = mat,
                look = door.Children[0],
                boing = level.Sound("spring"),
            });
        }
    }
}
