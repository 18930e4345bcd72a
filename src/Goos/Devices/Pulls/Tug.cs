/*
 * Builds the tug of war: two greedy mushrooms, an apple between them and a button at each end. The
 * local Mushroom function writes one end into the plan and the riddle, then builds its thing and
 * its arm. In play, TugOfWar reads isConnected from both and moves the apple to the end that still
 * holds. GreedyMushroom makes a mushroom without an arm, so it also serves where there is no
 * fruit.
 */
namespace Pao.Goos;

public static class TugBuilding
{
    const float Body = 1.15f, Feeler = 2.2f, Mouth = 1.1f, Beside = 2.6f;

    extension(LevelBuilder level)
    {
        /// <summary>
        /// Two mushrooms tug at an apple between two hedges. Loosen one, and the other gets the apple, with a button under it.
        /// </summary>
        /// <param name="mark">A line from mushroom to mushroom.</param>
        /// <param name="first">A circle near the line's start.</param>
        public void Tug(string mark, (string Button, GameObject Opens) first, (string Button, GameObject Opens) second)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]);
            level.PlainButton(first.Button, first.Opens);
            level.PlainButton(second.Button, second.Opens);

            GameObject apple = level.Scene.Add(mark + " apple", level.Things);
            (apple.Tag, apple.Layer, apple.Position) = ("Boulder", GooLayers.Boulder, new Vector3(level.Plan.Spot(mark), 0));
            // TugOfWar sets the position itself, so physics must not move the apple as well.
            apple.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
            apple.Add(new CircleCollider2D { Radius = 0.95f });
            level.Look("apple", apple);
            apple.Add(new TugOfWar
            {
                first = Mushroom(0, -way, second.Opens),
                second = Mushroom(1, way, first.Opens),
                middle = level.Plan.Spot(mark),
                atFirst = level.Plan.Spot(first.Button),
                atSecond = level.Plan.Spot(second.Button),
            });

            // Without this one, the apple goes to the other end and opens what is there.
            Mushroom2 Mushroom(int end, Vector2 outwards, GameObject opens)
            {
                // With way (1, 0) and the first mushroom at (0, 0), outwards is (-1, 0). Her spot
                // is then (-2.6, 0), her stroke ends at (-4.6, 0), and the mouth runs from (1.1,
                // -1.1) to (1.1, 1.1), on the apple's side.
                Vector2 place = line[end == 0 ? 0 : ^1], across = Mouth * new Vector2(-way.Y, way.X);
                string name = $"{mark} {end + 1}", loosened = name + " loosened";
                string side = level.Plan.AddSpot(name + " side", place + outwards * Beside);
                level.Plan.AddLine(name + " mouth", place - outwards * Mouth - across, place - outwards * Mouth + across);
                level.Riddle.AddGate(name + " mouth");
                level.Riddle.Extras.Add(name + " mouth");
                level.Riddle.When(side, GooKind.Sticky, (now, _) => now.Do(loosened));
                level.Riddle.Stroke(side, place + outwards * (Beside + 2));
                // Ties the riddle to the same crossing: what opens is named by the far button's
                // target, but hangs on this mushroom being loosened.
                level.Riddle.Open(opens.Name, now => now.IsDone(loosened));

                Mushroom2 script = level.GreedyMushroom(name, place);
                GameObject arm = level.Scene.Add("arm", level.Things);
                arm.SiblingIndex = 0;
                arm.Add(new LineRenderer
                {
                    Width = 0.4f,
                    Color = new Color(238, 157, 152),
                    HasRoundEnds = true,
                    UsesWorldSpace = true,
                });
                // Mushroom and arm need each other, so the mushroom comes first and gets its arm
                // afterwards. The shoulder is the look, not the mushroom, so the arm follows when
                // she drags the look aside.
                script.arm = arm.Add(new Arm { mushroom = script, apple = apple, shoulder = script.look });
                return script;
            }
        }

        /// <summary>It clings to sticky as long as she is near.</summary>
        internal Mushroom2 GreedyMushroom(string name, Vector2 place)
        {
            GameObject mushroom = level.Scene.Add(name, level.Things), feeler = level.Scene.Add("feeler", mushroom);
            (mushroom.Layer, mushroom.Position) = (GooLayers.Wall, new Vector3(place, 0));
            mushroom.Add(new CircleCollider2D { Radius = Body });
            GameObject look = level.Look("mushroom", mushroom);
            feeler.Layer = GooLayers.Touchable;
            feeler.Add(new CircleCollider2D { Radius = Feeler, IsTrigger = true });
            // Belongs on the feeler, not on the mushroom: KillMe switches off the parent, which
            // has to be the whole mushroom.
            var script = feeler.Add(new Mushroom2
            {
                look = look,
                poofEffect = level.Crumbs(mushroom, "spore"),
                grabSound = level.Sound("giggle"),
                stickSound = level.Sound("stick"),
                detachSound = level.Sound("unstick"),
            });
            look.OnTap(script, m => m.Giggle());
            return script;
        }
    }
}
