namespace Pao.Games.Flight;

/// <summary>Lets others find the button that begins a new flight.</summary>
public sealed class FlappingRestartButtonController : Component
{
    public static FlappingRestartButtonController? _instance;

    protected override void Awake()
    {
        if (_instance == null) _instance = this;
    }
}
