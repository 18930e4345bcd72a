namespace Pao.Goos;

/// <summary>Cracks at the sturdy goo's first bump and breaks at her second. Grumlo walks through it.</summary>
public class BreakableWallScript : Component
{
    const float BlockersTime = 0.1f;

    public Clip? crackingSound, breakingSound;
    public ParticleSystem crumbs = null!;
    public GameObject stage1_Object = null!, stage2_Object = null!, stage3_Object = null!;
    public Collider2D solid = null!;

    /// <summary>What stood behind it, and falls a blink later.</summary>
    public GameObject? blocker;

    /// <summary>Crumbs fly away from her. Otherwise they fly the way that they were turned.</summary>
    public bool flipEffectsBasedOnDirection;

    /// <summary>For all but Grumlo.</summary>
    public bool isTooHard;

    int stage = 1;

    public bool IsBroken => stage == 3;

    /// <summary>What she exclaims when it cracks.</summary>
    protected virtual string Exclamation => "WallCracked";

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsBroken) return;
        if (other.GameObject.Name is "FifthGoo" or "Grumlo") Break();
        else if (isTooHard) stage1_Object.ShakeRotation(3, 0.4f);
        else if (other.GameObject.Name != GooKind.Sturdy) return;
        else if (stage == 1) Crack(other.GameObject);
        else StartRoutine(BreakUtil(other.GameObject));
    }

    protected virtual IEnumerator<Wait> BreakUtil(GameObject sturdy)
    {
        stage = 3;
        TurnCrumbs(sturdy);
        crumbs.Emit(4);
        stage2_Object.ShakePosition(new Vector3(0.12f, 0.12f, 0), breakWaitTime);
        sturdy.Send(Messages.SturdyWallBreak, breakWaitTime);
        yield return Wait.Seconds(breakWaitTime);
        Break();
        if (blocker is null) yield break;
        yield return Wait.Seconds(BlockersTime);
        blocker.IsActive = false;
    }

    void Crack(GameObject sturdy)
    {
        stage = 2;
        sturdy.Send(Messages.PlaySound, Exclamation);
        Vector2 away = sturdy.Position.ToVector2() - solid.Bounds.Center;
        sturdy.Send(Messages.NudgeRaw, Vector2.Normalize(away) * pushbackForce);
        Sound.Play(crackingSound);
        ShakeParentScript.ShakeAll();
        TurnCrumbs(sturdy);
        crumbs.Emit(6);
        (stage1_Object.IsActive, stage2_Object.IsActive) = (false, true);
        stage2_Object.PunchScale(0.15f, 0.5f);
    }

    void Break()
    {
        stage = 3;
        solid.IsTrigger = true;
        Sound.Play(breakingSound);
        ShakeParentScript.ShakeAll();
        crumbs.Emit(24);
        (stage1_Object.IsActive, stage2_Object.IsActive, stage3_Object.IsActive) = (false, false, true);
    }

    void TurnCrumbs(GameObject sturdy)
    {
        if (!flipEffectsBasedOnDirection) return;
        Vector3 up = Vector3.TransformNormal(Vector3.Up, GameObject.WorldMatrix);
        crumbs.GameObject.LocalAngle = Vector3.Dot(sturdy.Position - Position, up) > 0 ? 180 : 0;
    }

    // No scene sets these.
    public float pushbackForce = 900;

    /// <summary>Seconds in which she gathers strength for the last bump.</summary>
    public float breakWaitTime = 0.35f;
}
