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
            wagon.Add<KinematicToggleScript>(k => (k.target, k.toggleOnActivation) = (wagon.Need<Rigidbody2D>(), true));
            level.PlainButton("pedal", level.Lever("brake", wagon).GameObject);
            return lamp;
        }

        /// <summary>Wherever the lamp goes, it is on the other side.</summary>
        void Shadow(GameObject lamp)
        {
            GameObject shadow = level.Thing("shadow", "shadow");
            shadow.Layer = GooLayers.Boulder;
            shadow.Add<Rigidbody2D>(b => (b.Drag, b.Freeze, b.IsSmooth) = (3, Freeze2D.Rotation, true));
            shadow.Add<CircleCollider2D>(c => (c.Radius, c.Material) = (0.9f, new PhysicsMaterial2D(0)));
            shadow.Add<ShadowScript>(s => (s.Sun, s.moveSpeed) = (lamp, 30));
        }

        /// <summary>Whoever bumps into the box finds it shut. Only both strings together open it.</summary>
        void Surprise()
        {
            GameObject box = level.Thing("surprise", "surprise"), body = level.Scene.Add("body", box);
            level.Area(box);
            body.Layer = GooLayers.Wall;
            body.Add<CircleCollider2D>(c => c.Radius = 1.5f);
            var player = box.Children[0].Add<AnimationPlayer>(p => p.PlaysByItself = false).Add(pop);
            box.Add<PlayAnimationOnEnter>(p =>
            {
                (p.animated, p.animationName, p.sound) = (player, pop.Name, level.Sound("boing"));
                (p.useCollidersInChildren, p.requiredNumberOfActivations) = (true, 2);
            });
            foreach (string mark in new[] { "string-1", "string-2" }) level.PlainButton(mark, box);
        }
    }
}
