namespace Pao.Goos;

public static class GreatFireBuilding
{
    internal const string Name = "ForestBonfire";

    extension(LevelBuilder level)
    {
        /// <summary>
        /// It bars a doorway, and only steam puts it out: that of a teapot that boils over a cold hearth, and whistles when enough goos
        /// lie on its bellows. Sticky takes a light from it and wakes the hearth, which then burns on.
        /// </summary>
        /// <param name="mark">A line across the doorway. The level's piece of this name has the parts "-lit" and "-out".</param>
        /// <param name="teapot">A line from its spout to the fire.</param>
        public void GreatFire(string mark, string teapot, string hearth, string bellows, int limit)
        {
            string isOut = mark + " is out";
            level.Riddle.Open(mark, now => now.IsDone(isOut));
            foreach (string side in level.Plan.AddSides(mark))
                level.Riddle.When(side, GooKind.Sticky, (now, _) => now.IsDone(isOut) ? now : now.Do(CampfireBuilding.Candle));
            level.GiveStickyACandle();
            level.ColdFire(hearth);
            level.Riddle.When(hearth, GooKind.Sticky, (now, _) => Boil(now));
            level.Riddle.When(bellows, null, (now, _) => Boil(now));

            Vector2[] doorway = level.Plan.Line(mark);
            Vector2 along = doorway[^1] - doorway[0];
            GameObject fire = level.Scene.Add(mark, level.Things), feeler = level.Scene.Add(Name, fire);
            (fire.Position, fire.LocalAngle) = (new Vector3(doorway[0], 0), MathHelper.ToDegrees(MathF.Atan2(along.Y, along.X)));
            level.Stage.Piece(mark).SetParent(fire);
            BoxCollider2D solid = level.Bar(fire, 1.6f);
            float length = level.Plan.Length(mark);
            (feeler.Layer, feeler.LocalPosition) = (GooLayers.Touchable, new Vector3(length / 2, 0, 0));
            feeler.Add(new BoxCollider2D { Size = new Vector2(length, 2.8f), IsTrigger = true });
            var flame = new FlameBonfireScript
            {
                impediment = solid,
                smoulderObject = fire.FindAnywhere(mark + "-out"),
                canBeExtinguished = false,
            };
            level.AddLonelyFlame(feeler, fire.FindAnywhere(mark + "-lit")!, flame, light: 16);
            level.Riddle.Sign(isOut, () => !flame.isLit);

            GameObject pot = level.SteamMachine(teapot, isCalm: true, barsTheWay: false);
            GameObject puff = level.Scene.Add("puff", pot);
            (puff.Layer, puff.IsActive) = (GooLayers.Touchable, false);
            float reach = level.Plan.Length(teapot);
            puff.Add(new BoxCollider2D { Size = new Vector2(reach, 1), Offset = new Vector2(reach / 2, 0), IsTrigger = true });
            GameObject kettle = level.Scene.Add("kettle");
            var steam = puff.Add(new BonfireSteamCollision { turnOffFire = kettle.Add<TurnOffFire>() });
            kettle.Add(new BoilingScript
            {
                hearth = level.Things.Find(hearth)!.Need<FlameScript3>(),
                machine = pot.Need<SteamMachineScript>(),
                puff = steam,
            });
            level.PlainButton(bellows, kettle, limit);

            Situation Boil(Situation now) =>
                now.IsPressed(bellows, limit) && now.IsDone(ColdFireBuilding.Burns(hearth)) ? now.Do(isOut) : now;
        }
    }
}
