namespace Pao.Goos;

public static class KeyBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle where it lies.</param>
        /// <param name="doors">Made with Door, staying open.</param>
        public KeyScript Key(string mark, params GameObject[] doors)
        {
            level.Riddle.When(mark, null, (now, goo) =>
                now.IsDone(mark + " taken") ? now : now.Do(mark + " taken").Do(CarriedBy(mark, goo)));
            GameObject thing = level.Thing("key", mark);
            level.Area(thing);
            var key = thing.Add(new KeyScript { pickupSound = level.Sound("key"), unlockSound = level.Sound("lock") });
            level.Riddle.Sign(mark + " taken", () => key.Carrier is not null);
            for (int i = 0; i < GooKind.All.Length; i++)
            {
                string name = GooKind.All[i].Name;
                level.Riddle.Sign(CarriedBy(mark, i), () => key.Carrier?.Name == name);
            }
            foreach (GameObject door in doors) level.Lock(door, key, mark);
            return key;
        }

        /// <summary>A lock that stands away from its door.</summary>
        /// <param name="mark">A circle as wide as it feels the key.</param>
        public void Keyhole(string mark, KeyScript key, GameObject opens)
        {
            string unlocked = opens.Name + " unlocked", keyMark = key.GameObject.Name;
            level.Riddle.Open(opens.Name, now => now.IsDone(unlocked));
            level.Riddle.When(mark, null, (now, goo) => now.IsDone(CarriedBy(keyMark, goo)) ? now.Do(unlocked) : now);
            GameObject hole = level.Thing("keyhole", mark);
            level.Area(hole);
            KeyLock keyLock = hole.Add(new KeyLock { key = key, door = opens, shackle = hole.FindAnywhere("keyhole-shackle") });
            key.targets.Add(keyLock);
            level.Riddle.Sign(unlocked, () => !key.targets.Contains(keyLock));
        }

        void Lock(GameObject door, KeyScript key, string mark)
        {
            level.Riddle.OpenFromSides(door.Name, door.Name + " unlocked", by: null, (now, goo) => now.IsDone(CarriedBy(mark, goo)));
            GameObject hole = level.Feeler(door, 2.4f);
            key.targets.Add(hole.Add(new KeyLock { key = key, door = door }));
        }
    }

    static string CarriedBy(string key, int goo) => $"{GooKind.All[goo].Name} has {key}";
}
