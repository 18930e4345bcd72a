namespace Pao.Goos;

public static class KeysBuilding
{
    /// <summary>The tag of what snatches keys.</summary>
    public const string Magnetic = nameof(Magnetic);

    extension(LevelBuilder level)
    {
        /// <summary>Keys of one kind; each goo can carry only one of them.</summary>
        /// <param name="look">What they look like: a piece of the world's things.</param>
        /// <param name="marks">Circles where they lie.</param>
        /// <param name="calls">Made with Door, staying open: opens while as many goos as there are keys carry one.</param>
        /// <param name="opens">Doors that open at a key's touch. One key is enough for all of them.</param>
        /// <param name="nest">Where those come back that a magnet has snatched; null is where each was drawn.</param>
        public KeyMasterScript Keys(string look, string[] marks, GameObject? calls = null, GameObject[]? opens = null, string? nest = null)
        {
            GameObject home = level.Scene.Add(look + " nest", level.Things), above = level.Scene.Add(look + " KeyMaster", home);
            KeyNest places = home.Add(new KeyNest { sound = level.Sound("key") });
            var master = above.Add<KeyMasterScript>();
            KeyScript2[] keys = [.. marks.Select(mark => level.KeyOf(master, look, mark, opens ?? []))];
            foreach (KeyScript2 key in keys) places.places[key.GameObject] = new Vector3(level.Plan.Spot(nest ?? key.GameObject.Name), 0);
            if (calls is not null)
            {
                above.Add(new TriggerGateScript { targets = [calls] });
                string[] taken = [.. marks.Select(Taken)];
                level.Riddle.Open(calls.Name, now => taken.All(now.IsDone));
            }
            level.TellOfKeys(master, keys, nest);
            foreach (GameObject door in opens ?? []) level.TellOfLock(door, Carriers(above));
            return master;
        }

        /// <summary>Snatches the key of whoever comes near.</summary>
        /// <param name="mark">A circle as large as it pulls.</param>
        /// <param name="lane">A line that nobody crosses with the key.</param>
        /// <param name="master">Made with Keys, of a single one.</param>
        public GameObject Magnet(string mark, string lane, KeyMasterScript master)
        {
            string key = master.GameObject.Children.Single().Name, taken = Taken(key), snatched = Snatched(key);
            string[] carriers = Carriers(master.GameObject);
            level.Riddle.Open(lane, now => !carriers.Where((carrier, goo) => now.PlaceOf(goo) == "" && now.IsDone(carrier)).Any());
            level.Riddle.When(mark, null, (now, goo) =>
                now.IsDone(carriers[goo]) ? now.Undo(carriers[goo]).Undo(taken).Do(snatched) : now);
            GameObject magnet = level.Thing("magnet", mark);
            magnet.Tag = Magnetic;
            level.Area(magnet);
            return magnet;
        }

        KeyScript2 KeyOf(KeyMasterScript master, string look, string mark, GameObject[] opens)
        {
            GameObject thing = level.Thing(look, mark);
            thing.SetParent(master.GameObject);
            Collider2D feeler = level.Area(thing);
            thing.Add(new Rigidbody2D
            {
                Mass = 0.1f,
                Drag = 3,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            thing.Add<SpringJoint2D>();
            var key = thing.Add(new KeyScript2
            {
                master = master,
                feeler = feeler,
                targets = [.. opens],
                pickupSound = level.Sound("key"),
                unlockSound = level.Sound("lock"),
                lostSound = level.Sound("unstick"),
            });
            thing.Children[0].OnTap(key, k => k.Glint());
            return key;
        }

        void TellOfKeys(KeyMasterScript master, KeyScript2[] keys, string? nest)
        {
            string[] carriers = Carriers(master.GameObject);
            for (int i = 0; i < carriers.Length; i++)
            {
                string name = GooKind.All[i].Name;
                level.Riddle.Sign(carriers[i], () => Array.Exists(keys, key => key.Host?.Name == name));
            }
            foreach (KeyScript2 key in keys)
            {
                string mark = key.GameObject.Name, taken = Taken(mark), snatched = Snatched(mark);
                level.Riddle.Sign(taken, () => key.Host is not null);
                level.Riddle.When(mark, null, (now, goo) => nest is not null && now.IsDone(snatched) ? now : Take(now, goo, taken));
                if (nest is null) continue;
                level.Riddle.Sign(snatched, () => key.HasBeenSnatched);
                level.Riddle.When(nest, null, (now, goo) => now.IsDone(snatched) ? Take(now, goo, taken) : now);
            }

            Situation Take(Situation now, int goo, string taken) =>
                now.IsDone(taken) || now.IsDone(carriers[goo]) ? now : now.Do(taken).Do(carriers[goo]);
        }

        void TellOfLock(GameObject door, string[] carriers) =>
            level.Riddle.OpenFromSides(door.Name, door.Name + " unlocked", by: null, (now, goo) => now.IsDone(carriers[goo]));
    }

    /// <summary>What the riddle calls it when a goo carries one of a master's keys.</summary>
    static string[] Carriers(GameObject master) => [.. GooKind.All.Select(kind => $"{kind.Name} has one of {master.Name}")];

    /// <summary>What it calls it when a key has been picked up.</summary>
    internal static string Taken(string key) => key + " taken";

    /// <summary>And when a magnet has knocked it off.</summary>
    internal static string Snatched(string key) => key + " snatched";
}
