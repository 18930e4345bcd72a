namespace Pao.Goos.Meadow;

/// <summary>What stands above the tool shed.</summary>
static class Loft
{
    static readonly Animation pop = new Animation("pop").Show("jack", (0, true))
        .Scale("jack", Axis.Y, (0, 0.1f), (0.25f, 1.3f, Ease.OutCubic), (0.45f, 0.85f), (0.7f, 1))
        .Rotate("jack", (0.7f, 0), (1, 14, Ease.InOutSine), (1.5f, -14, Ease.InOutSine), (2, 0, Ease.InOutSine));

    extension(LevelBuilder level)
    {
        /// <summary>Two have to stand on the mat before the shed; then all climb up.</summary>
        public void Upstairs()
        {
            level.Transition(2, limit: 2);
            level.Shadow(level.LampWagon());
            level.Surprise();
        }

        /// <summary>Its brakes hold unless the lever lies over, or somebody stands on the pedal that works the lever from afar.</summary>
        GameObject LampWagon()
        {
            level.Thing("groove", "rails").SiblingIndex = 0;
            GameObject wagon = level.Slider("rails", "wagon", drag: 3, radius: 0.95f);
            level.Look("wagon", wagon);
            GameObject lamp = level.Stage.Piece("lamp");
            lamp.SetParent(wagon);
            lamp.SiblingIndex = 0; // it shines around the wagon
            wagon.Add(new KinematicToggleScript { target = wagon.Need<Rigidbody2D>(), toggleOnActivation = true });
            level.PlainButton("pedal", level.Lever("brake", wagon).GameObject);
            return lamp;
        }

        /// <summary>Wherever the lamp goes, it is on the other side.</summary>
        void Shadow(GameObject lamp)
        {
            GameObject shadow = level.Thing("shadow", "shadow");
            shadow.Layer = GooLayers.Boulder;
            shadow.Add(new Rigidbody2D { Drag = 3, Freeze = Freeze2D.Rotation, IsSmooth = true });
            shadow.Add(new CircleCollider2D { Radius = 0.9f, Material = new PhysicsMaterial2D(0) });
            shadow.Add(new ShadowScript { Sun = lamp, moveSpeed = 30 });
        }

        /// <summary>Whoever bumps into the box finds it shut. Only both strings together open it.</summary>
        void Surprise()
        {
            GameObject box = level.Thing("surprise", "surprise"), body = level.Scene.Add("body", box);
            level.Area(box);
            body.Layer = GooLayers.Wall;
            body.Add(new CircleCollider2D { Radius = 1.5f });
            var player = box.Children[0].Add(new AnimationPlayer { PlaysByItself = false }).Add(pop);
            box.Add(new PlayAnimationOnEnter
            {
                animated = player,
                animationName = pop.Name,
                sound = level.Sound("boing"),
                useCollidersInChildren = true,
                requiredNumberOfActivations = 2,
            });
            foreach (string mark in new[] { "string-1", "string-2" }) level.PlainButton(mark, box);
        }
    }
}
