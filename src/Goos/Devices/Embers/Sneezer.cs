namespace Pao.Goos;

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
            sneezer.Add(new CircleCollider2D { Radius = size });
            level.Light(sneezer, 7);
            return sneezer.Add(new FlameThrowerScript
            {
                target = at,
                originalProjectile = level.Spark(),
                sneeze = level.Sound("sneeze"),
                calm = calm,
                sneezing = sneezing,
                nose = size + 0.6f,
            });
        }

        /// <summary>Asleep, to be copied.</summary>
        public GameObject Spark()
        {
            GameObject spark = level.Scene.Add("spark", level.Things);
            (spark.Layer, spark.IsActive) = (GooLayers.Touchable, false);
            level.Light(level.Look("fireball", spark), 4);
            spark.Add(new Rigidbody2D { Drag = 0 });
            spark.Add(new CircleCollider2D { Radius = 0.35f, IsTrigger = true });
            spark.Add<ProjectileScript>();
            spark.Add(new Fireballscript { extinguishSound = level.Sound("psst") });
            GameObject smoke = level.Crumbs(level.Things, "smoke").GameObject;
            smoke.IsActive = false;
            spark.Add(new ForestBossFireballScript { smokeEffect = smoke });
            return spark;
        }
    }
}
