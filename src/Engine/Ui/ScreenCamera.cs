namespace Pao.Engine;

/// <summary>
/// Shows the canvases of the screen over all other cameras, while there are any. No scene holds it, so no search finds it.
/// </summary>
static class ScreenCamera
{
    public static Camera? Current { get; private set; }

    public static void Switch(bool on)
    {
        if (on == Current is not null) return;
        if (!on)
        {
            Current!.GameObject.DestroyNow();
            Current = null;
            return;
        }
        using (SceneAssembly.Begin(new EmptyScene("Screen")))
            Current = new GameObject("Screen camera") { LocalPosition = new Vector3(Screen.Size / 2, -1000) }.Add(new Camera
            {
                ShowsScreenCanvases = true,
                OrthographicSize = Screen.Height / 2,
                Far = 2000,
                Depth = float.MaxValue,
            });
        Lifecycle.WakeTree(Current.GameObject);
    }
}
