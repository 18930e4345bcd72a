/*
 * Fills a scene with 500 sprites that share one picture and move in four different ways: by
 * physics, by an animator, by a tween, or by an Update of their own. Measuring it thus loads all
 * of these parts of the engine at once.
 */
namespace Pao.Tools;

/// <summary>Far more than any room holds: shows with --measure what the engine itself costs.</summary>
public sealed class CrowdScene : Scene
{
    const int Sprites = 500, Animators = 50, Tweens = 100, Bodies = 200;

    static readonly Animation Breathe = new Animation("breathe").Rotate("", (0, -10), (0.5f, 10), (1, -10)).Loop();

    public override string Path => "Assets/Tools/Crowd.scena";

    protected override void Build(SceneBuilder scene)
    {
        scene.Add("camera").Add(new Camera { Background = Color.Black }).Position = new Vector3(0, 0, -10);
        // A fixed seed puts everything in the same place on each run, so that measurements can be
        // compared.
        var random = new Random(1);
        Sprite picture = scene.Sprite("../Rooms/Shared/icons.svg", "play");
        for (int i = 0; i < Sprites; i++)
        {
            GameObject one = scene.Add("one");
            one.Position = new Vector3(random.NextSingle() * 16 - 8, random.NextSingle() * 8 - 4, 0);
            one.LocalScale = new Vector3(0.2f);
            one.Add(new SpriteRenderer { Sprite = picture });
            // The limits add up: 0 to 199 are bodies, 200 to 249 animated, 250 to 349 tweened, and
            // the remaining 150 circle.
            if (i < Bodies) AddBody(one);
            else if (i < Bodies + Animators) one.Add<Animator>(animator => animator.State("Breathe", Breathe));
            else if (i < Bodies + Animators + Tweens) one.Add<Pacing>();
            else one.Add<Circling>();
        }
        // Two walls and a floor, open at the top. The sprites start within 8 to each side and 4 up
        // or down, so inside it.
        scene.Add("box").Add(new EdgeCollider2D { Points = [new(-9, 9), new(-9, -5), new(9, -5), new(9, 9)] });
    }

    static void AddBody(GameObject one)
    {
        one.Add<Rigidbody2D>();
        one.Add(new CircleCollider2D { Radius = 0.8f });
    }

    sealed class Circling : Component
    {
        /// <summary>
        /// Adds a velocity of length 1 whose direction turns with the time, which makes a circle of
        /// radius 1 in about 6.3 seconds.
        /// </summary>
        protected override void Update() =>
            LocalPosition += new Vector3(MathF.Cos((float)Time.Now), MathF.Sin((float)Time.Now), 0) * Time.Delta;
    }

    sealed class Pacing : Component
    {
        protected override void Start() => GameObject.MoveBy(new Vector3(2, 0, 0), 1, Ease.InOutSine).PingPong();
    }
}
