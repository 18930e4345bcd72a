namespace Pao.Goos;

public static class SteamStreamBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A kettle whose steam blows light things along, until somebody lies on its button.</summary>
        /// <param name="mark">A line from its spout as far as the steam reaches.</param>
        public ConveyorScript SteamStream(string mark, string button)
        {
            Vector2[] line = level.Plan.Line(mark);
            float length = level.Plan.Length(mark);
            GameObject stream = level.Thing("kettle", mark), end = level.Scene.Add("spout", stream);
            stream.Children[0].LocalScale = LevelPlan.Scale;
            end.LocalPosition = new Vector3(0.8f, 0, 0);
            ParticleSystem steam = level.Crumbs(end, "smoke");
            steam.Rate = 22;
            steam.Direction = (-9, 9);
            steam.Drag = 0;
            steam.Speed = (length, length * 1.3f);
            (steam.Lifetime, steam.Size, steam.PlaysByItself) = ((0.8f, 1.1f), (1, 1.8f), true);
            BoxCollider2D area = level.Bar(stream, 2.6f);
            (area.IsTrigger, stream.Layer) = (true, GooLayers.Touchable);
            var script = stream.Add(new ConveyorScript
            {
                isGravitywellish = true,
                normalizedForce = false,
                moveForce = 7,
                maxVelocity = 9,
                dir = Vector2.Normalize(line[^1] - line[0]),
                length = length,
                belt = area,
                steam = steam,
                turnSound = level.Sound("steam-on"),
                haltSound = level.Sound("steam-off"),
            });
            level.PlainButton(button, stream);
            return script;
        }
    }
}
