namespace Pao.Games.Disco;

/// <summary>Hands that are pictures of a sheet: a column for each shape, and a row for each way that they can be turned.</summary>
public sealed class HandsAnimator : Component
{
    public int RightHandShape = 1, LeftHandShape = 1;
    public required GameObject RightHand, LeftHand;

    /// <summary>What moves the hands.</summary>
    public required HandController RightHandController, LeftHandController;

    public int divX = 4;

    Sheet left = null!, right = null!;

    public void LeftHandShapeExpressionEvent(int lhandExpression) => LeftHandShape = lhandExpression;

    public void RightHandShapeExpressionEvent(int rhandExpression) => RightHandShape = rhandExpression;

    protected override void Awake() => (left, right) = (new Sheet(LeftHand), new Sheet(RightHand));

    protected override void Update()
    {
        left.Turn(new Vector2((LeftHandShape - 1f) / divX, LeftHandController.IsFlipped ? 0 : -0.5f));
        right.Turn(new Vector2((RightHandShape - 1f) / divX, RightHandController.IsFlipped ? 0 : 0.5f));
    }
}

/// <summary>Says which way round a hand is held.</summary>
public sealed class HandController : Component
{
    public bool IsFlipped;
}
