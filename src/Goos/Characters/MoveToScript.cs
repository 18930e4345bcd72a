namespace Pao.Goos;

/// <summary>Walks a goo to a place without a finger, slowly and steadily.</summary>
public sealed class MoveToScript : Component
{
    const float Near = 1, Strength = 350 * 25;

    /// <summary>That a goo needs around its middle.</summary>
    const float Room = 1;

    /// <summary>Whoever hasn't arrived by then is stuck behind something, and is put there.</summary>
    const float Patience = 5;

    Routine? walk;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    GooReactionScript ReactionScript => field ??= Need<GooReactionScript>();

    public bool IsWalking => walk is { IsDone: false };

    /// <summary>It can be held again once it is there.</summary>
    /// <param name="jumps">It is there at once, whatever lies between.</param>
    /// <param name="near">How close is close enough.</param>
    public void MoveTo(Vector3 place, bool jumps = false, float near = Near)
    {
        if (!IsWalking) ReactionScript.DisableTouch();
        walk?.Stop();
        walk = StartRoutine(Walk(place.ToVector2(), null, near, jumps));
    }

    /// <summary>Tells the sender when it is there. They have disabled its touch, and enable it again.</summary>
    public void MoveToConfirm(Vector3 place, GameObject sender)
    {
        walk?.Stop();
        walk = StartRoutine(Walk(place.ToVector2(), sender, Near));
    }

    IEnumerator<Wait> Walk(Vector2 place, GameObject? sender, float near, bool jumps = false)
    {
        yield return Wait.Frame;
        if (jumps)
        {
            Position = new Vector3(place, Position.Z);
            StartRoutine(ReactionScript.Jump());
        }
        for (float time = 0; Vector2.Distance(Position.ToVector2(), place) > near; time += Time.FixedStep)
        {
            if (time > Patience)
            {
                Position = new Vector3(FindRoomNear(place), Position.Z);
                break;
            }
            Vector2 way = Vector2.Normalize(place - Position.ToVector2());
            Body.AddForce(way * (Strength * Time.FixedStep));
            Body.Velocity *= Time.FixedStep;
            yield return Wait.FixedStep;
        }
        Body.Velocity = Vector2.Zero;
        if (sender is null) ReactionScript.EnableTouch();
        else sender.Send(Messages.TransitionConfirmation, required: false);
    }

    /// <summary>Not where another goo lies already: two in one place would tear each other apart.</summary>
    static Vector2 FindRoomNear(Vector2 place)
    {
        for (float radius = 0; radius < 6; radius += 0.6f)
            for (float angle = 0; angle < MathF.Tau; angle += MathF.Tau / 12)
            {
                Vector2 there = place + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
                if (Physics2D.OverlapCircle(there, Room, GooLayers.Solid, triggers: false) is null) return there;
            }
        return place;
    }
}
