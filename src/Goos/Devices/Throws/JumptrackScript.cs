namespace Pao.Goos;

/// <summary>Carries the bouncy goo over anything, when he comes fast enough and roughly in its direction.</summary>
public sealed class JumptrackScript : Component
{
    const float Fast = 10, Landing = 5;

    /// <summary>How far his way may be off the track, as a cosine: 65 degrees.</summary>
    const float Straight = 0.42f;

    public Vector2 point1, point2;
    public required Clip jumpSound;

    Rigidbody2D? bouncy;
    bool jumping;

    /// <summary>He has come to the first end.</summary>
    public void Hit1() => Jump(point1, point2);

    public void Hit2() => Jump(point2, point1);

    public void Jump(Vector2 start, Vector2 end)
    {
        bouncy ??= World.Scenes.Find(GooKind.Bouncy)?.Get<Rigidbody2D>();
        if (jumping || bouncy is null) return;
        Vector2 way = Vector2.Normalize(end - start);
        float speed = bouncy.Velocity.Length();
        if (speed >= Fast && Vector2.Dot(bouncy.Velocity / speed, way) >= Straight) StartRoutine(Fly(bouncy, end, way));
    }

    IEnumerator<Wait> Fly(Rigidbody2D body, Vector2 to, Vector2 way)
    {
        jumping = true;
        Sound.Play(jumpSound);
        yield return Wait.For(Flight.Along([to], body, jumpTime));
        body.Velocity = way * Landing;
        jumping = false;
    }

    // No scene sets this.
    public float jumpTime = 0.7f;
}

/// <summary>How the bouncy goo crosses what is in his way: nothing stops him, and nobody holds him meanwhile.</summary>
static class Flight
{
    /// <param name="touchDown">Called at each place with its number.</param>
    public static IEnumerator<Wait> Along(Vector2[] places, Rigidbody2D body, float seconds, Action<int>? touchDown = null)
    {
        GameObject goo = body.GameObject;
        goo.Send(Messages.DisableTouch);
        Collider2D[] colliders = [.. goo.GetAllInChildren<Collider2D>().Where(c => c is { Enabled: true, IsTrigger: false })];
        foreach (Collider2D collider in colliders) collider.Enabled = false;
        for (int i = 0; i < places.Length; i++)
        {
            goo.Send(Messages.Jump);
            Vector2 from = goo.Position.ToVector2();
            for (float t = 0; t < 1; t += Time.Delta / seconds)
            {
                goo.Position = new Vector3(Vector2.Lerp(from, places[i], t), 0);
                body.Velocity = Vector2.Zero;
                yield return Wait.Frame;
            }
            touchDown?.Invoke(i);
        }
        foreach (Collider2D collider in colliders) collider.Enabled = true;
        goo.Send(Messages.EnableTouch);
    }
}

/// <summary>One end of a track.</summary>
public sealed class JumptrackEnd : Component
{
    public required JumptrackScript track;
    public bool isFirst;

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Bouncy) return;
        if (isFirst) track.Hit1();
        else track.Hit2();
    }
}
