namespace Pao.Goos;

public static class SlimeBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Too thick for a run-up, whoever comes.</summary>
        /// <param name="mark">A circle. Puddles must not touch each other.</param>
        public void Honey(string mark)
        {
            const float thick = 45;
            GameObject honey = level.Thing("honey", mark);
            level.Area(honey);
            honey.Add(new DragSetScript { dragToSet = thick, squelch = level.Sound("squelch") });
        }

        /// <summary>Only the bouncy goo sticks to it.</summary>
        /// <param name="mark">A circle. Puddles must not touch each other.</param>
        public void Slime(string mark)
        {
            GameObject slime = level.Thing("slime", mark);
            slime.Add(new SlimeywallScript2 { stickyDistance = level.Plan.Reach(mark), squelch = level.Sound("squelch") });
        }
    }
}
