namespace Pao.Games.GuessTheCharacter;

/// <summary>Lies down again, hem and all, when the machine has put its character away.</summary>
[Requires(typeof(Animator))]
public sealed class Sheet : Component
{
    public const string Hide = "HideSheet", Reset = "Reset";

    /// <summary>The sheet is wider below than above.</summary>
    const float Narrowing = 0.26f;

    public required GameObject hem;

    /// <summary>The cloth between the top and the hem, which gathers as the hem goes up.</summary>
    public required GameObject skirt;

    public float skirtLength = 1;

    /// <summary>How whoever is under it bulges the cloth, by their names.</summary>
    public required Dictionary<string, GameObject> bumps;

    public required GuessTheCharacterController machine;

    Vector3 _originalHemPosition;

    Animator Animator => field ??= Need<Animator>();

    protected override void Awake() => _originalHemPosition = hem.LocalPosition;

    protected override void OnEnable()
    {
        EventManager.StartListening(EventManager.ResetSheet, LieDown);
        PutHemBack();
    }

    protected override void LateUpdate()
    {
        float lifted = (hem.LocalPosition.Y - _originalHemPosition.Y) / skirtLength;
        skirt.LocalScale = skirt.LocalScale with { Y = 1 - lifted };
        hem.LocalScale = hem.LocalScale with { X = 1 - Narrowing * lifted };
        foreach ((string name, GameObject bump) in bumps) bump.IsActive = name == machine.CharacterData?.CharacterName;
    }

    protected override void OnDisable()
    {
        EventManager.StopListening(EventManager.ResetSheet, LieDown);
        PutHemBack();
        Animator.Trigger(Reset);
    }

    void LieDown(Dictionary<string, object>? message)
    {
        Animator.Set(Hide, false);
        PutHemBack();
    }

    void PutHemBack() => hem.LocalPosition = _originalHemPosition;
}
