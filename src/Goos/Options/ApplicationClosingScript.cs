namespace Pao.Goos;

/// <summary>Grown-ups leave the whole app here.</summary>
public sealed class ApplicationClosingScript : Component
{
    public void ApplicationQuit() => World.Current.RequestQuit();
}
