namespace Pao.Goos;

public static class SpringyDoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A door that throws him along a jump track while it is shut.</summary>
        public GameObject SpringyDoor(string mark, string jump, bool staysOpen = false)
        {
            GameObject door = level.Door(mark, staysOpen);
            GameObject feeler = level.Feeler(door, 1.5f);
            feeler.Add(new SpringStuff
            {
                door = door.Need<BoxCollider2D>(),
                look = door.Children[0],
                sound = level.Sound("spring"),
                track = level.Things.Find(JumptrackBuilding.Start(jump))!.Need<JumptrackEnd>().track,
            });

            Vector2 start = level.Plan.Line(jump)[0];
            string side = level.Plan.AddSides(mark).MinBy(s => Vector2.Distance(level.Plan.Spot(s), start))!;
            level.Riddle.When(side, GooKind.Bouncy, (now, goo) => now.IsOpen(mark) ? now : now.Move(goo, JumptrackBuilding.FarEnd(jump)));
            level.Riddle.Stroke(side, level.Plan.Spot(mark), isBrisk: true);
            return door;
        }
    }
}
