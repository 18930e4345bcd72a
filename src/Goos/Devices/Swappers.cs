namespace Pao.Goos;

public static class SwappersBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Two seats on the circles of these marks; they look as the world's "seat".</summary>
        public SwapperManager Swappers(string first, string second, bool isCarousel = false)
        {
            level.Riddle.When(first, null, (now, _) => now.Swap(first, second));
            level.Riddle.When(second, null, (now, _) => now.Swap(first, second));
            GameObject? carousel = isCarousel ? level.Carousel(first, second) : null;
            var manager = level.Scene.Add<SwapperManager>(m =>
                (m.carousel, m.sound, m.swappers) = (carousel, level.Sound("swap"), [level.Seat(first, m), level.Seat(second, m)]));
            if (carousel is null) return manager;
            foreach (Swapper seat in manager.swappers) seat.GameObject.Children[0].SetParent(carousel);
            return manager;
        }

        /// <summary>The wall that it turns under lies across it as a fence.</summary>
        GameObject Carousel(string first, string second)
        {
            GameObject stand = level.Scene.Add("carousel", level.Things), disc = level.Scene.Add("disc", stand);
            stand.Position = new Vector3((level.Plan.Spot(first) + level.Plan.Spot(second)) / 2, 0);
            level.Look("carousel", disc);
            level.Look("carousel-fence", stand);
            return disc;
        }

        Swapper Seat(string mark, SwapperManager manager)
        {
            GameObject seat = level.Thing("seat", mark);
            level.Area(seat);
            return seat.Add<Swapper>(s => s.manager = manager);
        }
    }
}
