namespace Pao.Tools;

/// <summary>In LUFS while nobody touches anything, in play and in the loudest 0.4 s, and the highest peak in dB.</summary>
readonly record struct Level(float AtRest, float InPlay, float Loudest, float Peak);

/// <summary>Measures how loud the app is, as the mixer sends it out, and names what is louder or softer than it should be.</summary>
static class Listening
{
    const float HighestPeak = -1, HighestJump = 5, Inexact = 0.05f;

    const float Silence = -60, Softest = -99;

    static readonly (float From, float To) rest = (-26, -23), play = (-23, -18), race = (-20, -18), told = (-21.5f, -20.5f);

    /// <param name="names">Of places, with commas between; "levels" for those of the soft ones; none for all but most levels.</param>
    /// <returns>False when something is too loud or too soft.</returns>
    public static bool Report(SceneList scenes, string names)
    {
        Calendar.TravelTo(new DateTime(2026, 12, 1, 10, 0, 0)); // only in winter the hub has all its rooms
        TextWriter output = Console.Out;
        Console.SetOut(TextWriter.Null); // all that the app tells meanwhile
        output.WriteLine("                        at rest  in play    0.4 s     peak");
        var heard = new Dictionary<string, Level>();
        bool isRight = true;

        foreach (Place place in names switch { "" => Place.All, "levels" => Place.Levels, _ => names.Split(',').Select(Place.Find) })
            if (place.IsRace) Add(place.Name, Visit.To(place, scenes), race, race, comingFrom: "Racing");
            else Add(place.Name, Visit.To(place, scenes), rest, play);
        if (names == "")
            foreach (string file in (string[])["film.mp4", "story.mp3"])
                Add(file, Ear.Hear(AppFiles.PathOf("Shell", "Media", "Programme", file)), told, told, comingFrom: "LivingRoom");
        return isRight;

        void Add(string name, Level level, (float From, float To) restLimits, (float From, float To) playLimits, string comingFrom = "")
        {
            heard[name] = level;
            float jump = heard.TryGetValue(comingFrom, out Level before) ? level.AtRest - before.AtRest : 0;
            if (level.AtRest < Silence) restLimits.From = playLimits.From = Softest; // no music plays there
            string faults = Judge("at rest", level.AtRest, restLimits) + Judge("in play", level.InPlay, playLimits)
                + Judge("peak", level.Peak, (Softest, HighestPeak)) + Judge($"after {comingFrom}", jump, (Softest, HighestJump));
            isRight &= faults == "";
            output.WriteLine(FormattableString.Invariant(
                $"{name,-22}{level.AtRest,9:f1}{level.InPlay,9:f1}{level.Loudest,9:f1}{level.Peak,9:f1}{faults}"));
        }
    }

    static string Judge(string what, float value, (float From, float To) limits) =>
        value < limits.From - Inexact ? $"  too soft {what}" : value > limits.To + Inexact ? $"  too loud {what}" : "";
}
