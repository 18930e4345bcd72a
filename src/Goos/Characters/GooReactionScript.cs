namespace Pao.Goos;

/// <summary>What a level can do to a goo: each method answers the message of its name.</summary>
public sealed class GooReactionScript : Component
{
    const float Dizziness = 2, StunForce = 500, FallTime = 1, Falling = 15;

    /// <summary>Until a wall gives way, her ring stays before it: faster than this, her middle would leave the ring.</summary>
    const float Gathering = 2;

    static readonly Vector3 pipeEyes = new(0.6f, 1, 1);

    public Clip? stundSound;
    public required IReadOnlyList<Clip> levelClearSounds, hopSounds;
    public required TouchHandleScript touchScript;
    public required GooAudioScript audioScript;
    public GooFace face = null!;
    public required GooSkin skin;
    public required GameObject stunEffects;
    public required ParticleSystem stunParticles, jumpPoofPsys;

    float originalDrag;
    bool jumping;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    AnimationPlayer Moves => field ??= Need<AnimationPlayer>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool isStunned { get; private set; }

    public void PlaySound(string sound) => audioScript.PlaySound(sound);

    public void EnableSound() => audioScript.GameObject.IsActive = true;

    public void DisableSound() => audioScript.GameObject.IsActive = false;

    public void EnableTouch() => touchScript.AcceptTouch();

    public void DisableTouch()
    {
        touchScript.AbandonTouch();
        touchScript.RejectTouch();
    }

    public void LoseTouch() => touchScript.AbandonTouch();

    public void SetDrag(float drag) => Body.Drag = drag;

    public void SetOriginalDrag() => Body.Drag = originalDrag;

    public void Nudge(Vector3 way) => NudgeRaw(way.ToVector2() * nudgeForce);

    public void NudgeRaw(Vector2 force)
    {
        touchScript.AbandonTouch();
        Body.AddForce(force);
    }

    /// <param name="towards">From the goo to what has stunned it, which throws it the other way.</param>
    public void Stun(Vector2 towards)
    {
        if (isStunned) return;
        if (towards != Vector2.Zero) Body.AddForce(-StunForce * Vector2.Normalize(towards));
        stunParticles.Emit(50);
        touchScript.AbandonTouch();
        Audio.PlayOneShot(stundSound);
        PlaySound("Stun");
        StartRoutine(BeDizzy());
    }

    /// <summary>Squeezed out at the other end, after a moment in which it is held.</summary>
    public IEnumerator<Wait> GooeyEnterFunnel(float seconds) => Hold(seconds);

    public IEnumerator<Wait> GooeyEnterPipe(float seconds)
    {
        yield return Wait.For(Hold(seconds));
        face.eyeTargetScale = pipeEyes;
    }

    public IEnumerator<Wait> GooeyExitPipe(float seconds)
    {
        if (face.eyeTargetScale == Vector3.One) yield break;
        yield return Wait.For(Hold(seconds));
        face.eyeTargetScale = Vector3.One;
    }

    /// <summary>Leans on the wall until it breaks, and then flies through it four times as fast as she came.</summary>
    public IEnumerator<Wait> SturdyWallBreak(float seconds)
    {
        touchScript.AbandonTouch();
        Vector2 velocity = Body.Velocity;
        Body.Kind = BodyKind.Kinematic;
        Body.Velocity = velocity / MathF.Max(1, velocity.Length() / Gathering);
        yield return Wait.Seconds(seconds);
        Body.Kind = BodyKind.Dynamic;
        Body.Velocity = 4 * velocity;
        PlaySound("WallDestroyed");
    }

    /// <summary>Comes nearer to the viewer while it flies. Only what is seen grows: the body and its springs stay as they are.</summary>
    public IEnumerator<Wait> Jump()
    {
        if (jumping) yield break;
        jumping = true;
        Poof();
        yield return Wait.For(skin.TweenValue(1, 1.5f, 0.2f, size => skin.Size = size, Ease.OutQuad));
        yield return Wait.For(skin.TweenValue(1.5f, 1, 0.2f, size => skin.Size = size, Ease.InQuad));
        jumping = false;
    }

    public void GoalCelebration()
    {
        touchScript.moveEffectObject.StopShowing();
        if (levelClearSounds.Count == 0) return;
        Audio.Clip = Chance.Pick(levelClearSounds);
        Audio.Play();
    }

    /// <summary>Down a hole, which swallows it.</summary>
    public void Fall()
    {
        DisableTouch();
        Moves.Stop();
        Moves.Play("fallAnimation");
        SetDrag(Falling);
        CallLater(nameof(Vanish), FallTime);
        PlaySound("Stun");
        audioScript.FadeInSeconds(0.7f);
    }

    /// <summary>Out of a hole again, as it was before.</summary>
    public void ClimbOut(Vector3 place)
    {
        GameObject.IsActive = true;
        Position = place;
        Moves.Stop();
        (skin.Size, skin.Squash) = (1, 0);
        SetOriginalDrag();
        audioScript.RestoreVolumes();
        EnableTouch();
        Poof();
    }

    /// <summary>For whoever waits in the bath.</summary>
    public void PlayHopSound()
    {
        if (hopSounds.Count > 0) audioScript.PlayEffect(Chance.Pick(hopSounds), 0.5f);
        PlaySound("GoalWait");
    }

    public void Poof() => jumpPoofPsys.Emit(8);

    /// <summary>Head over heels.</summary>
    public void Roll() => Moves.Play("roll", fade: 0.1f);

    /// <summary>Only the sticky one carries any.</summary>
    public void FireOut()
    {
        if (GameObject.Name == GooKind.Sticky) GameObject.GetInChildren<FlameStickyScript>()?.LightOff();
    }

    protected override void Start() => originalDrag = Body.Drag;

    void Vanish() => GameObject.IsActive = false;

    IEnumerator<Wait> Hold(float seconds)
    {
        Body.Freeze = Freeze2D.All;
        yield return Wait.Seconds(seconds);
        Body.Freeze = Freeze2D.Rotation;
        PlaySound("Narrow");
    }

    IEnumerator<Wait> BeDizzy()
    {
        isStunned = stunEffects.IsActive = true;
        touchScript.RejectTouch();
        yield return Wait.Seconds(Dizziness);
        isStunned = stunEffects.IsActive = false;
        touchScript.AcceptTouch();
    }

    // No scene sets this.
    public float nudgeForce = 300;
}
