using Actor = Pao.Shell.Characters.Character;

namespace Pao.Games.ChristmasRace;

/// <summary>An armchair on runners. Nuli steers it, and Eldur, who sits the other way round, is its motor.</summary>
[Requires(typeof(Animator))]
public sealed class Character : Component
{
    public enum Direction { Left, Right }

    /// <summary>Over all pieces of the motor, who has many.</summary>
    const int HatOrder = 90;

    /// <summary>Half of where a finger counts as being on the vehicle: a part of the screen's width.</summary>
    public float moveTreshold = 0.0075f;

    public required Actor motor;
    public required SoundCollection _soundCollection;
    public required Clip puff;

    /// <summary>Fire and snow, which fly while it is fast.</summary>
    public required ParticleSystem _particles;

    bool _crashProtection;

    Animator Animator => field ??= Need<Animator>();

    /// <summary>Something of it is to be heard.</summary>
    public event Action<Sound>? triggerSound;

    public bool Protected => _crashProtection;

    static Game Game => Game.Instance!;

    public void StartMoving() => Animator.Trigger("collect");

    public void Collect()
    {
        Animator.Trigger("collect");
        motor.Show(Feeling.Joy, 1.2f);
    }

    /// <param name="hat">What the motor wears from now on.</param>
    public void Crash(Sprite hat)
    {
        Animator.Trigger("hit");
        motor.Show(Feeling.Surprise, 1.6f);
        motor.Wear("hat", hat, 0.72f);
        motor.Piece("hat").GetInChildren<SpriteRenderer>()!.SortingOrder = HatOrder;
        DisableCrashing();
        CallLater(nameof(EnableCrashing), Game.crashProtectionTime);
    }

    public void Arrive()
    {
        Animator.Trigger("collect");
        motor.Show(Feeling.Joy);
        CallLater(nameof(TriggerEndVoice), Game.waitForEndVoice);
    }

    /// <summary>Nothing can happen to it.</summary>
    public void DisableCrashing()
    {
        CancelCalls(nameof(EnableCrashing));
        _crashProtection = true;
    }

    public void TriggerStartVoice() => Say(_soundCollection.startVoice);

    void EnableCrashing() => _crashProtection = false;

    void TriggerEndVoice() => Say(_soundCollection.endVoice);

    void Say(Sound[] sounds) => triggerSound?.Invoke(Chance.Pick(sounds));

    void Move(Direction direction)
    {
        float edge = Game.roadWidth - 1, way = Game.horizontalSpeed * Time.Delta * (direction == Direction.Right ? 1 : -1);
        float x = Math.Clamp(Position.X + way, -edge, edge);
        Animator.Set("movement", MathF.Sign(x - Position.X));
        Position = Position with { X = x };
    }

    void SetParticles()
    {
        bool isFast = Game.ControlEnabled && Game.forwardSpeed > Game.StartingSpeed * 0.5f;
        if (isFast && !_particles.IsPlaying) _particles.Play();
        else if (!isFast && _particles.IsPlaying) _particles.Stop();
    }

    /// <summary>Where the child points, as seen from the vehicle; null is straight ahead.</summary>
    Direction? Wanted()
    {
        if (Input.Leading is not { } touch || !Game.ControlEnabled) return null;
        float aside = touch.Position.X - Camera.Main!.WorldToScreen(Position).X;
        return MathF.Abs(aside) < moveTreshold * Screen.Width ? null : aside > 0 ? Direction.Right : Direction.Left;
    }

    protected override void Update()
    {
        SetParticles();
        Direction? wanted = Wanted();
        triggerSound?.Invoke(wanted is null ? _soundCollection.forwardMovement : _soundCollection.sidewaysMovement);
        if (wanted is { } direction) Move(direction);
        else Animator.Set("movement", 0);

        // While nobody can steer, at least the motor answers.
        if (Game.ControlEnabled || Input.Leading is not { Phase: TouchPhase.Began }) return;
        Game._audioPlayer._effect.PlayOneShot(puff); // over the noise of what he has just met
        _particles.Emit(4);
    }

    protected override void OnTriggerEnter3D(Collider3D other)
    {
        if (other.Get<Item>() is not { } item) return;
        if (item.Sound is { } sound) triggerSound?.Invoke(sound);
        if (item is Obstacle && !Protected) Say(_soundCollection.collisionVoice);
        else if (item is Collectible) Say(_soundCollection.collectVoice);
        item.Meet(this);
    }
}
