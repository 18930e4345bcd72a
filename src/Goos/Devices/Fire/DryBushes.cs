namespace Pao.Goos;

public static class DryBushesBuilding
{
    /// <summary>From one bush to the next: near enough for the fire, which then runs along.</summary>
    const float Step = 2.7f;

    const float Size = 1.25f;

    extension(LevelBuilder level)
    {
        /// <summary>Dry bushes all along a narrow way. Light the first one, and the fire runs to the last.</summary>
        /// <param name="mark">The way, of straight lines. It begins where sticky stands when she lights them.</param>
        public void DryBushes(string mark)
        {
            Vector2[] way = level.Plan.Line(mark);
            string burnt = mark + " burnt", start = level.Plan.AddSpot(mark + " start", way[0]), first = mark + " first";
            Vector2 along = Vector2.Normalize(way[1] - way[0]), across = 2 * new Vector2(-along.Y, along.X), place = way[0] + along * Step;
            level.Plan.AddLine(first, place + across, place - across);
            level.Riddle.Open(first, now => now.IsDone(burnt));
            level.Riddle.When(start, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(burnt) : now);
            FlameBushScript[] bushes = [.. Places(way).Select(at => level.Tuft(mark, at))];
            level.Riddle.Sign(burnt, () => Array.TrueForAll(bushes, bush => bush.IsBurnt));
        }

        /// <summary>A single one, for a nook that nobody needs: the riddle knows nothing of it.</summary>
        /// <param name="mark">A circle in the nook's mouth.</param>
        public void DryTuft(string mark) => level.Tuft(mark, level.Plan.Spot(mark));

        FlameBushScript Tuft(string name, Vector2 place)
        {
            GameObject tuft = level.Scene.Add(name, level.Things);
            (tuft.Position, tuft.Layer) = (new Vector3(place, 0), GooLayers.Wall);
            GameObject look = level.Look("tuft", tuft);
            look.LocalAngle = Chance.Float(-25, 25);
            level.Light(look, 3.2f);
            var solid = tuft.Add(new CircleCollider2D { Radius = Size });
            return level.Burnable(tuft, look, solid, new Vector2(2 * Size, 2 * Size));
        }
    }

    static IEnumerable<Vector2> Places(Vector2[] way)
    {
        float left = Step;
        for (int i = 1; i < way.Length; i++)
        {
            float length = Vector2.Distance(way[i - 1], way[i]);
            for (; left <= length; left += Step) yield return Vector2.Lerp(way[i - 1], way[i], left / length);
            left -= length;
        }
    }
}
