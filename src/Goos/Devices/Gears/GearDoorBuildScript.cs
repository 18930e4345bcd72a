namespace Pao.Goos;

public static class GearDoorBuildScript
{
    /// <summary>From one tooth to the next as on the gears, and from a rack's end to its first; in units of the drawing.</summary>
    const float Apart = 0.36f, Edge = 0.06f, DrawnLength = 2.5f;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// The world's door on a mark's line. Where it is a rack, a longer one has more teeth, not larger ones, and no long face.
        /// </summary>
        internal GameObject DoorThing(string mark)
        {
            GameObject door = level.Thing("door", mark), look = door.Children[0];
            if (look.Find("door-tooth") is { } tooth) Generate(look, tooth);
            return door;
        }
    }

    static void Generate(GameObject rack, GameObject tooth)
    {
        float stretch = rack.LocalScale.X / rack.LocalScale.Y, room = DrawnLength - 2 * Edge;
        foreach (GameObject piece in rack.Children) piece.LocalScale /= new Vector3(stretch, 1, 1);
        int count = (int)MathF.Round(room * stretch / Apart);
        for (int i = 0; i < count; i++)
        {
            GameObject next = i == 0 ? tooth : tooth.Copy(rack);
            next.LocalPosition = next.LocalPosition with { X = Edge + room * (i + 0.5f) / count };
        }
    }
}
