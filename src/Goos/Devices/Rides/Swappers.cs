namespace Pao.Goos;

public static class SwappersBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Two seats on the circles of these marks; they look as the world's "seat".</summary>
        public void Swappers(string first, string second) => level.Swappers<SwapperManager>(first, second);

        /// <summary>Two seats on a carousel. The wall that it turns under lies across it as a fence.</summary>
        public void Carousel(string first, string second)
        {
            GameObject stand = level.Scene.Add("carousel", level.Things), disc = level.Scene.Add("disc", stand);
            stand.Position = new Vector3((level.Plan.Spot(first) + level.Plan.Spot(second)) / 2, 0);
            level.Look("carousel", disc);
            level.Look("carousel-fence", stand);
            var manager = level.Swappers<MechanicalSwapperManager>(first, second);
            manager.caruselPivot = disc;
            foreach (Swapper seat in manager.swappers) seat.look.SetParent(disc);
        }

        T Swappers<T>(string first, string second) where T : SwapperManager, new()
        {
            level.Riddle.When(first, null, (now, _) => now.Swap(first, second));
            level.Riddle.When(second, null, (now, _) => now.Swap(first, second));
            return level.Scene.Add<T>(m => (m.sound, m.swappers) = (level.Sound("swap"), [level.Seat(first, m), level.Seat(second, m)]));
        }

        Swapper Seat(string mark, SwapperManager manager)
        {
            GameObject seat = level.Thing("seat", mark);
            level.Area(seat);
            return seat.Add(new Swapper { manager = manager, look = seat.Children[0] });
        }
    }
}
