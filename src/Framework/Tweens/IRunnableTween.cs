/*
 * Lets a caller start a tween without knowing its kind.
 */
namespace Mox.Kaprio.TweenIT;

public interface IRunnableTween
{
    void Run();
}
