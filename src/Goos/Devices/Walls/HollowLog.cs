namespace Pao.Goos;

public static class HollowLogBuilding
{
    /// <summary>From its middle to the middle of its bark, and how thick that is.</summary>
    const float Half = 1.5f, Bark = 0.5f;

    extension(LevelBuilder level)
    {
        /// <summary>It lies over the goos, and has holes to look in.</summary>
        /// <param name="mark">A line along its middle, with the gooey goo on it.</param>
        public void HollowLog(string mark)
        {
            Vector2[] line = level.Plan.Line(mark);
            float length = level.Plan.Length(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]), across = Half * new Vector2(-way.Y, way.X);
            string broken = mark + " broken";
            Vector2[] corners = [line[0] + across, line[^1] + across, line[^1] - across, line[0] - across];
            // One gate all around it.
            level.Plan.AddOutline(mark + " bark", [.. corners, corners[0]]);
            level.Riddle.Open(mark + " bark", now => now.IsDone(broken));
            foreach (int side in (int[])[1, -1])
            {
                string spot = level.Plan.AddSpot($"{mark} side {side}", level.Plan.Spot(mark) + across * side * 2);
                level.Riddle.When(spot, GooKind.Sturdy, (now, _) => now.Do(broken));
            }

            GameObject log = level.Thing("log", mark), shell = level.Scene.Add("shell", log), feeler = level.Scene.Add("feeler", log);
            shell.Layer = GooLayers.Wall;
            foreach (float y in (float[])[Half, -Half]) AddBark(shell, new Vector2(length, Bark), new Vector2(length / 2, y));
            shell.Add(new ParticleEmissionScript
            {
                pSys = level.Crumbs(log, "crumb"),
                audClips = [level.Sound("log-giggle")],
                emissionCount = 3,
                standardInterval = 4,
                maxDeviation = 3,
            });
            feeler.Layer = GooLayers.Touchable;
            var solid = feeler.Add(new BoxCollider2D
            {
                Size = new Vector2(length + 1.2f, 2 * Half + 1.2f),
                Offset = new Vector2(length / 2, 0),
                IsTrigger = true,
            });
            level.WhenGoosAreThere(goos =>
            {
                GameObject crumbs = log.FindAnywhere("log-crumbs")!;
                crumbs.SetParent(level.Things); // what is left lies on the floor, under them
                log.SetParent(level.Scene.Add("over the goos"));
                foreach (float x in (float[])[0, length]) AddEnd(x, goos[GooKind.IndexOf(GooKind.Gooey)]);
                var script = feeler.Add(new BreakableLogScript
                {
                    shell = shell,
                    gooey = goos[GooKind.IndexOf(GooKind.Gooey)],
                    solid = solid,
                    crumbs = level.Crumbs(log, "crumb"),
                    stage1_Object = log.FindAnywhere("log-whole")!,
                    stage2_Object = log.FindAnywhere("log-cracked")!,
                    stage3_Object = crumbs,
                    crackingSound = level.Sound("crack"),
                    breakingSound = level.Sound("break"),
                });
                level.Riddle.Sign(broken, () => script.IsBroken);
            });

            static void AddBark(GameObject on, Vector2 size, Vector2 middle) =>
                on.Add(new BoxCollider2D { Size = size, Offset = middle });

            void AddEnd(float x, GameObject gooey)
            {
                GameObject end = level.Scene.Add("End", feeler);
                end.Layer = GooLayers.Wall;
                AddBark(end, new Vector2(Bark, 2 * Half), new Vector2(x, 0));
                end.Add(new CastlePipeEndScript { gooey = gooey, look = shell, psys = level.Crumbs(end, "crumb") });
            }
        }
    }
}
