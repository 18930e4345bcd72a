namespace Pao.Goos;

/// <summary>A shut door that kicks the bouncy goo away.</summary>
public sealed class SpringStuff : Component
{
    const float Kick = 14;

    public Collider2D door = null!;
    public GameObject look = null!;
    public Clip? sound;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (door.IsTrigger || other.GameObject.Name != "BouncyGoo" || other.Body is not { } body) return;
        Vector3 across = Vector3.TransformNormal(Vector3.Up, GameObject.WorldMatrix);
        float side = MathF.Sign(Vector3.Dot(other.GameObject.Position - Position, across));
        other.GameObject.Send(Messages.LoseTouch);
        body.Velocity = (across * side * Kick).ToVector2();
        Sound.Play(sound);
        look.PunchScale(new Vector3(0, 0.5f, 0), 0.6f);
    }
}

public static class SpringBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A door that throws him along a jump track while it is shut.</summary>
        public GameObject SpringyDoor(string mark, string jump, bool staysOpen = false)
        {
            GameObject door = level.Door(mark, staysOpen);
            GameObject feeler = level.Feeler(door, 1.5f);
            feeler.Add<SpringStuff>(s => (s.door, s.look, s.sound) = (door.Need<BoxCollider2D>(), door.Children[0], level.Sound("spring")));

            Vector2 start = level.Plan.Line(jump)[0];
            string side = level.Plan.AddSides(mark).MinBy(s => Vector2.Distance(level.Plan.Spot(s), start))!;
            level.Riddle.When(side, "BouncyGoo", (now, goo) => now.IsOpen(mark) ? now : now.Move(goo, JumptrackBuilding.FarEnd(jump)));
            return door;
        }
    }
}
