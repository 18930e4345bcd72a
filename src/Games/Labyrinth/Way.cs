namespace Pao.Games.Labyrinth;

/// <summary>Knows from every place of a page how far it is to the goal, round bushes and well clear of holes.</summary>
sealed class Way
{
    const int Unreachable = 1000;

    readonly Board<int> steps;

    public Way(string[] map)
    {
        steps = new Board<int>(map[0].Length, map.Length);
        foreach (Place place in steps.Places) steps[place] = Unreachable;
        Place goal = steps.Places.First(place => map[place.Y][place.X] == 'G');
        steps[goal] = 0;
        var open = new Queue<Place>([goal]);
        while (open.TryDequeue(out Place here))
            foreach (Place next in steps.Beside(here))
            {
                if (steps[next] < Unreachable || map[next.Y][next.X] is 'w' or 't' or 'o') continue;
                if (steps.Beside(next).Any(beside => map[beside.Y][beside.X] == 'o')) continue;
                steps[next] = steps[here] + 1;
                open.Enqueue(next);
            }
    }

    /// <summary>Where to go from there, some steps ahead.</summary>
    public Place Ahead(Place from, int count)
    {
        Place here = new(Math.Clamp(from.X, 0, steps.Width - 1), Math.Clamp(from.Y, 0, steps.Height - 1));
        for (; count > 0; count--) here = steps.Beside(here).Append(here).MinBy(place => steps[place]);
        return here;
    }
}
