namespace Pao.Engine;

/// <summary>Shows which part of a longer thing is in view, and moves it. A <see cref="ScrollView"/> can be tied to it.</summary>
public sealed class Scrollbar : HandleWidget
{
    [Copied] float value, size = 0.2f;

    /// <summary>From 0 (left or bottom) to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value) return;
            this.value = value;
            Show();
            if (!GameObject.IsAsleep) OnChanged.Invoke(value);
        }
    }

    /// <summary>The part that is in view, and so the handle's length.</summary>
    public float Size
    {
        get => size;
        set
        {
            size = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    public SceneEvent<float> OnChanged { get; } = new();

    protected override float Share { get => Value; set => Value = value; }

    protected override float HandleShare => size;

    protected override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    void Show()
    {
        if (Handle is not null) Span(Handle, IsVertical, value * (1 - size), value * (1 - size) + size);
    }
}
