namespace Pao.Goos;

/// <summary>
/// Lets the sticky one cling to where it rests: threads of its skin stay behind, tug it back, grow long and snap. Where a finger puts it
/// down it stays, and nothing keeps it from a bath.
/// </summary>
public sealed class StickyWallScript : Component
{
    public const int Threads = 3;

    const float Longest = 1.5f, Slow = 0.4f, Share = 0.55f;

    public required GooSkin skin;

    readonly Vector2?[] globalStickPoints = new Vector2?[Threads];
    bool wasHeld;

    EmotionController Emotions => field ??= Need<EmotionController>();

    MoveToScript Legs => field ??= Need<MoveToScript>();

    TouchHandleScript Handle => field ??= GameObject.Find("Handle")!.Need<TouchHandleScript>();

    protected override void Update()
    {
        bool isPutDown = wasHeld && !Handle.TouchActive;
        wasHeld = Handle.TouchActive;
        if (isPutDown || Emotions.IsJumping || Legs.IsWalking)
        {
            Array.Clear(globalStickPoints);
            return;
        }
        Vector2 middle = Position.ToVector2();
        for (int i = 0; i < Threads; i++)
        {
            if (globalStickPoints[i] is not { } spot)
            {
                if (skin.body.Velocity.Length() < Slow && Chance.OneIn(20)) globalStickPoints[i] = middle + SomewhereOnSkin();
                continue;
            }
            float beyond = Vector2.Distance(spot, middle) - skin.Extent.X / 2;
            if (beyond > Longest) globalStickPoints[i] = null;
            else if (beyond > 0) skin.Dough.Pull(Dough.Fingers + i, spot - middle, beyond * Share);
        }
    }

    protected override void FixedUpdate()
    {
        Vector2 middle = Position.ToVector2();
        foreach (Vector2? spot in globalStickPoints)
            if (spot is { } there && Vector2.Distance(there, middle) - skin.Extent.X / 2 is > 0 and var beyond)
                skin.body.AddForce(stickyness * beyond * Vector2.Normalize(there - middle));
    }

    Vector2 SomewhereOnSkin()
    {
        (float sin, float cos) = MathF.SinCos(Chance.Float(0, MathF.Tau));
        return new Vector2(cos, sin) * skin.Extent / 2;
    }

    // No scene sets this.

    /// <summary>How hard a thread that is drawn out by a unit tugs her back. All together are weaker than a gentle finger.</summary>
    public float stickyness = 15;
}
