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
            button.targets.Add(door);
            level.Riddle.Open(mark, now => now.IsPressed(button.GameObject.Name));
            level.Riddle.Extras.Add(mark);
        }
    }
}
