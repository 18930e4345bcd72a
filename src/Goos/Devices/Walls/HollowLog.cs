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
            shell.Add<ParticleEmissionScript>(p =>
            {
                (p.pSys, p.audClips) = (level.Crumbs(log, "crumb"), [level.Sound("log-giggle")]);
                (p.emissionCount, p.standardInterval, p.maxDeviation) = (3, 4, 3);
            });
            feeler.Layer = GooLayers.Touchable;
            var solid = feeler.Add<BoxCollider2D>(c =>
                (c.Size, c.Offset, c.IsTrigger) = (new Vector2(length + 1.2f, 2 * Half + 1.2f), new Vector2(length / 2, 0), true));
            level.WhenGoosAreThere(goos =>
            {
                log.SetParent(level.Scene.Add("over the goos"));
                foreach (float x in (float[])[0, length]) AddEnd(x, goos[GooKind.IndexOf(GooKind.Gooey)]);
                var script = feeler.Add<BreakableLogScript>(l =>
                {
                    l.shell = shell;
                    l.gooey = goos[GooKind.IndexOf(GooKind.Gooey)];
                    l.solid = solid;
                    l.crumbs = level.Crumbs(log, "crumb");
                    (l.stage1_Object, l.stage2_Object) = (log.FindAnywhere("log-whole")!, log.FindAnywhere("log-cracked")!);
                    l.stage3_Object = log.FindAnywhere("log-crumbs")!;
                    (l.crackingSound, l.breakingSound) = (level.Sound("crack"), level.Sound("break"));
                });
                level.Riddle.Sign(broken, () => script.IsBroken);
            });

            static void AddBark(GameObject on, Vector2 size, Vector2 middle) =>
                on.Add<BoxCollider2D>(c => (c.Size, c.Offset) = (size, middle));

            void AddEnd(float x, GameObject gooey)
            {
                GameObject end = level.Scene.Add("End", feeler);
                end.Layer = GooLayers.Wall;
                AddBark(end, new Vector2(Bark, 2 * Half), new Vector2(x, 0));
                end.Add<CastlePipeEndScript>(p => (p.gooey, p.look, p.psys) = (gooey, shell, level.Crumbs(end, "crumb")));
            }
        }
    }
}
