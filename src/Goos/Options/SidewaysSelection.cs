namespace Pao.Goos;

/// <summary>Shows one of several texts. Arrows beside it lead to the one before and the next.</summary>
public sealed class SidewaysSelection : Component
{
    public required string[] options;
    public required Label label;

    public SceneEvent<int> OnValueChanged { get; } = new();

    /// <summary>Beyond the ends nothing changes, unless it loops.</summary>
    public int value
    {
        get;
        set
        {
            int wanted = loopOptions ? (value + options.Length) % options.Length : Math.Clamp(value, 0, options.Length - 1);
            if (wanted == field) return;
            field = wanted;
            label.Text = options[wanted];
            OnValueChanged.Invoke(wanted);
        }
    }

    public void MoveLeft() => value--;

    public void MoveRight() => value++;

    protected override void Start() => label.Text = options[value];

    // No scene sets this.

    /// <summary>After the last one comes the first.</summary>
    public bool loopOptions;
}
