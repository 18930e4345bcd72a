namespace Pao.Games.Counting;

/// <summary>Swings up and down by itself. It always has something to fire, a moment after the last shot.</summary>
[Requires(typeof(AudioSource))]
public sealed class MathShootingCannon : Component
{
    const float TimeToLoad = 2, TimeToFly = 1.25f, SpinTime = 4, Smallest = 1 / 3f;

    public required GameObject launchBtnNormal, launchBtnPressed;

    /// <summary>Inactive, to be copied.</summary>
    public required GameObject projectile;

    /// <summary>The muzzle, which holds what is loaded.</summary>
    public required GameObject projectileTrans;

    public required SimpleAudio lauchSound, loadSound;

    /// <summary>Half swings a second.</summary>
    public float rotSpeed = 1;

    public float force = 10, maxAngle = 70;
    public GameObject? currentProjectile;
    public bool canLaunch;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void LoadProjectile()
    {
        if (MathShootingController.Instance is not { running: true }) return;
        currentProjectile = projectile.Copy(projectileTrans, projectileTrans.Position);
        currentProjectile.Rotation = Quaternion.Identity;
        currentProjectile.IsActive = true;
        canLaunch = true;
        Audio.Play(loadSound);
        ShowButton(pressed: false);
    }

    public void Launch()
    {
        if (!canLaunch || currentProjectile is not { } shot)
        {
            this.PunchScale(0.08f, 0.4f);
            return;
        }
        canLaunch = false;
        Rigidbody2D body = shot.Need<Rigidbody2D>();
        body.Kind = BodyKind.Dynamic;
        Vector3 ahead = shot.Position - Position;
        shot.SetParent(null);
        body.AddForce(new Vector2(ahead.X, ahead.Y) * force);
        shot.RotateBy(720, SpinTime);
        shot.ScaleBy(Smallest, SpinTime);
        shot.Destroy(TimeToFly);
        CallLater(nameof(LoadProjectile), TimeToLoad);
        Audio.Play(lauchSound);
        ShowButton(pressed: true);
    }

    protected override void Start() => LoadProjectile();

    protected override void Update()
    {
        float way = MathHelper.ToDegrees(MathHelper.WrapAngle(MathHelper.ToRadians(-2 * maxAngle)));
        float share = 1 - MathF.Abs((float)(Time.Now * rotSpeed % 2) - 1);
        GameObject.LocalAngle = maxAngle + way * share;
    }

    void ShowButton(bool pressed) => (launchBtnNormal.IsActive, launchBtnPressed.IsActive) = (!pressed, pressed);
}
