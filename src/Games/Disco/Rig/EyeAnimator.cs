namespace Pao.Games.Disco;

/// <summary>Eyes that are pictures of a sheet with as many columns as rows. Animations choose them, counted from 1.</summary>
public sealed class EyeAnimator : Component
{
    public int EyesExpression = 1;

    /// <summary>Counts while the eyes are separate: for a wink.</summary>
    public int LeftEyeExpression = 1;

    public bool SeparateEyes;
    public required GameObject LeftEye, RightEye;
    public int divX = 5, divY = 5;

    Sheet left = null!, right = null!;

    public void eyeExpressionEvent(int eyesExpr) => EyesExpression = eyesExpr;

    protected override void Awake() => (left, right) = (new Sheet(LeftEye), new Sheet(RightEye));

    protected override void Update()
    {
        left.Turn(OffsetOf(SeparateEyes ? LeftEyeExpression : EyesExpression));
        right.Turn(OffsetOf(EyesExpression));
    }

    Vector2 OffsetOf(int expression) => new((expression - 1f) / divX, (1 - MathF.Ceiling((float)expression / divY)) / divY);
}
