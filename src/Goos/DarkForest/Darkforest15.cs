/*
 * Each of four lamps waits for its own cover to vanish; once all four shine, the bats are sent
 * home and the night rolls up. Build makes the bats and the teapot first, because the last lamp
 * takes the teapot's jet for its cover. The local Lamp function then builds each lamp and signs
 * its deed to the riddle. The riddle's rules only say who can do which deed, while a trigger on
 * the sleeping looks starts the Dawn in the running level.
 */
namespace Pao.Goos.DarkForest;

/// <summary>Brushwood, ivy, roots and steam smother four great lamps. Free them all, and the night rolls up like a blind.</summary>
sealed class Darkforest15 : Level
{
    /// <summary>
    /// The order counts: the steam lamp has to stay last, since SkipLast and lamps[3] set it apart
    /// from the three that a candle frees.
    /// </summary>
    static readonly string[] lamps = ["lamp-brushwood", "lamp-ivy", "lamp-roots", "lamp-steam"];

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1; // below, everybody has just woken up
        level.Campfire("fire", candleTime: 30);
        GameObject bats = level.Door("bats", staysOpen: true), pot = level.SteamMachine("teapot", barsTheWay: false);
        level.PlainButton("plate", pot);

        GameObject silke = level.Look("moth", level.Things);
        silke.Position = new Vector3(level.Plan.Spot("silke"), 0);
        silke.Add<SqueezeEffect>();
        GreatLamp[] all =
        [
            Lamp(lamps[0], at => level.Brushwood(at)), Lamp(lamps[1], at => level.IvyOver(at)),
            Lamp(lamps[2], at => level.Roots(at, 1.6f).look), Lamp(lamps[3], _ => pot.FindAnywhere("jet")!),
        ];
        // The last place is worked out from the count at this moment, so this belongs after the
        // lamps are built.
        pot.SiblingIndex = level.Things.Children.Count - 1; // its steam covers the lamp
        foreach (string lamp in lamps.SkipLast(1))
            level.Riddle.When(lamp, GooKind.Sticky, (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(Shines(lamp)) : now);
        // No candle is needed here: the plate works the teapot, whose jet is this lamp's cover.
        level.Riddle.When("plate", null, (now, _) => now.Do(Shines(lamps[3])));
        level.Riddle.Open("bats", now => lamps.All(lamp => now.IsDone(Shines(lamp))));

        var dawn = level.Scene.Add("dawn").Add(new Dawn
        {
            night = level.Night!,
            rod = level.Stage.Piece("rod"),
            floor = level.Stage.Piece("floor"),
            bats = bats,
            song = level.Sound("morning"),
        });
        // Lighting a lamp switches its sleeping look off, so the fourth one starts the dawn, in
        // whatever order they were freed.
        var last = level.Scene.Add<TriggerOnAllDisabled>(t => t.triggerObjects.AddRange(all.Select(lamp => lamp.asleep)));
        last.OnEvent.Add(dawn, d => d.Begin());

        GreatLamp Lamp(string mark, Func<GameObject, GameObject> smother)
        {
            GameObject lamp = level.Thing("lamp", mark);
            GameObject awake = lamp.FindAnywhere("lamp-on")!;
            GameObject lantern = level.Stage.Piece(mark + "-lantern");
            level.Light(awake, 15);
            level.Light(lantern, 5);
            level.Light(lamp, 4);
            var script = lamp.Add(new GreatLamp
            {
                awake = awake,
                asleep = lamp.FindAnywhere("lamp-off")!,
                silke = silke,
                lantern = lantern,
                chime = level.Sound("fits"),
            });
            script.smother = smother(lamp);
            level.Riddle.Sign(Shines(mark), () => script.IsLit);
            return script;
        }
    }

    /// <summary>
    /// Signing, doing and asking must use the same words: "lamp-ivy" becomes "lamp-ivy shines".
    /// </summary>
    static string Shines(string lamp) => lamp + " shines";
}
