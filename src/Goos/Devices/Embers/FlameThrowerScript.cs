namespace Pao.Goos;

/// <summary>Sneezes bursts of sparks at one thing, wherever it is, and draws breath between.</summary>
public sealed class FlameThrowerScript : Component
{
    public GameObject originalProjectile = null!, calm = null!, sneezing = null!;
    public GameObject? target;
    public float burstInterval = 0.2f, breath = 0.9f;
    public int burstLength = 6;

    /// <summary>How far from its middle the sparks begin.</summary>
    public float nose = 1.9f;

    public Clip? sneeze;

    Vector3 size;

    public bool Firing { get; private set; }

    /// <summary>It has caught sight of something better.</summary>
    public void Deactivate()
    {
        target = null;
        GameObject.PunchScale(0.25f, 0.8f);
    }

    protected override void Start()
    {
        size = LocalScale;
        StartRoutine(Sneeze());
    }

    IEnumerator<Wait> Sneeze()
    {
        while (true)
        {
            yield return Wait.Seconds(breath);
            if (target == null) continue;
            Show(true);
            Sound.Play(sneeze);
            for (int i = 0; i < burstLength && target != null; i++)
            {
                Throw((target.Position - Position).ToVector2());
                yield return Wait.Seconds(burstInterval);
            }
            Show(false);
        }
    }

    void Throw(Vector2 way)
    {
        if (way == Vector2.Zero) return;
        way.Normalize();
        LocalScale = size * new Vector3(way.X < 0 ? -1 : 1, 1, 1);
        Vector2 start = Position.ToVector2() + way * nose;
        GameObject spark = originalProjectile.Copy(originalProjectile.Parent, new Vector3(start, 0));
        spark.IsActive = true;
        spark.Need<ProjectileScript>().Fire(start + way);
    }

    void Show(bool isFiring) => (Firing, sneezing.IsActive, calm.IsActive) = (isFiring, isFiring, !isFiring);
}

public static class SneezerBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>Eldur, who sneezes sparks. Gooey is the umbrella: nobody is hit behind him.</summary>
        /// <param name="mark">A circle as large as he is.</param>
        /// <param name="at">Null is nothing yet.</param>
        public FlameThrowerScript Sneezer(string mark, GameObject? at)
        {
            GameObject sneezer = level.Scene.Add(mark, level.Things);
            sneezer.Position = new Vector3(level.Plan.Spot(mark), 0);
            GameObject look = level.Look("eldur", sneezer);
            return level.LetSneeze(sneezer, at, look.FindAnywhere("eldur-asleep")!, look.FindAnywhere("eldur-awake")!);
        }

        internal FlameThrowerScript LetSneeze(GameObject sneezer, GameObject? at, GameObject calm, GameObject sneezing)
        {
            float size = level.Plan.Reach(sneezer.Name);
            sneezer.Layer = GooLayers.Wall;
            sneezer.Add<CircleCollider2D>(c => c.Radius = size);
            level.Light(sneezer, 7);
            return sneezer.Add<FlameThrowerScript>(t =>
            {
                (t.target, t.originalProjectile, t.sneeze) = (at, level.Spark(), level.Sound("sneeze"));
                (t.calm, t.sneezing, t.nose) = (calm, sneezing, size + 0.6f);
            });
        }

        /// <summary>Asleep, to be copied.</summary>
        public GameObject Spark()
        {
            GameObject spark = level.Scene.Add("spark", level.Things);
            (spark.Layer, spark.IsActive) = (GooLayers.Touchable, false);
            level.Light(level.Look("fireball", spark), 4);
            spark.Add<Rigidbody2D>(b => b.Drag = 0);
            spark.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (0.35f, true));
            spark.Add<ProjectileScript>();
            spark.Add<Fireballscript>(f => f.extinguishSound = level.Sound("psst"));
            spark.Add<ForestBossFireballScript>();
            return spark;
        }
    }
}
