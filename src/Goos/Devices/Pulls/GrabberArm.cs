/*
 * Builds an arm that reaches out of a hole along a marked line and holds an apple. The builder
 * sets up a sliding tail, a head sprung to it and a fruit that the sticky goo can catch, then
 * hands them to one ForestSliderDoorScript on the hole. That script is reached in two ways: the
 * fruit's tether sends its messages to the hole, and a tap on the paw goes through Forgetful,
 * which stops the grab and checks back later.
 */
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

            // The slide runs along the mark, whatever its slant: a way of (0, 1) becomes an angle
            // of 90 degrees.
            tail.Add(new SliderJoint2D
            {
                Angle = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)),
                Limits = (-level.Plan.Length(mark), 0),
                Motor = new JointMotor2D(6, 60),
            });
            // The tail starts 1 along the line and the anchor lies 1.5 further on, which is the
            // 2.5 where the head starts. So nothing jerks when the level begins.
            var elbow = head.Add(new SpringJoint2D
            {
                ConnectedBody = tail.Need<Rigidbody2D>(),
                ConnectedAnchor = way * 1.5f,
                Distance = 0.1f,
                Frequency = 2,
                Damping = 0.7f,
            });
            head.Add<HingeJoint2D>();
            head.Add(new SimpleMoveToScript { forceMultiplier = 16, Enabled = false });

            (fruit.Tag, fruit.Layer) = ("Boulder", GooLayers.Boulder);
            fruit.Add(new CircleCollider2D { Radius = 0.9f });
            level.Look("apple", fruit);
            level.Tethered(fruit, hole);

            GameObject arm = level.Scene.Add("arm", level.Things), paw = level.Look("paw", head), curled = level.Look("paw-curled", hole);
            arm.Add(new LineRenderer { Width = 0.5f, Color = fur, HasRoundEnds = true });
            arm.Add(new LineRendererScript { points = [hole, tail, head] });
            // Each is moved to the end in turn, so the order here counts: the head comes last, the
            // fruit before it, the arm before both.
            foreach (GameObject part in new[] { arm, fruit, head }) part.SiblingIndex = level.Things.Children.Count - 1;
            curled.IsActive = false;

            var script = hole.Add(new ForestSliderDoorScript
            {
                grabberHeadpiece = head,
                grabberTailpiece = tail,
                grabEnd = curled,
                fruityEnd = fruit,
                elbow = elbow,
                detachEffect = level.Crumbs(head, "breath"),
                grabSound = level.Sound("stick"),
                ungrabSound = level.Sound("unstick"),
            });
            paw.OnTap(hole.Add(new Forgetful { arm = script }), f => f.LetGo());
            return script;

            GameObject Part(string name, float along)
            {
                GameObject part = level.Scene.Add($"{mark} {name}", level.Things);
                (part.Position, part.Layer) = (new Vector3(line[0] + way * along, 0), GooLayers.Touchable);
                part.Add(new Rigidbody2D
                {
                    Mass = 0.5f,
                    Drag = 4,
                    Freeze = Freeze2D.Rotation,
                    IsSmooth = true,
                });
                return part;
            }
        }

        void Tethered(GameObject fruit, GameObject owner)
        {
            // Reaches 1 further than the apple's own collider of 0.9, so she catches it before she
            // bumps into it.
            GameObject feeler = level.Scene.Add("feeler", fruit);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new CircleCollider2D { Radius = 1.9f, IsTrigger = true });
            // Must be there before the tether, which requires a spring and switches it off in
            // Awake.
            fruit.Add(new SpringJoint2D { Frequency = 4, Damping = 0.8f });
            fruit.Add(new StickyTetherScript
            {
                breakDistance = 4.5f,
                setParentKinematic = false,
                messageTarget = owner,
                stickSound = level.Sound("stick"),
                unstickSound = level.Sound("unstick"),
                nudgeSound = level.Sound("squelch"),
            });
        }
    }
}

/// <summary>Misses its fruit a while after it was made to drop it.</summary>
public sealed class Forgetful : Component
{
    const float Patience = 3;

    public required ForestSliderDoorScript arm;

    public void LetGo()
    {
        arm.StopGrab();
        // Another tap starts the wait anew: after taps at 0 and 2 seconds, Miss comes once, at 5.
        CancelCalls();
        CallLater(nameof(Miss), Patience);
    }

    void Miss()
    {
        // Asks only now, so an arm that has got hold again in the meantime is left alone.
        if (!arm.isConnected) arm.Unstick();
    }
}
