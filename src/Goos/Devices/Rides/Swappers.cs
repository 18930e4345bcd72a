namespace Pao.Goos;

public static class SwappersBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Two seats on the circles of these marks; they look as the world's "seat".</summary>
        /// <param name="isOneUseOnly">Whoever has swapped can't swap back.</param>
        public void Swappers(string first, string second, bool isOneUseOnly = false) =>
            level.Swappers(first, second, new SwapperManager { isOneUseOnly = isOneUseOnly });

        /// <summary>Two seats on a carousel. The wall that it turns under lies across it as a fence.</summary>
        public void Carousel(string first, string second)
        {
            GameObject stand = level.Scene.Add("carousel", level.Things), disc = level.Scene.Add("disc", stand);
            stand.Position = new Vector3((level.Plan.Spot(first) + level.Plan.Spot(second)) / 2, 0);
            level.Look("carousel", disc);
            level.Look("carousel-fence", stand);
            var manager = new MechanicalSwapperManager { caruselPivot = disc };
            level.Swappers(first, second, manager);
            foreach (Swapper seat in manager.swappers) seat.look.SetParent(disc);
        }

        void Swappers(string first, string second, SwapperManager manager)
        {
            string done = $"{first} and {second} sleep";
            level.Riddle.When(first, null, (now, _) => Swap(now));
            level.Riddle.When(second, null, (now, _) => Swap(now));
            manager.sound = level.Sound("swap");
            manager.swappers = [level.Seat(first, manager), level.Seat(second, manager)];
            level.Scene.Add(manager);
            if (manager.isOneUseOnly) level.Riddle.Sign(done, () => manager.IsAsleep);

            Situation Swap(Situation now)
            {
                if (!manager.isOneUseOnly) return now.Swap(first, second);
                Situation swapped = now.IsDone(done) ? now : now.Swap(first, second);
                return swapped == now ? now : swapped.Do(done);
            }
        }

        Swapper Seat(string mark, SwapperManager manager)
        {
            GameObject seat = level.Thing("seat", mark);
            level.Area(seat);
            return seat.Add(new Swapper { manager = manager, look = seat.Children[0] });
        }
    }
}
