namespace Pao.Goos;

public static class PipeBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>It lies over the goos, and has windows.</summary>
        /// <param name="mark">A line from one mouth to the other. The level's walls run along both sides of it, 70 apart.</param>
        public void Pipe(string mark)
        {
            GameObject pipe = level.Thing("pipe", mark);
            level.WhenGoosAreThere(goos =>
            {
                pipe.SetParent(level.Scene.Add("over the goos"));
                GameObject gooey = goos[GooKind.IndexOf(GooKind.Gooey)];
                float length = level.Plan.Length(mark);
                level.PipeEnd(pipe, gooey, 0, 1, length / 2);
                level.PipeEnd(pipe, gooey, length, length - 1, length / 2);
            });
        }

        void PipeEnd(GameObject pipe, GameObject gooey, float outer, float inner, float middle)
        {
            GameObject end = level.Scene.Add("end", pipe);
            end.LocalPosition = new Vector3(outer, 0, 0);
            var script = end.Add(new CastlePipeEndScript
            {
                gooey = gooey,
                look = pipe.Children[0],
                psys = level.Crumbs(end, "crumb"),
                entrySound = level.Sound("pipe-in"),
                exitSound = level.Sound("pipe-out"),
            });
            Feel(outer, nameof(CastlePipeEndScript.OuterColliderTripped));
            Feel(inner, nameof(CastlePipeEndScript.InnerColliderTripped));
            Feel(middle, nameof(CastlePipeEndScript.NullifierTripped));

            void Feel(float at, string message)
            {
                GameObject feeler = level.Scene.Add("feeler", pipe);
                (feeler.LocalPosition, feeler.Layer) = (new Vector3(at, 0, 0), GooLayers.Touchable);
                feeler.Add(new BoxCollider2D { Size = new Vector2(0.1f, 1.2f), IsTrigger = true });
                feeler.Add(new MessageScript { message = message, targetObject = end, requiredNameOnTriggerEnter = gooey.Name });
            }
        }
    }
}
