namespace Pao.Goos;

/// <summary>Whoever comes by takes it along, and whatever it fits opens at a touch.</summary>
public sealed class KeyScript : Component, ISignals
{
    const float Above = 1.7f, Late = 0.16f;

    public List<KeyLock> locks = [];
    public Clip? jingle, turn;

    public GameObject? Carrier { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(locks.Select(l => l.door));

    internal void Open(KeyLock opened)
    {
        if (!locks.Remove(opened)) return;
        opened.door.Send(Messages.Activate);
        Sound.Play(turn);
        if (locks.Count > 0) return;
        GameObject.ScaleTo(0, 0.4f, Ease.InBack); // it has done its work
        CallLater(nameof(Melt), 0.4f);
    }

    void Melt() => GameObject.IsActive = false;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (Carrier is not null || other.GameObject.Tag != "Goo") return;
        Carrier = other.GameObject;
        Sound.Play(jingle);
        Carrier.Send(Messages.PlaySound, "Collectable");
        GameObject.PunchScale(0.4f, 0.5f);
    }

    protected override void Update()
    {
        if (Carrier is not null) Position = Vector3.Lerp(Position, Carrier.Position + new Vector3(0, Above, 0), Late);
    }
}

/// <summary>A keyhole: opens its door for whoever carries the key.</summary>
public sealed class KeyLock : Component
{
    public KeyScript key = null!;
    public GameObject door = null!;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject == key.Carrier) key.Open(this);
    }
}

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
            var key = thing.Add<KeyScript>(k => (k.jingle, k.turn) = (level.Sound("key"), level.Sound("lock")));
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
            KeyLock keyLock = hole.Add<KeyLock>(l => (l.key, l.door) = (key, opens));
            key.locks.Add(keyLock);
            level.Riddle.Sign(unlocked, () => !key.locks.Contains(keyLock));
        }

        void Lock(GameObject door, KeyScript key, string mark)
        {
            level.Riddle.OpenFromSides(door.Name, door.Name + " unlocked", by: null, (now, goo) => now.IsDone(CarriedBy(mark, goo)));
            GameObject hole = level.Feeler(door, 2.4f);
            key.locks.Add(hole.Add<KeyLock>(l => (l.key, l.door) = (key, door)));
        }
    }

    static string CarriedBy(string key, int goo) => $"{GooKind.All[goo].Name} has {key}";
}
