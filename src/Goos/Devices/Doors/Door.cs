namespace Pao.Goos;

public static class DoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from its hinge to its other end.</param>
        /// <param name="staysOpen">The kind one: opened once, open for ever.</param>
        /// <param name="leadsToBath">Otherwise the riddle needn't know it.</param>
        public GameObject Door(string mark, bool staysOpen = false, int limit = 1, bool leadsToBath = true)
        {
            if (leadsToBath) level.Riddle.AddGate(mark, staysOpen);
            GameObject door = level.DoorThing(mark);
            Collider2D solid = level.Bar(door);
            // The level's own piece stands upright, and yet it folds up along the doorway.
            if (level.Stage.Has(mark)) door.Children[0].SetParent(level.Scene.Add("folds", door));
            if (staysOpen) level.Riddle.Sign(Riddle.OpenedFor(mark), () => solid.IsTrigger);
            var player = door.Children[0].Add<AnimationPlayer>(DoorScript2.Animate);
            GameObject middle = level.Scene.Add("middle", door);
            middle.LocalPosition = new Vector3(level.Plan.Length(mark) / 2, 0, 0);
            level.Light(middle, 5);
            door.Add(new DoorScript2
            {
                isOneUseOnly = staysOpen,
                triggerLimit = limit,
                solid = solid,
                doorObject = player,
                openSound = level.Sound("door-open"),
                closeSound = level.Sound("door-close"),
                indicators = limit > 1 ? level.Lamps(door, limit) : [],
            });
            return door;
        }

        /// <summary>Whoever was shut in around that spot lets himself out.</summary>
        public TriggerScript2 OpenFromInside(GameObject door, string spot, Vector2 size)
        {
            GameObject nook = level.Scene.Add("nook", level.Things);
            (nook.Layer, nook.Position) = (GooLayers.Touchable, new Vector3(level.Plan.Spot(spot), 0));
            nook.Add(new BoxCollider2D { Size = size, IsTrigger = true });
            return nook.Add(new TriggerScript2 { targets = [level.Late(door)] });
        }

        /// <summary>In the wall behind its hinge.</summary>
        List<SpriteRenderer> Lamps(GameObject door, int count) => [.. Enumerable.Range(0, count).Select(i =>
        {
            GameObject lamp = level.Scene.Add($"lamp {i + 1}", door);
            (lamp.LocalPosition, lamp.LocalScale) = (new Vector3(-0.8f - 0.75f * i, 0, 0), LevelPlan.Scale);
            int order = level.Night is null ? 0 : Darkness.PaintOrder + 1;
            return lamp.Add(new SpriteRenderer { Sprite = level.Scene.Sprite(GooSoul.Effects, "lamp"), SortingOrder = order });
        })];
    }
}
