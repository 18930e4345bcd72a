namespace Pao.Games.Birthday;

/// <summary>A dish. Mouths open where it is held, and it is eaten where it is let go.</summary>
public sealed class FeastFood : Draggable
{
    const float SmallestScale = 0.6f;
    const byte HalfSeen = 140;
    const int Crumbs = 14, Raised = 10, TimeOfEffect = 2;

    /// <summary>What is let go lower than this over its plate was only put back.</summary>
    const float Lifted = 1;

    public required GameController party;
    public required List<FeastDroppoint> mouths;

    public required Clip eatingSound;
    public required ParticleSystem eatingParticles;
    public List<Color> particleColors = [Color.Black];

    public required VaravFoodEffect globalEffect;
    public required List<CharacterOverride> characterOverrideEffects;

    /// <summary>The higher it is carried, the smaller it looks, until it is up here.</summary>
    public required GameObject foodScaleTrans;

    FeastDroppoint? _drop, _dropNotNulled;
    Vector3 _originalScale;
    float start;
    int order;

    SpriteRenderer Renderer => field ??= Need<SpriteRenderer>();

    /// <summary>Answers a tap with a shake: food wants to be carried.</summary>
    public void Tap()
    {
        if (!IsHeld) GameObject.ShakeRotation(12, 0.5f);
    }

    /// <summary>Whoever it was held out to last eats it.</summary>
    public void ApplyEffect() => _dropNotNulled?.Feed(this);

    public void ExitDropPoint()
    {
        if (_drop is null) return;
        _drop.character.Expression(0, false, Feeling.Calm);
        _drop = null;
        Renderer.Color = Color.White;
    }

    /// <summary>Chewed, swallowed, felt.</summary>
    public IEnumerator<Wait> EffectRoutine(FeastDroppoint mouth)
    {
        Character eater = mouth.character;
        void Chomp() => eater.Expression(0, [eatingSound], Feeling.Appetite);
        void Close() => eater.Expression(0, false, Feeling.Calm);

        Chomp();
        yield return Wait.Seconds(0.2f);
        Close();
        yield return Wait.Seconds(0.2f);
        Chomp();
        SpawnParticles(eater.Mouth.Position);
        yield return Wait.Seconds(0.2f);
        Close();
        yield return Wait.Seconds(0.1f);
        eater.Animator.Trigger("Eat");
        eater.Animator.Set("Eating", true);
        eater.Expression(0, true, Feeling.Chewing);
        yield return Wait.Seconds(0.75f);
        if (mouth.shouldBurp())
        {
            eater.Expression(1.5f, mouth.burpAudioClips, Feeling.Appetite);
            yield return Wait.Seconds(1.5f);
        }
        Affect(eater);
    }

    public VaravFoodEffect GetCorrectEffet(Character eater) =>
        characterOverrideEffects.Find(effect => effect.characterToOverride == eater) ?? globalEffect;

    public void SpawnParticles(Vector3 spawnPos)
    {
        eatingParticles.Position = spawnPos;
        eatingParticles.Colors = [.. particleColors];
        eatingParticles.Emit(Crumbs);
    }

    protected override void Awake()
    {
        base.Awake();
        _originalScale = LocalScale;
        order = Renderer.SortingOrder;
    }

    protected override void OnDragStart(Gesture gesture)
    {
        this.StopTweens();
        GameObject.LocalRotation = Quaternion.Identity;
        start = Position.Y;
        Renderer.SortingOrder = order + Raised;
    }

    protected override void OnDrag(Gesture gesture)
    {
        base.OnDrag(gesture);
        FeastDroppoint? mouth = mouths.Find(m => m.Covers(Position));
        if (mouth != _drop) ExitDropPoint();
        if (mouth is not null && _drop is null) Enter(mouth);
        foreach (Character character in party.allCharacters) character.EyesLookAt(new Vector2(Position.X, Position.Y));

        float top = foodScaleTrans.Position.Y, scale = Math.Clamp((top - Position.Y) / (top - start), SmallestScale, 1);
        LocalScale = _originalScale * new Vector3(scale, scale, 1);
    }

    protected override void OnDragEnd(Gesture gesture)
    {
        if (_drop is null && FindEater() is { } eater) Enter(eater);
        bool isEaten = _drop is not null;
        PutBack();
        if (!isEaten) return;
        GameObject.IsActive = false;
        ApplyEffect();
        FeastTray.Instance!.Close();
    }

    /// <summary>A finger that reaches for it doesn't get the open lid.</summary>
    protected override void OnEnable() => Renderer.SortingOrder = order + 1;

    /// <summary>The set may go, or the lid come down, while it is held.</summary>
    protected override void OnDisable()
    {
        if (IsHeld) PutBack();
        Renderer.SortingOrder = order;
        base.OnDisable();
    }

    /// <summary>Small hands let go on the way to the mouth: what lies on somebody is for them.</summary>
    FeastDroppoint? FindEater() => Position.Y < start + Lifted || party.GuestAt(Position) is not { } guest
        ? null
        : mouths.Find(mouth => mouth.character == guest && !mouth.IsEating);

    void Enter(FeastDroppoint mouth)
    {
        _drop = _dropNotNulled = mouth;
        mouth.character.SelectCharacter();
        mouth.character.Expression(0, true, Feeling.Appetite);
        Renderer.Color = Color.White with { A = HalfSeen };
    }

    void PutBack()
    {
        ExitDropPoint();
        foreach (Character character in party.allCharacters) character.LookAround();
        LocalScale = _originalScale;
        LocalPosition = _originalPos;
        Renderer.SortingOrder = order + 1;
    }

    void Affect(Character eater)
    {
        VaravFoodEffect effect = GetCorrectEffet(eater);
        if (effect.animation is { } animation) eater.Animator.Override(Guests.EatEffect, animation);
        eater.Animator.Set("Eating", false);
        if (effect is CharacterOverride { voiceOverAudio: { } words }) eater.Expression(TimeOfEffect, words, effect.expressions);
        else eater.Expression(TimeOfEffect, true, effect.expressions);
        if (effect.faceColor is { } color) eater.ColorFace(3, color);
        if (effect.specialParticles is not { } particles) return;
        GameObject cloud = particles.Copy(eater.Mouth);
        cloud.LocalPosition = Vector3.Zero;
        cloud.IsActive = true;
        cloud.Destroy(after: 5);
    }
}
