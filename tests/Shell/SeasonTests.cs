/*
 * Checks how a date becomes a season, and how the meadow and single plants dress for it. The two
 * rules of SeasonController are called directly with a date, while the scene tests set today's
 * date with Calendar.TravelTo before they open a stage. That date is shared state, so it is set
 * back to null in a finally block; otherwise a failed test would leave its season to the next
 * ones.
 */
using Pao.Rooms.Meadow;

namespace Pao.Tests;

public sealed class SeasonTests
{
    /// <summary>
    /// The days lie on both sides of each change by the sun. 20 March, for example, is still winter
    /// by the sun but already spring by the month.
    /// </summary>
    [Theory]
    [InlineData("03-20", Season.winter, Season.spring)]
    [InlineData("03-21", Season.spring, Season.spring)]
    [InlineData("06-20", Season.spring, Season.summer)]
    [InlineData("06-21", Season.summer, Season.summer)]
    [InlineData("09-22", Season.summer, Season.autumn)]
    [InlineData("09-23", Season.autumn, Season.autumn)]
    [InlineData("12-21", Season.autumn, Season.winter)]
    [InlineData("12-22", Season.winter, Season.winter)]
    [InlineData("02-29", Season.winter, Season.winter)]
    public void Seasons_begin_with_the_sun_or_with_a_month(string day, Season bySun, Season byMonth)
    {
        // 2024 is a leap year; in a common year 02-29 could not be parsed.
        DateTime date = DateTime.Parse("2024-" + day);
        Assert.Equal((bySun, byMonth), (SeasonController.AstronomicalSeason(date), SeasonController.ThreeMonthSeason(date)));
    }

    /// <summary>
    /// 1 March already looks like spring, so the meadow goes by months and not by the sun. Summer
    /// has no names of its own but uses the palette day and the plain on-tree.
    /// </summary>
    [Theory]
    [InlineData("2026-02-28", "winter on-tree-in-winter"), InlineData("2026-03-01", "spring on-tree-in-spring")]
    [InlineData("2026-06-01", "day on-tree"), InlineData("2026-09-01", "autumn on-tree-in-autumn")]
    public void Each_season_has_its_own_colours_and_something_else_on_the_tree(string day, string look)
    {
        Calendar.TravelTo(DateTime.Parse(day));
        try
        {
            using Stage stage = Stage.Open<MeadowScene>();
            var meadow = World.Scenes.Find<Artwork>()!;
            Assert.Equal(look, $"{meadow.Palette} {meadow.Piece("on-tree").Need<SpriteRenderer>().Sprite!.Name}");
        }
        finally
        {
            Calendar.TravelTo(null);
        }
    }

    [Fact]
    public void A_tree_takes_on_the_colours_of_today_wherever_the_controller_stands()
    {
        Calendar.TravelTo(new DateTime(2025, 10, 15));
        try
        {
            SeasonSprite tree = null!, bush = null!;
            Sprite crown = Sprite.Of(Texture.White), bare = Sprite.Of(Texture.White);
            using Stage stage = Stage.Open(scene =>
            {
                GameObject Add(string name) => scene.Add(name).Add(new SpriteRenderer { Color = Color.Gray }).GameObject;
                tree = Add("tree").Add(new SeasonSprite { UseColoring = true, ColoringSprite = crown, AutumnColor = Color.Orange });
                bush = Add("bush").Add(new SeasonSprite { UseSprites = true, AutumnSprite = bare, AutumnColor = Color.Orange });
                // The controllers come after the plants, so this also covers plants that are in
                // the scene before a controller is.
                scene.Add<SeasonController>();
                scene.Add(new SeasonController { Testing = true, testSeason = Season.autumn });
            });
            Assert.Equal((crown, Color.Orange), Look(tree));
            // The bush does not use colouring, so its AutumnColor is ignored, and the gray it
            // began with turns white to show the autumn sprite untinted.
            Assert.Equal((bare, Color.White), Look(bush));
            // Two controllers were added above, and only one may remain.
            Assert.Single(World.Scenes.FindAll<SeasonController>());
        }
        finally
        {
            Calendar.TravelTo(null);
        }

        static (Sprite?, Color) Look(SeasonSprite plant) => (plant.Need<SpriteRenderer>().Sprite, plant.Need<SpriteRenderer>().Color);
    }
}
