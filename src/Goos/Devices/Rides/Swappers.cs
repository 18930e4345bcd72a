namespace Pao.Goos;

public static class SwappersBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Two seats on the circles of these marks; they look as the world's "seat".</summary>
        /// <param name="isOneUseOnly">Whoever has swapped can't swap back.</param>
        public void Swappers(string first, string second, bool isOneUseOnly = false) =>
            level.Swappers<SwapperManager>(first, second, isOneUseOnly);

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

        T Swappers<T>(string first, string second, bool isOneUseOnly = false) where T : SwapperManager, new()
        {
            string done = $"{first} and {second} sleep";
            level.Riddle.When(first, null, (now, _) => Swap(now));
            level.Riddle.When(second, null, (now, _) => Swap(now));
            var manager = level.Scene.Add<T>(m =>
            {
                (m.sound, m.isOneUseOnly) = (level.Sound("swap"), isOneUseOnly);
                m.swappers = [level.Seat(first, m), level.Seat(second, m)];
            });
            if (isOneUseOnly) level.Riddle.Sign(done, () => manager.IsAsleep);
            return manager;

            Situation Swap(Situation now)
            {
                if (!isOneUseOnly) return now.Swap(first, second);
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
