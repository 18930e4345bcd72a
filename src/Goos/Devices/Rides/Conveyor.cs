namespace Pao.Goos;

public static class ConveyorBuilding
{
    /// <summary>What a button feels that each press turns round: whoever lies on it, and nobody who brushes past.</summary>
    const float Middle = 0.4f;

    extension(LevelBuilder level)
    {
        /// <param name="mark">A line along its middle. It rolls towards the line's start, until it is switched.</param>
        /// <param name="width">Of the passage that it fills.</param>
        /// <param name="rider">A piece of the level's drawing that has been going round on it for ever.</param>
        /// <param name="isGale">It tears goos out of the hand, so that they only ever get to its other end.</param>
        public GameObject Conveyor(
            string mark, float width, Func<Situation, bool> isTurned, GameObject? rider = null, bool isGale = false)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]), across = new Vector2(-way.Y, way.X) * width / 2;
            level.Plan.AddLine(mark + " stream", level.Plan.Spot(mark) - across, level.Plan.Spot(mark) + across);
            level.Riddle.Open(mark + " stream", now => !isGale && isTurned(now));
            string end = level.Plan.AddSpot(mark + " end", line[0]), start = level.Plan.AddSpot(mark + " start", line[^1]);
            level.Riddle.AddSpot(end);
            level.Riddle.When(start, null, (now, goo) => isTurned(now) ? now : now.Move(goo, end));
            if (isGale) level.Riddle.When(end, null, (now, goo) => isTurned(now) ? now.Move(goo, start) : now);

            BoxCollider2D area = level.BeltArea(mark, width);
            GameObject belt = area.GameObject;
            var conveyor = belt.Add(new ConveyorScript
            {
                dir = way,
                belt = area,
                turnSound = level.Sound("belt"),
                isReverse = true,
                isGale = isGale,
                turnsMeanwhile = true,
            });
            level.Ribs(belt, conveyor, level.Plan.Length(mark), rider);
            return belt;
        }

        /// <summary>Each press on one of these buttons turns all these belts round, for good.</summary>
        /// <param name="turned">What the riddle calls it when they run the other way.</param>
        public void TurnForGood(string turned, string[] buttons, params GameObject[] belts)
        {
            foreach (GameObject belt in belts)
            {
                var conveyor = belt.Need<ConveyorScript>();
                (conveyor.turnsMeanwhile, conveyor.toggleReverseOnActivation) = (false, true);
            }
            foreach (string button in buttons)
            {
                TriggerScript2 trigger = level.PlainButton(button, belts[0]);
                trigger.targets.AddRange(belts[1..]);
                trigger.Need<CircleCollider2D>().Radius = Middle;
                level.Riddle.When(button, null, (now, _) => now.IsDone(turned) ? now.Undo(turned) : now.Do(turned));
            }
            level.Riddle.Sign(turned, () => !belts[0].Need<ConveyorScript>().isReverse);
        }

        /// <summary>A belt under everything else, and where it carries things along.</summary>
        internal BoxCollider2D BeltArea(string mark, float width)
        {
            GameObject belt = level.Thing("belt", mark);
            belt.SiblingIndex = 0;
            BoxCollider2D area = level.Bar(belt, width);
            (area.IsTrigger, belt.Layer) = (true, GooLayers.Touchable);
            return area;
        }

        internal void Ribs(GameObject belt, Conveyor conveyor, float length, GameObject? rider = null)
        {
            const int count = 8;
            GameObject ribs = level.Scene.Add("ribs", belt);
            for (int i = 0; i < count; i++)
            {
                GameObject rib = level.Scene.Add("rib", ribs);
                rib.LocalPosition = new Vector3(length * i / count, 0, 0);
                level.Look("rib", rib);
                if (i > 0 || rider is null) continue;
                rider.Position = rib.Position;
                rider.SetParent(rib);
            }
            ribs.Add(new ConvoTilingScript { conveyor = conveyor, length = length });
        }
    }
}
