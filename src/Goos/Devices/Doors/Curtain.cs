namespace Pao.Goos;

public static class CurtainBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A curtain that whoever touches it, goo or finger, draws aside for good.</summary>
        /// <param name="hidesWay">Else there is a wall behind it, or nothing that the riddle needs to know.</param>
        public DoorScript Curtain(string mark, bool hidesWay)
        {
            GameObject curtain = level.Thing("curtain", mark);
            // The look is scaled to the line's length, so the folds hang on an object of their own.
            GameObject folds = level.Scene.Add("folds", curtain);
            curtain.Children[0].SetParent(folds);
            Collider2D solid = level.Bar(curtain);
            var door = curtain.Add(new DoorScript { solid = solid, look = folds, sound = level.Sound("curtain") });

            GameObject feeler = level.Scene.Add("feeler", curtain);
            feeler.Layer = GooLayers.Touchable;
            feeler.LocalPosition = new Vector3(level.Plan.Length(mark) / 2, 0, 0);
            feeler.Add(new BoxCollider2D { Size = new Vector2(level.Plan.Length(mark) - 1, 3.6f), IsTrigger = true });
            feeler.Add(new MessageScript { message = Messages.Activate, targetObject = curtain, requiredTagOnTriggerEnter = "Goo" });
            curtain.OnTap(door, d => d.Activate());

            if (!hidesWay) return door;
            string drawn = mark + " drawn";
            level.Riddle.OpenFromSides(mark, drawn, by: null);
            level.Riddle.Sign(drawn, () => door.IsOpen);
            return door;
        }
    }
}
