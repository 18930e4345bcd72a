/*
 * Plays one place in a simulated world and measures how loud it is. To builds the visit, lets
 * Listen run it and then quits the world. Listen goes through arrival, rest and play, and points
 * the shared field ear at the meter of the current phase; Frame feeds whichever meter that is, so
 * ear has to be switched before the frames it should count.
 */
using Pao.Shell.Games;

namespace Pao.Tools;

/// <summary>A minute of simulated time in a place: at first nobody touches anything, then a child presses something each second.</summary>
sealed class Visit
{
    const float FrameTime = 1 / 60f, AtRest = 30, InPlay = 25;

    static readonly TimeSpan longest = TimeSpan.FromSeconds(5);

    readonly Place place;
    readonly World world;
    readonly Random random = new(1);
    readonly Ear arrival = new(), rest = new(), play = new();
    Ear ear;

    Visit(Place place, SceneList scenes)
    {
        // Stored preferences and chance are reset before the world exists, so that its start
        // already runs from the same state on each visit.
        Preferences.DeleteAll();
        Chance.Seed(1);
        this.place = place;
        world = new World(scenes);
        ear = arrival;
    }

    public static Level To(Place place, SceneList scenes)
    {
        var visit = new Visit(place, scenes);
        Level level = visit.Listen();
        visit.world.Quit();
        return level;
    }

    Level Listen()
    {
        Arrive();
        ear = rest;
        if (!place.IsRace) Wait(AtRest);
        ear = play;
        Play();
        // The peak covers the arrival too, though its averages are left out of the result.
        float peak = Math.Max(arrival.Peak, Math.Max(rest.Peak, play.Peak));
        return place.IsRace ? new(play.Average, play.Average, play.Loudest, peak)
            : new(rest.Usual, play.Average, Math.Max(rest.Loudest, play.Loudest), peak);
    }

    void Arrive()
    {
        place.Open(Wait);
        // Simulated time is faster than the reading of long music.
        SpinWait.SpinUntil(() => !World.Scenes.FindAll<AudioSource>().Exists(a => a.IsPlaying && a.Clip is { IsComplete: false }), longest);
    }

    void Play()
    {
        var child = new PlayingChild(Frame);
        while (play.Seconds < InPlay)
        {
            if (place.IsLeft)
            {
                // Coming back is heard by the arrival's meter, so it neither colours the play's
                // loudness nor uses up its 25 seconds.
                ear = arrival;
                Arrive();
                ear = play;
            }
            if (place.IsRace) child.Play(moves: 1);
            else
            {
                child.Finger.Tap(Anything());
                Wait(0.9f);
            }
        }
    }

    /// <summary>Not in the corner of the way home.</summary>
    Vector2 Anything()
    {
        Vector2 spot;
        // After 30 misses the last spot is pressed even though it is no toy, so a place without
        // toys can't hang the visit.
        int tries = 0;
        do spot = new(random.Next(300, Screen.Width), random.Next(Screen.Height));
        while (!place.IsToy(spot) && ++tries < 30);
        return spot;
    }

    void Wait(float seconds)
    {
        // Half a frame of tolerance keeps rounding errors in the sum from adding a frame: 0.9 s
        // gives 54 frames.
        for (float time = 0; time < seconds - FrameTime / 2; time += FrameTime) Frame();
    }

    void Frame()
    {
        world.Frame(FrameTime);
        ear.Listen();
        world.EndFrame();
    }
}
