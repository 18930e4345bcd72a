namespace Pao.Goos;

public static class SwingBridgeBuilding
{
    /// <summary>Half of the way on the bridge.</summary>
    const float Half = 78 / LevelPlan.Unit;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// A bridge across a round pool: a piece of the level's drawing, upright at first. One button turns it, and only the other
        /// one turns it back.
        /// </summary>
        /// <param name="mark">A circle as large as the pool.</param>
        public RevolverScript SwingBridge(string mark, string forth, string back)
        {
            GameObject bridge = level.Thing("bridge", mark);
            bridge.Layer = GooLayers.Wall;
            bridge.FindAnywhere("bridge-face")?.Add<UprightScript>();
            bridge.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
            float radius = level.Plan.Reach(mark), edge = MathHelper.ToDegrees(MathF.Acos(Half / radius));
            // The water turns with it, so that nobody walks there.
            foreach (float side in new[] { 0f, 180 })
                bridge.Add(new PolygonCollider2D { Points = RevolverBuilding.Arc(radius, side - edge, side + edge) });
            var revolver = bridge.Add(new RevolverScript { isPendulum = true, turnSound = level.Sound("turn") });

            string isTurned = mark + " is turned";
            Vector2 middle = level.Plan.Spot(mark);
            for (int towards = 0; towards < 360; towards += 90)
            {
                string side = $"{mark} {towards}";
                bool whenTurned = towards % 180 == 0;
                Vector2[] water = [.. RevolverBuilding.Arc(radius, towards - edge, towards + edge).Select(p => p + middle)];
                level.Plan.AddOutline(side, [.. water, water[0]]);
                level.Riddle.Open(side, now => now.IsDone(isTurned) == whenTurned);
                if (towards >= 180) level.Riddle.Extras.Add(side); // goes with the one opposite
            }
            Wire(forth, nameof(RevolverScript.TurnCW));
            Wire(back, nameof(RevolverScript.TurnCCW));
            level.Riddle.When(forth, null, (now, _) => now.Do(isTurned));
            level.Riddle.When(back, null, (now, _) => now.Undo(isTurned));
            level.Riddle.Sign(isTurned, () => revolver.targetAngle != 0);
            return revolver;

            void Wire(string button, string turn)
            {
                GameObject wire = level.Scene.Add(button + " wire");
                wire.Position = bridge.Position; // the button's sparks fly there
                wire.Add(new ConverterScript { target = bridge, activationTo = turn, deactivationTo = Messages.Deactivate });
                level.PlainButton(button, wire);
            }
        }
    }
}
