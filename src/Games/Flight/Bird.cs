/*
 * Carries the bird through a flight, with isDead, cameraDriverReady and the kind of his body as
 * its state. Hover hangs him up frozen, ResetFreeezePositionY frees his height, and MoveBird lifts
 * him while FixedUpdate keeps him between ceiling and snow. A collision ends in Land.
 * DestinationReached leads to the throw, whose animation calls HiiriGetsEnvelope; GoToRoost then
 * takes him to the roof.
 */
using Mox.Kaprio.Analytics;

namespace Pao.Games.Flight;

/// <summary>
/// The smallest postman with the largest letter. He rises while a finger rests on the picture. Soft snow only makes him hop; whoever
/// sleeps in the way ends the flight, with his head in a drift.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class Bird : Component
{
    public static Bird instance = null!;

    /// <summary>
    /// Flap and ThrowEnvelope are fired as triggers; the other three are switches that stay on
    /// until they are set back.
    /// </summary>
    public const string Flap = "Flap", ThrowEnvelope = "ThrowEnvelope", AfterThrow = "AfterThrow", Crashed = "Crashed", Roosts = "Roosts";

    const float Ceiling = 4.5f, Snow = -3, Hop = 3.4f;

    /// <summary>How far he leans into his way, in degrees for each unit of speed.</summary>
    const float Lean = 5;

    /// <summary>
    /// All in seconds.
    /// </summary>
    const float ToMouse = 1.5f, EnvelopeFlies = 0.55f, Tumble = 0.9f, ToRoof = 1.8f;

    /// <summary>
    /// The first mixes two measures: its X is added to where he crashed, its Y is a fixed height. A
    /// crash at x 0 ends at (-1.5, -3.1).
    /// </summary>
    static readonly Vector3 headFirst = new(-1.5f, -3.1f, 0), ontoHisFeet = new(-0.5f, 1.25f, 0);

    /// <summary>Units a second, at which a finger lets him rise.</summary>
    public float upForce = 3.6f;

    public required Animator hiiriAnim;
    public required GameObject kirjekuori, hiiriLeftHand, tilt, heap, roof;
    public required SimpleAudio audioBirdFlapWings;
    public required Clip[] audioBirdHit;
    public required Clip hop;
    public required AudioSource collectItemAudio;
    public required ParticleSystem puff;

    /// <summary>
    /// He can rise or crash only while the first is false and the second true.
    /// </summary>
    public bool isDead, cameraDriverReady;

    float lean, leanSpeed;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();
    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    /// <summary>
    /// True means dead. A new status also takes back the pose after the throw.
    /// </summary>
    public void SetBirdStatus(bool status)
    {
        isDead = status;
        Animator.Set(AfterThrow, false);
    }

    public void PlayCollectItemAudio() => collectItemAudio.Play();

    public void SetCameraDriveReady() => cameraDriverReady = true;

    public void SetBirdDynamic() => Body.Kind = BodyKind.Dynamic;

    public bool IsBirdDead() => isDead;

    /// <summary>Hangs in the air until a finger sends him off.</summary>
    public void Hover(Vector3 place)
    {
        // Tweens left from the last flight would go on pulling bird and letter away from their new
        // places.
        this.StopTweens();
        kirjekuori.StopTweens();
        Animator.Set(Crashed, false);
        Animator.Set(Roosts, false);
        heap.IsActive = false;
        SetBirdDynamic();
        (Body.Freeze, Body.Velocity) = (Freeze2D.All, Vector2.Zero);
        (Position, GameObject.Angle) = (place, 0);
    }

    /// <summary>
    /// X stays frozen, because the land moves and not he. After a crash or an arrival the body is
    /// static and is left alone.
    /// </summary>
    public void ResetFreeezePositionY()
    {
        if (Body.Kind != BodyKind.Static) Body.Freeze = Freeze2D.X | Freeze2D.Rotation;
    }

    public void MoveBird()
    {
        if (isDead || !cameraDriverReady || LocalPosition.Y >= Ceiling) return;
        Animator.Trigger(Flap);
        if (!Audio.IsPlaying) Audio.Play(audioBirdFlapWings);
        // Set and not added, so repeated calls don't make him any faster.
        Body.Velocity = new Vector2(0, upForce);
    }

    /// <summary>
    /// With cameraDriverReady off, neither a finger nor a collision counts any more. The body turns
    /// static before the tween, so that physics doesn't work against it on the way to height 0.
    /// </summary>
    public void DestinationReached()
    {
        Analytics.Event("mg_FlappingPulmuli_Completed");
        (Body.Velocity, Body.Kind, cameraDriverReady) = (Vector2.Zero, BodyKind.Static, false);
        this.MoveTo(Axis.Y, 0, ToMouse, space: Space.Local).Then(this, nameof(BirdThrowEnvelope));
    }

    public void BirdThrowEnvelope()
    {
        GameControl.instance.PlayKirjeAudio(throwEnvelope: true);
        Animator.Trigger(ThrowEnvelope);
        hiiriAnim.Trigger(HiiriAnimReveiver.GetEnvelope);
    }

    /// <summary>The moment at which he lets go.</summary>
    public void HiiriGetsEnvelope()
    {
        // The new parent comes first: the zero in the next step then means the mouse's hand.
        kirjekuori.SetParent(hiiriLeftHand);
        kirjekuori.MoveTo(Vector3.Zero, EnvelopeFlies, Ease.InOutSine, Space.Local);
        kirjekuori.RotateTo(-8, EnvelopeFlies);
        Animator.Set(AfterThrow, true);
        GameControl.instance.ShowFinalScoreBoard();
    }

    /// <summary>The mouse sleeps: now he may, too.</summary>
    public void GoToRoost()
    {
        Vector3 place = roof.Position with { Z = Position.Z };
        // Halfway across and 1.4 above the roof, so he comes down on it from above: from x 0 to a
        // roof at (4, 2) he passes (2, 3.4).
        Vector3 over = new((Position.X + place.X) / 2, place.Y + 1.4f, Position.Z);
        this.MoveAlong([Position, over, place], ToRoof, Ease.InOutSine).Then(this, nameof(Roost));
    }

    protected override void Awake()
    {
        if (instance != null && instance != this)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        Body.Freeze = Freeze2D.All;
    }

    protected override void Update()
    {
        // A full rise of 3.6 gives just the 18 degrees allowed. Only the tilt piece leans, as the
        // body's rotation is frozen.
        float wanted = isDead || Body.Kind == BodyKind.Static ? 0 : Math.Clamp(Body.Velocity.Y * Lean, -18, 18);
        lean = Damping.Towards(wanted, lean, ref leanSpeed, 0.12f, Time.Delta);
        tilt.LocalAngle = lean;
    }

    protected override void FixedUpdate()
    {
        if (isDead || Body.Kind == BodyKind.Static) return;
        if (LocalPosition.Y >= Ceiling && Body.Velocity.Y > 0) Body.Velocity = Vector2.Zero;
        // Still rising means he has hopped already; without that test he would hop again at each
        // step until he is clear of the snow.
        if (LocalPosition.Y > Snow || Body.Velocity.Y > 0) return;
        Body.Velocity = new Vector2(0, Hop);
        puff.Emit(8);
        Sound.Play(hop);
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (isDead || !cameraDriverReady) return;
        // Set before all else, so that a second collision during the tumble does nothing.
        isDead = true;
        Sound.Play(Chance.Pick(audioBirdHit));
        (Body.Velocity, Body.Kind) = (Vector2.Zero, BodyKind.Static);
        GameControl.instance.BirdDied();
        Animator.Set(Crashed, true);
        Vector3 above = Position + new Vector3(-0.7f, 1, 0), end = headFirst with { X = Position.X + headFirst.X };
        this.MoveAlong([Position, above, end], Tumble, Ease.InQuad).Then(this, nameof(Land));
    }

    void Roost() => Animator.Set(Roosts, true);

    /// <summary>The letter comes after, and lies down on his feet.</summary>
    void Land()
    {
        heap.IsActive = true;
        heap.ScaleTo(1, 0.4f, Ease.OutBack);
        puff.Emit(16);
        Sound.Play(hop);
        kirjekuori.MoveTo(ontoHisFeet, 1.6f, Ease.InOutSine, Space.Local);
        kirjekuori.RotateTo(12, 1.6f, Ease.OutElastic);
    }
}
