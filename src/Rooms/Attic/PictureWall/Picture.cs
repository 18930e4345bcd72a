namespace Pao.Rooms.Attic;

/// <summary>A framed picture, which sways now and then. When it grows back, it shows another image.</summary>
[Requires(typeof(BoxCollider2D))]
public sealed class Picture : Hung<PictureHome>
{
    public required PictureController pictureController;
    public required HeartMachineController heartMachine;
    public required Collider2D heartMachineHit;

    /// <summary>Shows the image.</summary>
    public required SpriteRenderer sheet;

    public required Clip[] pictureGrabSfx, pictureDropSfx, pictureShakeSfx;
    public required Clip pictureSpawnSfx;
    public float pictureRespawnTime = 2, minWiggleInterval = 3;

    Texture? image;
    RectF sheetArea;
    float timer;

    AudioSource Audio => field ??= Need<AudioSource>();

    protected override Collider2D Mouth => heartMachineHit;

    protected override float RespawnTime => pictureRespawnTime;

    /// <summary>Keeps what it shows when there is nothing else.</summary>
    public void AssignNewTexture(bool prio)
    {
        if (pictureController.AssignTextureToImage(prio) is not { } fresh) return;
        pictureController.DeleteTextureFromList(image);
        SetNewTexture(fresh);
    }

    public void SetNewTexture(Texture tex)
    {
        image = tex;
        sheet.Sprite = Passepartout.Fill(tex, sheetArea);
    }

    protected override void Awake()
    {
        base.Awake();
        sheetArea = sheet.Area;
    }

    protected override void Update()
    {
        base.Update();
        timer += Time.Delta;
        if (!IsHome || timer <= minWiggleInterval) return;
        timer += Chance.Next(-1, 2) - minWiggleInterval;
        if (Chance.Next(5) == 0)
        {
            PlayAny(pictureShakeSfx);
            DoWiggle();
        }
    }

    protected override bool FindPlace() => pictureController.RandomizeNewHome(this);

    protected override void OnGrabbed()
    {
        this.StopTweens("shake");
        PlayAny(pictureGrabSfx);
        heartMachine.SetIndicatorLightGreen();
    }

    protected override void OnReleased() => heartMachine.SetIndicatorLightRed();

    protected override void OnDropped(bool isSucked)
    {
        PlayAny(pictureDropSfx);
        if (isSucked) Disappear();
        else if (IsInPlace)
        {
            SnapToHome();
            DoWiggle();
        }
    }

    protected override void Disappear()
    {
        base.Disappear();
        this.RotateTo(0, 0.3f);
        heartMachine.IncreaseEnergylevel();
    }

    protected override void OnRespawned()
    {
        AssignNewTexture(prio: false);
        Audio.PlayOneShot(pictureSpawnSfx);
    }

    void DoWiggle() => this.ShakeRotation(5, 2).Named("shake");

    void PlayAny(Clip[] clips)
    {
        if (clips.Length > 0) Audio.PlayOneShot(Chance.Pick(clips));
    }
}
