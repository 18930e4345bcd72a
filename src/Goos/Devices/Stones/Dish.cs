namespace Pao.Goos;

public static class DishBuilding
{
    const int Balls = 3;
    const float BallRadius = 0.7f;

    extension(LevelBuilder level)
    {
        /// <summary>A hollow with balls that roll back into its middle, and whoever sits on its rim slides in, too.</summary>
        /// <param name="mark">A circle as wide as it calls them.</param>
        public GravitywellScript Dish(string mark)
        {
            GameObject dish = level.Thing("dish", mark);
            level.Area(dish);
            for (int i = 0; i < Balls; i++)
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * i / Balls);
                string place = level.Plan.AddSpot($"{mark} ball {i + 1}", level.Plan.Spot(mark) + new Vector2(cos, sin), BallRadius);
                level.LooseStone(place, "ball", mass: 0.15f);
            }
            return dish.Add(new GravitywellScript
            {
                growsWithDistance = true,
                justGoos = false,
                forceMultiplier = 0.6f,
                look = dish.Children[0],
                plug = dish.Children[0],
                targetPointObject = dish,
                gurgle = level.Sound("gurgle"),
            });
        }
    }
}
