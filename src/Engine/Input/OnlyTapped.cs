namespace Pao.Engine;

/// <summary>
/// On real buttons or around them: who slides off one has changed their mind. So it is with all that is fixed to the screen on a canvas.
/// Anything else is tapped by a pull, too: see <see cref="TouchEvents"/>.
/// </summary>
public sealed class OnlyTapped : Component
{
    internal static bool Holds(GameObject thing) =>
        thing.GetInParents<OnlyTapped>() is not null || thing.GetInParents<Canvas>()?.Root.Kind == CanvasKind.Screen;
}
