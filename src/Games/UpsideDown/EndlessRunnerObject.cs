namespace Pao.Games.UpsideDown;

/// <summary>Something that comes along the hall. Its name tells what it is to whoever runs into it.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(Rigidbody2D))]
public sealed class EndlessRunnerObject : Component
{
    public const string Obstacle = "Obstacle", Pickable = "Pickable", Power = "Power";

    /// <summary>By then it has long left the picture.</summary>
    const float Life = 6;

    /// <summary>In seconds.</summary>
    public float timeAlive;

    /// <summary>This obstacle has cost a lamp already.</summary>
    public bool scoreTriggered;

    public AudioSource audio => field ??= Need<AudioSource>();

    protected override void Start()
    {
        GameObject shape = GameObject.Children[0];
        if (Position.Y > 0) shape.LocalScale *= new Vector3(1, -1, 1);
    }

    protected override void FixedUpdate()
    {
        Need<Rigidbody2D>().Velocity = new Vector2(-EndlessRunnerController.instance.scrollSpeed, 0);
        timeAlive += Time.FixedStep;
        if (timeAlive >= Life) GameObject.Destroy();
    }
}
