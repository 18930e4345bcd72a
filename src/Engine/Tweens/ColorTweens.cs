/*
 * Starts tweens that change the whole colour, or only the alpha, of something IColored. Both are a
 * ColorTween: Begin notes the colour it starts from, and Apply writes the blend for each share of
 * the way.
 */
namespace Pao.Engine;

/// <summary>For whatever has a colour: sprites, images, texts. <c>hint.FadeTo(0, 0.3f)</c></summary>
public static class ColorTweens
{
    /// <summary>From 0, unseen, to 1. Leaves the colour itself alone.</summary>
    public static Tween FadeTo(this EngineObject target, float alpha, float seconds = 1, Ease? ease = null) =>
        World.Current.Tweens.Start(new ColorTween(target, new Color(0, 0, 0, alpha), isFade: true, seconds, ease));

    public static Tween ColorTo(this EngineObject target, Color to, float seconds = 1, Ease? ease = null) =>
        World.Current.Tweens.Start(new ColorTween(target, to, isFade: false, seconds, ease));
}

sealed class ColorTween(EngineObject owner, Color to, bool isFade, float seconds, Ease? ease) : Tween(owner, seconds, ease)
{
    /// <summary>
    /// The owner itself or else what its object has, so that tweens started through either can meet
    /// on the same target.
    /// </summary>
    readonly IColored colored = owner as IColored ?? Tweens.ObjectOf(owner).Get<IColored>()
        ?? throw new ArgumentException($"{owner} has no colour.");
    readonly Color to = to;
    readonly bool isFade = isFade;
    Color from;

    /// <summary>
    /// Alpha runs from 0 to 255 here, so a full fade has the distance 1.
    /// </summary>
    private protected override float Distance => isFade
        ? Math.Abs(to.A - from.A) / 255f
        : Vector4.Distance(from.ToVector4(), to.ToVector4());

    private protected override void Begin() => from = colored.Color;

    private protected override void Apply(float share)
    {
        Color now = share == 1 ? to : Color.Lerp(from, to, share);
        // A fade reads the colour anew at each step and replaces only A, so that changes others
        // make to red, green and blue last.
        colored.Color = isFade ? colored.Color with { A = now.A } : now;
    }

    private protected override bool ChangesSameAs(Tween other) =>
        other is ColorTween color && color.colored == colored && color.isFade == isFade;

    private protected override bool IsRepeatOf(Tween other) => base.IsRepeatOf(other) && ((ColorTween)other).to == to;
}
