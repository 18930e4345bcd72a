namespace Pao.Goos;

public static class PinballBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line with corners: from the cushion over all bumpers to where he lands.</param>
        /// <param name="into">The mark on which he lands, if there is something.</param>
        /// <param name="door">One that closes his way at one of the bumpers.</param>
        /// <param name="pastDoor">His way from the cushion while it is open.</param>
        public void Pinball(string mark, string? into = null, GameObject? door = null, string? pastDoor = null)
        {
            Vector2[] way = level.Plan.Line(mark);
            string cushion = level.Plan.AddSpot(mark + " cushion", way[0]), landing = into ?? level.Landing(way, mark);
            string past = pastDoor is null ? landing : level.Landing(level.Plan.Line(pastDoor), pastDoor);
            level.Riddle.When(cushion, GooKind.Bouncy, (now, goo) =>
                now.Move(goo, door is not null && now.IsOpen(door.Name) ? past : landing));

            GameObject spring = level.Scene.Add(cushion, level.Things);
            spring.Position = new Vector3(way[0], 0);
            GameObject look = level.Look("cushion", spring);
            level.Area(spring);
            var script = spring.Add(new PinballCushion
            {
                way = way[1..],
                look = look,
                bumpers = [.. way[1..^1].Select(Bumper)],
                door = door?.Get<BoxCollider2D>(),
                wayPastDoor = pastDoor is null ? [] : level.Plan.Line(pastDoor)[1..],
                boing = spring.Add(new AudioSource { Clip = level.Sound("spring") }),
            });
            look.OnTap(script, j => j.Wobble());

            GameObject Bumper(Vector2 place, int i)
            {
                GameObject bumper = level.Scene.Add($"{mark} bumper {i + 1}", level.Things);
                bumper.Position = new Vector3(place, 0);
                // A door is a bumper, too.
                if (door is null || Vector2.Distance(place, level.Plan.Spot(door.Name)) > 1) level.Look("bumper", bumper);
                return bumper;
            }
        }

        string Landing(Vector2[] way, string mark)
        {
            string landing = level.Plan.AddSpot(mark + " landing", way[^1]);
            level.Riddle.AddSpot(landing);
            return landing;
        }
    }
}
