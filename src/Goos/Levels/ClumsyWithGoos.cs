namespace Pao.Goos;

/// <summary>
/// What a child of three or four does with a goo before it leads it right: it grabs in haste, lets go too early or beside the place, and
/// its twin wants the same goo, or another one.
/// </summary>
static class ClumsyWithGoos
{
    /// <summary>How far a finger goes in a second, in points of the screen.</summary>
    const float Speed = 1080;

    const float Hurry = 0.07f, TwinIsLate = 0.2f;

    /// <param name="place">Where the goo should go, on the screen.</param>
    public static void Slip(PlayingChild child, LevelPlay play, GameObject goo, Vector2 place)
    {
        switch (child.Choose(7))
        {
            case 0:
                child.Note($"grabbed {goo} three times");
                for (int grabs = 0; grabs < 3; grabs++)
                {
                    child.Finger.Press(ChildWithGoos.OnScreen(goo));
                    child.Wait(Hurry);
                    child.Finger.Release();
                    child.Wait(Hurry);
                }
                break;
            case 1:
                Lead(child, goo, child.Beside(place), "beside its place");
                break;
            case 2:
                Lead(child, goo, Vector2.Lerp(ChildWithGoos.OnScreen(goo), place, 0.2f + 0.15f * child.Choose(5)), "half of the way");
                break;
            case 3:
                Lead(child, goo, ChildWithGoos.OnScreen(play.goos[child.Choose(play.goos.Length)]), "over its neighbour");
                break;
            case 4:
                Lead(child, goo, child.Choose(2) == 0 ? place with { X = child.Choose(2) * (Screen.Width - 1) }
                    : place with { Y = child.Choose(2) * (Screen.Height - 1) }, "to the screen's edge");
                break;
            case 5:
                LeadWithTwin(child, goo, goo, place);
                break;
            case 6:
                LeadWithTwin(child, goo, play.goos[child.Choose(play.goos.Length)], place);
                break;
        }
    }

    /// <summary>Pulls at what wants a tap, or taps it again and again.</summary>
    public static void SlipAt(PlayingChild child, string thing, Vector2 place)
    {
        switch (child.Choose(2))
        {
            case 0:
                child.Note($"pulled at {thing}");
                child.Finger.Drag(place, child.Beside(place), 0.4f);
                break;
            case 1:
                child.Note($"tapped {thing} twice more");
                child.Finger.Tap(place);
                child.Finger.Tap(place);
                break;
        }
    }

    static void Lead(PlayingChild child, GameObject goo, Vector2 end, string how)
    {
        child.Note(FormattableString.Invariant($"led {goo} {how}, to {end.X:0} {Screen.Height - end.Y:0}"));
        child.Finger.Press(ChildWithGoos.OnScreen(goo));
        child.Finger.MoveTo(end, Vector2.Distance(child.Finger.Position, end) / Speed);
        child.Wait(Hurry);
        child.Finger.Release();
    }

    /// <summary>Each to a place of its own.</summary>
    static void LeadWithTwin(PlayingChild child, GameObject goo, GameObject its, Vector2 place)
    {
        Vector2 end = new(child.Choose(Screen.Width), child.Choose(Screen.Height));
        child.Note(FormattableString.Invariant($"led {goo} while its twin took {its} to {end.X:0} {Screen.Height - end.Y:0}"));
        child.Finger.Press(ChildWithGoos.OnScreen(goo));
        child.Wait(TwinIsLate);
        child.Twin.Press(ChildWithGoos.OnScreen(its));
        (Vector2 start, Vector2 itsStart) = (child.Finger.Position, child.Twin.Position);
        for (float way = 0; way < 1; way += 0.01f)
        {
            child.Finger.MoveTo(Vector2.Lerp(start, place, way));
            child.Twin.MoveTo(Vector2.Lerp(itsStart, end, way));
        }
        child.Finger.Release();
        child.Wait(TwinIsLate);
        child.Twin.Release();
    }
}
