namespace Pao.Goos;

/// <summary>Plays a level for tests: thinks its riddle through and leads one goo after the other, a little ahead of it.</summary>
static class ChildWithGoos
{
    const float Ahead = 1.2f, Slow = 1.5f;

    /// <summary>How far ahead the finger goes once the goo has hung back for so many frames.</summary>
    const float Hardest = 2.8f;
    const int Hesitation = 120;

    /// <summary>Frames until it gives up and thinks anew.</summary>
    const int Patience = 900;

    public static void Play(PlayingChild child, LevelPlay play)
    {
        if (Array.Find(play.goos, goo => !play.plan.Holds(goo.Position.ToVector2())) is { } lost) Log.Error($"{lost} has left the level");
        if (play.pause.IsPaused)
        {
            child.Finger.Tap(play.pause.GameObject); // brings the day
            return;
        }
        bool slips = child.IsClumsy && child.Choose(2) == 0; // and then does it right
        (int Goo, string Spot)? move = play.NextMove;
        if (move is (Riddle.Finger, var tapped))
        {
            Vector2 place = play.plan.Spot(tapped);
            if (slips)
            {
                ClumsyWithGoos.SlipAt(child, tapped, OnScreen(place));
                return;
            }
            if (play.IsCovered(place)) child.Finger.Drag(OnScreen(place), Camera.Main!.WorldToScreen(Camera.Main.Position).ToVector2(), 1);
            child.Finger.Tap(OnScreen(place));
            child.Wait(0.5f);
            return;
        }
        if (move is not var (goo, spot) || play.FindWay(goo, spot) is not [_, ..] way)
        {
            child.Wait(0.5f);
            return;
        }
        GameObject led = play.goos[goo];
        if (slips)
        {
            ClumsyWithGoos.Slip(child, play, led, OnScreen(way[^1]));
            return;
        }
        float near = MathF.Max(0.4f, play.plan.Reach(spot) - 1);
        var handle = led.Find("Handle")!.Need<TouchHandleScript>();
        child.Finger.Press(OnScreen(Place()));
        child.Wait(0.05f);
        int late = 0;
        for (int at = 0, frame = 0; frame < Patience && !HasArrived(); frame++)
        {
            late = led.Need<Rigidbody2D>().Velocity.Length() < Slow ? late + 1 : 0;
            float ahead = late > Hesitation ? Hardest : Ahead;
            while (at < way.Count - 1 && Vector2.Distance(way[at], Place()) < ahead) at++;
            child.Finger.MoveTo(OnScreen(way[at]));
        }
        if (!HasArrived()) play.TryAnother(goo);
        if (handle.TouchActive && play.riddle.StrokeAt(spot) is var (to, isBrisk)) Stroke(child, Place, to, isBrisk);
        child.Finger.Release();
        child.Wait(0.3f);

        Vector2 Place() => led.Position.ToVector2();

        // Also when the level has taken it out of the child's hand.
        bool HasArrived() =>
            !handle.TouchActive || Vector2.Distance(Place(), way[^1]) < near && led.Need<Rigidbody2D>().Velocity.Length() < Slow;
    }

    static void Stroke(PlayingChild child, Func<Vector2> place, Vector2 to, bool isBrisk)
    {
        const float lead = 2, longest = 300;
        for (int frame = 0; frame < longest && Vector2.Distance(place(), to) > 0.6f; frame++)
        {
            Vector2 way = to - place();
            child.Finger.MoveTo(OnScreen(isBrisk || way.Length() < lead ? to : place() + Vector2.Normalize(way) * lead));
            if (isBrisk && frame > 60) break;
        }
    }

    internal static Vector2 OnScreen(GameObject goo) => OnScreen(goo.Position.ToVector2());

    static Vector2 OnScreen(Vector2 place) => Camera.Main!.WorldToScreen(new Vector3(place, 0)).ToVector2();
}
