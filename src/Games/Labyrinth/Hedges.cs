namespace Pao.Games.Labyrinth;

/// <summary>Bushes in a row are one long box, so that the ball rolls along them without a bump.</summary>
static class Hedges
{
    public static IEnumerable<(Vector3 Middle, Vector3 Size)> Of(string[] map, Ground ground)
    {
        var done = new HashSet<Place>();
        for (int y = 0; y < ground.Height; y++)
            for (int x = 0; x < ground.Width; x++)
            {
                Place first = new(x, y);
                if (!IsFree(first)) continue;
                Place step = IsFree(first + new Place(1, 0)) ? new Place(1, 0) : new Place(0, 1), last = first;
                done.Add(first);
                while (IsFree(last + step)) done.Add(last += step);
                Vector3 from = ground.At(first), to = ground.At(last);
                yield return ((from + to) / 2, new Vector3(to.X - from.X + 0.9f, 1, from.Z - to.Z + 0.9f));
            }

        bool IsFree(Place place) =>
            place.X < ground.Width && place.Y < ground.Height && map[place.Y][place.X] is 'w' or 't' && !done.Contains(place);
    }
}
