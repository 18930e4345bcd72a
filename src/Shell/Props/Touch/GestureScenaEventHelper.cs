namespace Pao.Shell;

/// <summary>Does everything that is bound to it when it is told to.</summary>
public sealed class GestureScenaEventHelper : Component
{
    public SceneEvent function { get; } = new();

    public void TriggerHelper() => function.Invoke();
}
