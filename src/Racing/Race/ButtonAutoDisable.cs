namespace Pao.Racing;

/// <summary>Lets a control of the race sleep while nobody may steer.</summary>
[Requires(typeof(Dozing))]
public class ButtonAutoDisable : Component
{
    public required PlayerInputController input;

    protected virtual bool IsUsable => !input.IsControlsDisabled();

    protected override void FixedUpdate()
    {
        if (IsUsable) Need<Dozing>().EnableButton();
        else Need<Dozing>().DisableButton();
    }
}

/// <summary>It also sleeps once the vehicle has gone back as far as it may.</summary>
public sealed class ReverseButtonAutoDisable : ButtonAutoDisable
{
    protected override bool IsUsable => base.IsUsable && !input.playerBrakes.isOverReverseLimit;
}

/// <summary>It also sleeps from shortly after a jump until the next one is possible.</summary>
public sealed class JumpButtonAutoDisable : ButtonAutoDisable
{
    public float reactionDelay = 0.2f;

    float reactionCurrentTime;

    protected override bool IsUsable => reactionCurrentTime <= reactionDelay;

    protected override void FixedUpdate()
    {
        bool rests = input.playerJumper.hasJustJumped || input.IsControlsDisabled();
        reactionCurrentTime = rests ? reactionCurrentTime + Time.FixedStep : 0;
        base.FixedUpdate();
    }
}
