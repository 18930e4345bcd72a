namespace Pao.Goos;

public static class GrabberArmBuilding
{
    static readonly Color fur = new(117, 96, 154);

    extension(LevelBuilder level)
    {
        /// <summary>Somebody in a hole who holds on to an apple. Sticky can pull at it, and at a tap on the paw it falls.</summary>
        /// <param name="mark">A line from the hole as far as the shoulder comes out.</param>
        public ForestSliderDoorScript GrabberArm(string mark)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]);
            GameObject hole = level.Thing("burrow", mark), tail = Part("tail", 1), head = Part("head", 2.5f), fruit = Part("apple", 3.3f);
            hole.Children[0].LocalScale = LevelPlan.Scale;

            tail.Add<SliderJoint2D>(s =>
            {
                (s.Angle, s.Limits) = (MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)), (-level.Plan.Length(mark), 0));
                s.Motor = new JointMotor2D(6, 60);
            });
            var elbow = head.Add<SpringJoint2D>(s =>
            {
                (s.ConnectedBody, s.ConnectedAnchor) = (tail.Need<Rigidbody2D>(), way * 1.5f);
                (s.Distance, s.Frequency, s.Damping) = (0.1f, 2, 0.7f);
            });
            head.Add<HingeJoint2D>();
            head.Add<SimpleMoveToScript>(m => (m.forceMultiplier, m.Enabled) = (16, false));

            (fruit.Tag, fruit.Layer) = ("Boulder", GooLayers.Boulder);
            fruit.Add<CircleCollider2D>(c => c.Radius = 0.9f);
            level.Look("apple", fruit);
            level.Tethered(fruit, hole);

            GameObject arm = level.Scene.Add("arm", level.Things), paw = level.Look("paw", head), curled = level.Look("paw-curled", hole);
            arm.Add<LineRenderer>(l => (l.Width, l.Color, l.HasRoundEnds) = (0.5f, fur, true));
            arm.Add<LineRendererScript>(l => l.points = [hole, tail, head]);
            foreach (GameObject part in new[] { arm, fruit, head }) part.SiblingIndex = level.Things.Children.Count - 1;
            curled.IsActive = false;

            var script = hole.Add<ForestSliderDoorScript>(a =>
            {
                a.grabberHeadpiece = head;
                a.grabberTailpiece = tail;
                a.grabEnd = curled;
                a.fruityEnd = fruit;
                a.elbow = elbow;
                (a.detachEffect, a.grabSound, a.ungrabSound) = (level.Crumbs(head, "breath"), level.Sound("stick"), level.Sound("unstick"));
            });
            paw.OnTap(hole.Add<Forgetful>(f => f.arm = script), f => f.LetGo());
            return script;

            GameObject Part(string name, float along)
            {
                GameObject part = level.Scene.Add($"{mark} {name}", level.Things);
                (part.Position, part.Layer) = (new Vector3(line[0] + way * along, 0), GooLayers.Touchable);
                part.Add<Rigidbody2D>(b =>
                {
                    b.Mass = 0.5f;
                    b.Drag = 4;
                    b.Freeze = Freeze2D.Rotation;
                    b.IsSmooth = true;
                });
                return part;
            }
        }

        void Tethered(GameObject fruit, GameObject owner)
        {
            GameObject feeler = level.Scene.Add("feeler", fruit);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1.9f, true));
            fruit.Add<SpringJoint2D>(s => (s.Frequency, s.Damping) = (4, 0.8f));
            fruit.Add<StickyTetherScript>(t =>
            {
                (t.breakDistance, t.setParentKinematic, t.messageTarget) = (4.5f, false, owner);
                (t.stickSound, t.unstickSound, t.nudgeSound) = (level.Sound("stick"), level.Sound("unstick"), level.Sound("squelch"));
            });
        }
    }
}

/// <summary>Misses its fruit a while after it was made to drop it.</summary>
public sealed class Forgetful : Component
{
    const float Patience = 3;

    public ForestSliderDoorScript arm = null!;

    public void LetGo()
    {
        arm.StopGrab();
        CancelCalls();
        CallLater(nameof(Miss), Patience);
    }

    void Miss()
    {
        if (!arm.isConnected) arm.Unstick();
    }
}
