namespace Pao.Engine;

/// <summary>Chooses a number by moving a knob.</summary>
public sealed class Slider : HandleWidget
{
    [Copied] float value;

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>The coloured part, from the start of the line to the knob. A filled image is filled, anything else stretched.</summary>
    public RectTransform? Fill { get; set; }

    public SceneEvent<float> OnChanged { get; } = new();

    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Max);
            if (this.value == value) return;
            this.value = value;
            Show();
            if (!GameObject.IsAsleep) OnChanged.Invoke(value);
        }
    }

    protected override float Share
    {
        get => Max > Min ? (value - Min) / (Max - Min) : 0;
        set => Value = Min + value * (Max - Min);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    void Show()
    {
        if (Handle is not null) Span(Handle, IsVertical, Share, Share);
        if (Fill is null) return;
        if (Fill.Get<Image>() is { FillMethod: not FillMethod.None } image) image.FillAmount = Share;
        else Span(Fill, IsVertical, 0, Share);
    }
}
