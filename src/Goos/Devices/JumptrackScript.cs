namespace Pao.Goos;

/// <summary>Carries the bouncy goo over anything, when he comes fast enough and roughly in its direction.</summary>
public sealed class JumptrackScript : Component
{
    const float Fast = 10, Landing = 5;

    /// <summary>How far his way may be off the track, as a cosine: 65 degrees.</summary>
    const float Straight = 0.42f;

    public Vector2 point1, point2;
    public float jumpTime = 0.7f;
    public Clip? jumpSound;

    Rigidbody2D? flying;

    /// <summary>Somebody has come to this end.</summary>
    internal void Hit(Collider2D other, bool isFirstEnd)
    {
        if (flying is not null || other.GameObject.Name != GooKind.Bouncy || other.Body is not { } body) return;
        Vector2 to = isFirstEnd ? point2 : point1, way = Vector2.Normalize(to - (isFirstEnd ? point1 : point2));
        float speed = body.Velocity.Length();
        if (speed < Fast || Vector2.Dot(body.Velocity / speed, way) < Straight) return;
        StartRoutine(Jump(body, to, way));
    }

    IEnumerator<Wait> Jump(Rigidbody2D body, Vector2 to, Vector2 way)
    {
        flying = body;
        Sound.Play(jumpSound);
        yield return Wait.For(Flight.Along([to], body, jumpTime));
        body.Velocity = way * Landing;
        flying = null;
    }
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
    public JumptrackScript track = null!;
    public bool isFirst;

    protected override void OnTriggerStay2D(Collider2D other) => track.Hit(other, isFirst);
}
