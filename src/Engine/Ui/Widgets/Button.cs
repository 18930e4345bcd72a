namespace Pao.Engine;

/// <summary>Does something when it is tapped: <c>button.OnClick.Add(game, g => g.Begin())</c>.</summary>
public class Button : Selectable, IPointerClick
{
    public SceneEvent OnClick { get; } = new();

    public virtual void OnPointerClick(Gesture gesture)
    {
        if (IsInteractable && !gesture.Repeats) OnClick.Invoke();
    }
}
