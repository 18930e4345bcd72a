namespace Pao.Games.Birthday;

/// <summary>A guest: one of the cast, who can be dressed, fed and photographed.</summary>
[Requires(typeof(Shell.Characters.Character)), Requires(typeof(Friend))]
public sealed class Character : Component
{
    /// <summary>What is coloured with the face.</summary>
    static readonly string[] head = ["skull", "nose", "ear-near", "ear-far"];

    /// <summary>What is let go here is for them: without tail and wings, which reach behind the next guest.</summary>
    static readonly RectF body = new(-1.15f, 0, 2.3f, 4.2f);

    /// <summary>The clothes in each slot. They are never none: who wears nothing wears the wardrobe's bare pieces.</summary>
    public Hat? hat;
    public Shirt? shirt;
    public Pants? pants;
    public Shoe? shoes;

    /// <summary>Worn in place of their own.</summary>
    public Hair? hair;

    /// <summary>Of bare parts that belong to clothes.</summary>
    public Color skinColor = Color.White;

    /// <summary>What they sound like when they feel something.</summary>
    public required List<Reaction> reactions;

    Vector3 _originalPosition;

    /// <summary>Of the cast: walks, talks, dances and poses.</summary>
    public Shell.Characters.Character Actor { get; private set; } = null!;

    public Animator Animator => Actor.Animator;

    /// <summary>Where food goes.</summary>
    public GameObject Mouth => Actor.Piece("mouth");

    /// <summary>Shows one of these feelings, and is calm again after some seconds. With 0 it stays.</summary>
    public void Expression(float duration, bool playAudio, params ReadOnlySpan<Feeling> expressions)
    {
        Actor.BeQuiet();
        Reaction reaction = GetReaction(expressions[Chance.Next(expressions.Length)]);
        Show(duration, reaction.expressionType);
        if (playAudio && reaction.reactionAc.Length > 0) Actor.Say(Chance.Pick(reaction.reactionAc));
    }

    /// <summary>The same with other sounds than the usual ones.</summary>
    public void Expression(float duration, Clip[] customAudioClips, params ReadOnlySpan<Feeling> expressions)
    {
        Show(duration, GetReaction(expressions[Chance.Next(expressions.Length)]).expressionType);
        if (customAudioClips.Length > 0) Actor.Say(Chance.Pick(customAudioClips));
    }

    public Reaction GetReaction(Feeling type)
    {
        if (reactions.Find(reaction => reaction.expressionType == type) is { } known) return known;
        Log.Info("Didn't find specified reaction, returning first reaction in list", this);
        return reactions[0];
    }

    public List<Feeling> GetAllFacialExpressions() => reactions.ConvertAll(reaction => reaction.expressionType);

    /// <summary>Looks at a place of the world until they <see cref="LookAround"/>. What is right before the face turns no eyes.</summary>
    public void EyesLookAt(Vector2 target)
    {
        Vector3 face = Mouth.Position;
        if (Vector2.Distance(target, new Vector2(face.X, face.Y)) >= 1) Actor.LookAt(new Vector3(target, face.Z));
    }

    public void LookAround() => Actor.LookAt(null);

    /// <summary>The face takes a colour, keeps it and loses it again, each for a third of the time.</summary>
    public void ColorFace(float duration, Color color) => StartRoutine(Blush(duration / 3, color));

    /// <summary>All of it, whatever they wear. Null is its own colour.</summary>
    public void DyeHair(Color? color)
    {
        Actor.DyeHair(color);
        hair?.Dye(this, color);
    }

    public void ResetClothing(params ReadOnlySpan<ClothingPiece> clothings)
    {
        foreach (ClothingPiece piece in clothings) piece.Dress(this);
        Expression(0, false, Feeling.Calm);
    }

    public void ResetPosition() => Position = _originalPosition;

    public void SelectCharacter() => GameController.selectedCharacter = this;

    /// <summary>Before the camera a tap means a pose, also that of a finger which came down on somebody else before the curtain closed.</summary>
    public void Answer()
    {
        if (GameController.Instance!.currentSet.poses is { } poses)
        {
            poses.NextPose();
            return;
        }
        Need<Friend>().Answer();
        SelectCharacter();
    }

    /// <summary>How far beside this guest a place lies; 0 is on them.</summary>
    public float DistanceTo(Vector3 place)
    {
        Vector3 local = GameObject.ToLocal(place);
        var there = new Vector2(local.X, local.Y);
        return Vector2.Distance(there, Vector2.Clamp(there, body.Min, body.Max));
    }

    protected override void Awake() => Actor = Need<Shell.Characters.Character>();

    protected override void Start() => _originalPosition = Position;

    void Show(float duration, Feeling feeling)
    {
        if (duration > 0) Actor.Show(Feeling.Calm);
        Actor.Show(feeling, duration);
    }

    IEnumerator<Wait> Blush(float third, Color color)
    {
        // Some noses are only nostrils, which stay as they are.
        SpriteRenderer[] parts = [.. head.Select(piece => Actor.Piece(piece).Get<SpriteRenderer>()).OfType<SpriteRenderer>()];
        foreach (SpriteRenderer part in parts) part.ColorTo(color, third, Ease.Linear);
        yield return Wait.Seconds(2 * third);
        foreach (SpriteRenderer part in parts) part.ColorTo(Color.White, third, Ease.Linear);
    }
}

/// <summary>A face, and the sounds that can go with it.</summary>
public sealed record Reaction(Feeling expressionType, params Clip[] reactionAc);
