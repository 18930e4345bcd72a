namespace Pao.Goos;

public static class PantryBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A door that only the crystal lies behind, open while somebody lies on the button, whatever else that does.</summary>
        public void Pantry(string mark, TriggerScript2 button) => level.Pantry(level.Door(mark), button);

        public void Pantry(GameObject door, TriggerScript2 button)
        {
            string mark = door.Name;
            button.targets.Add(level.Late(door));
            level.Riddle.Open(mark, now => now.IsPressed(button.GameObject.Name));
            level.Riddle.Extras.Add(mark);
        }

        /// <summary>It is drowsy: it hears signals a little late, and opens and falls shut so.</summary>
        internal GameObject Late(GameObject door)
        {
            GameObject late = level.Scene.Add("late", door);
            late.LocalPosition = new Vector3(level.Plan.Length(door.Name) / 2, 0, 0);
            late.Add(new TimerScript
            {
                target = door,
                isLoopingTimer = false,
                startsByItself = false,
                delayActivationBySeconds = 0.4f,
                delayDeactivationBySeconds = 1.6f,
            });
            return late;
        }
    }
}
