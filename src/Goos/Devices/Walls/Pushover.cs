namespace Pao.Goos;

public static class PushoverBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A wall that anybody can run down: the first bump dents it, the next one makes it fall.</summary>
        /// <param name="mark">A line that it bars.</param>
        /// <param name="kind">Looks like this thing of the world; it has the parts "-whole", "-dented" and "-rubble".</param>
        /// <param name="surprise">Who has lived in it: a piece of the world's things.</param>
        public WallBreakerScript2 Pushover(string mark, string kind, string surprise)
        {
            string fallen = mark + " has fallen";
            WallBreakerScript2 wall = level.WeakWall(mark, kind);
            GameObject feeler = wall.GameObject, guest = level.Scene.Add(surprise, level.Things);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new BoxCollider2D { Size = new Vector2(level.Plan.Length(mark), 2), IsTrigger = true });
            (guest.Position, guest.IsActive) = (feeler.Position, false);
            GameObject look = level.Look(surprise, guest);
            look.IsActive = true;
            look.Add<SqueezeEffect>();
            guest.OnTap(guest.Add(new PokedScript { look = guest, sound = level.Sound("poke") }), p => p.Poke());
            wall.useTwoStages = true;
            wall.usePushback = true;
            wall.velocityThreshold = 1.5f;
            wall.explosionEffect = guest;
            wall.bouncyCanBreak = wall.gooeyCanBreak = wall.sturdyCanBreak = wall.stickyCanBreak = wall.grumloCanBreak = true;
            (wall.breakableWallStage2, wall.firstHitSound) = (feeler.Parent!.FindAnywhere(kind + "-dented"), level.Sound("crumble"));

            level.Riddle.OpenFromSides(mark, fallen, by: null);
            level.Riddle.Sign(fallen, () => wall.IsBroken);
            return wall;
        }
    }
}
