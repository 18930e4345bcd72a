/*
 * Builds a staircase whose steps are the white piano keys, with the black ones beside them, and a
 * drop that hops down it. Keys gives each piece a PianoController with its note; all of them go to
 * one PianoMainController, but only the white ones to the Drip. ComeDown works out the drop's
 * whole way beforehand as keyframes and calls Drip.Land at each landing with a step number.
 */
namespace Pao.Rooms.Hall;

/// <summary>A staircase of piano keys. When all is quiet, a drop from upstairs comes down and plays it.</summary>
static class Stairs
{
    /// <summary>
    /// Must match the number of white notes, since ComeDown counts Land's argument down from Steps
    /// - 1 to 0.
    /// </summary>
    const int Steps = 8;

    /// <summary>The drop's way, in world units a step.</summary>
    const float StepWidth = 0.82f, StepHeight = 0.51f, Pace = 0.42f, Rest = 14;

    /// <summary>
    /// The order matters: the first note belongs to "key-1" or "sharp-1", and so on.
    /// </summary>
    static readonly string[] white = ["c4", "d4", "e4", "f4", "g4", "a4", "b4", "c5"], black = ["cis4", "dis4", "fis4", "gis4", "ais4"];

    public static void Add(SceneBuilder scene, Artwork room)
    {
        List<GameObject> steps = Keys("key", white), sharps = Keys("sharp", black);
        room.Piece("stairs").Add(new PianoMainController { keys = [.. steps, .. sharps] });

        room.Piece("drip").Add(new Drip { steps = [.. steps.Select(step => step.Need<PianoController>())] });
        room.Alive("drip", ComeDown());

        List<GameObject> Keys(string name, string[] notes) => [.. notes.Select((note, i) =>
        {
            GameObject key = room.Piece($"{name}-{i + 1}");
            key.Add(new PianoController { audioClip = scene.Sound("piano-" + note) });
            return key;
        })];
    }

    static Animation ComeDown()
    {
        // The drop appears at 14 s and falls onto the top step at 14.3 s, where Land gets 7.
        var x = new List<Key<float>> { (Rest, 0) };
        var y = new List<Key<float>> { (Rest, 1), (Rest + 0.3f, 0, Ease.InQuad) };
        var height = new List<Key<float>> { (Rest, 1.2f), (Rest + 0.3f, 1.1f), (Rest + 0.36f, 0.7f), (Rest + 0.45f, 1.1f) };
        Animation way = new Animation("come down").At(Rest + 0.3f, nameof(Drip.Land), Steps - 1);
        for (int step = 1; step < Steps; step++)
        {
            // Step 1 starts at 14.3 s and lands at 14.72 s, 0.82 to the left and 0.51 lower, with
            // Land(6). Step 7 lands at 17.24 s with Land(0).
            float start = Rest + 0.3f + (step - 1) * Pace, land = start + Pace, floor = -step * StepHeight;
            x.AddRange([(start, (1 - step) * StepWidth), (land, -step * StepWidth, Ease.Linear)]);
            // The hop's top is 0.4 above the step that it leaves, a third of the way through.
            y.AddRange([(start + Pace * 0.35f, floor + StepHeight + 0.4f, Ease.OutQuad), (land, floor, Ease.InQuad)]);
            height.AddRange([(land, 1.12f), (land + 0.06f, 0.7f), (land + 0.16f, 1.1f)]);
            way.At(land, nameof(Drip.Land), Steps - 1 - step);
        }
        float end = Rest + 0.3f + (Steps - 1) * Pace;
        return way.Show("drip-body", (0, false), (Rest, true), (end + 0.5f, false))
            .Move("drip-body", Axis.X, [.. x]).Move("drip-body", Axis.Y, [.. y])
            .Scale("drip-body", Axis.Y, [.. height, (end + 0.3f, 1), (end + 0.5f, 0.1f)])
            .Scale("drip-body", Axis.X, (end + 0.3f, 1), (end + 0.5f, 1.8f));
    }
}
