namespace Pao.Goos;

/// <summary>
/// Gives a blob somebody to be: its face stretches with the skin, looks after what it finds interesting, and has a mouth for everything.
/// </summary>
/// <remarks>Stands on the goo's child "Eyes".</remarks>
public sealed class GooFace : Component
{
    /// <summary>How much of its width or height may be missing before it squeezes its eyes shut.</summary>
    const float Narrow = 0.87f;

    const float Size = 1.2f, Look = 0.085f, Fast = 5;

    static readonly string[] mouths = ["smile", "wow", "laugh", "fear", "flat", "yawn", "grit", "snooze"];

    public required Rigidbody2D body;
    public required GameObject hat;
    public required GooSkin skin;
    public required EmotionController emotions;
    public required GooReactionScript reactionScript;
    public required GooMind mind;
    public required TouchHandleScript touchScript;
    public required GooAudioScript audioScript;

    GameObject pupils = null!, regularEyes = null!, squeezedEyes = null!, sleepingEyes = null!, stunEyes = null!;
    GameObject[] mouthPieces = [];
    GameObject? brow;
    Vector3 pupilsHome, browHome;
    Vector2 sway;
    bool wasSqueezed;

    /// <summary>Narrow in a pipe.</summary>
    public Vector3 eyeTargetScale { get; set; } = Vector3.One;

    /// <summary>Looks aside by itself: -1 is left, 1 right. For animations.</summary>
    public float Glance { get; set; }

    public bool IsSqueezed { get; private set; }

    protected override void Start()
    {
        regularEyes = Piece("RegularEyes");
        squeezedEyes = Piece("SqueezedEyes");
        sleepingEyes = Piece("SleepingEyes");
        stunEyes = Piece("StunEyes");
        (pupils, brow) = (Piece("pupils"), GameObject.Find("brow"));
        (pupilsHome, browHome) = (pupils.LocalPosition, brow?.LocalPosition ?? default);
        mouthPieces = [.. mouths.Select(Piece)];
    }

    protected override void LateUpdate()
    {
        Vector2 stretch = Vector2.Clamp(skin.Stretch, new Vector2(0.6f), new Vector2(1.3f));
        LocalScale = Vector3.Lerp(LocalScale, new Vector3(stretch * Size * skin.Size, 1), 0.35f);
        LocalPosition = new Vector3(skin.Middle * 0.5f, 0) + new Vector3(0, skin.Hop, 0);
        SwingHat();

        IsSqueezed = !reactionScript.isStunned && !mind.IsLaughing && !emotions.IsJumping
            && MathF.Min(stretch.X, stretch.Y) < Narrow;
        if (IsSqueezed && !wasSqueezed && touchScript.TouchActive && !audioScript.IsTalking) audioScript.PlaySound("Narrow");
        wasSqueezed = IsSqueezed;
        GameObject eyes = reactionScript.isStunned ? stunEyes : mind.IsAsleep ? sleepingEyes : IsSqueezed ? squeezedEyes : regularEyes;
        Show(eyes, regularEyes, squeezedEyes, sleepingEyes, stunEyes);
        Show(mouthPieces[Array.IndexOf(mouths, Mouth())], mouthPieces);

        Vector2 way = mind.Interest is { } there ? there - Position.ToVector2() : body.Velocity + new Vector2(Glance * 2, 0);
        if (way.Length() > 1) way.Normalize();
        pupils.LocalPosition = Vector3.Lerp(pupils.LocalPosition, pupilsHome + new Vector3(way * Look, 0), 0.25f);
        regularEyes.LocalScale = Vector3.Lerp(regularEyes.LocalScale, eyeTargetScale, 0.05f);
        if (brow is not null) brow.LocalPosition = Vector3.Lerp(brow.LocalPosition, browHome + new Vector3(0, RaisedBrow(), 0), 0.2f);
    }

    string Mouth()
    {
        if (reactionScript.isStunned || emotions.IsFrightened) return "fear";
        if (mind.IsAsleep) return "snooze";
        if (mind.IsYawning) return "yawn";
        if (mind.IsLaughing || emotions.IsJumping) return "laugh";
        if (IsSqueezed) return "grit";
        if (audioScript.IsTalking || body.Velocity.Length() > Fast) return "wow";
        return emotions.IsBored && !touchScript.TouchActive ? "flat" : "smile";
    }

    float RaisedBrow() =>
        emotions.IsFrightened || emotions.IsJumping || mind.IsLaughing || mind.IsYawning ? 0.16f : touchScript.TouchActive ? 0.09f : 0;

    /// <summary>It comes a little late, as everything on a jelly.</summary>
    void SwingHat()
    {
        hat.LocalPosition = new Vector3(skin.Crown + new Vector2(0, skin.Hop), 0);
        hat.LocalScale = new Vector3(skin.Size, skin.Size, 1);
        sway = Vector2.Lerp(sway, body.Velocity, 0.08f);
        hat.LocalAngle = Math.Clamp(sway.X * 5, -40, 40);
    }

    GameObject Piece(string name) => GameObject.FindAnywhere(name)!;

    static void Show(GameObject one, params ReadOnlySpan<GameObject> of)
    {
        foreach (GameObject piece in of) piece.IsActive = piece == one;
    }
}
