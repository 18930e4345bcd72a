namespace Pao.Engine;

/// <summary>The running app: its scenes, its time, and what happens in a frame.</summary>
public sealed class World
{
    static World? current;

    int countedVersion = -1;

    public World(SceneList scenes, bool loadInBackground = false)
    {
        current = this;
        Memory.SetUp();
        SceneManager = new SceneManager(scenes, loadInBackground);
        Background = new BackgroundWork(loadInBackground);
    }

    public static World Current => current ?? throw new InvalidOperationException("No world is running.");

    public static SceneManager Scenes => Current.SceneManager;

    public Clock Clock { get; } = new();

    public Mixer Mixer { get; } = new();

    /// <summary>Grows with every change of who hangs where and carries what.</summary>
    internal int HierarchyVersion { get; set; }

    internal InputSystem Input { get; } = new();

    /// <summary>All that is on and that a finger can hit.</summary>
    internal HashSet<ITouchable> Touchables { get; } = [];

    internal Callbacks Callbacks { get; } = new();
    internal RoutineRunner Routines { get; } = new();
    internal DelayedCalls DelayedCalls { get; } = new();
    internal TweenRunner Tweens { get; } = new();
    internal Destruction Destruction { get; } = new();
    internal Space2D Space2D { get; } = new();
    internal Space3D Space3D { get; } = new();

    internal BackgroundWork Background { get; }

    SceneManager SceneManager { get; }

    /// <summary>One frame up to its drawing.</summary>
    public void Frame(float seconds)
    {
        Clock.Advance(seconds);
        Background.Continue();
        SceneManager.Advance();
        Uploads.Continue();
        RenderTexture.DisposeForgotten();
        Callbacks.RunStarts();
        while (Clock.TakeFixedStep())
        {
            Callbacks.FixedUpdate.Run();
            Space2D.Step(Clock.FixedStep);
            Space3D.Step(Clock.FixedStep);
            Routines.Reach(Wait.Kind.FixedStep);
        }
        Space2D.Smooth(Clock.PartOfStep);
        Space3D.Smooth(Clock.PartOfStep);
        Input.Update();
        Callbacks.Update.Run();
        Routines.Update();
        DelayedCalls.Update();
        Tweens.Update();
        Callbacks.Animate.Run();
        Callbacks.Simulate.Run();
        Callbacks.LateUpdate.Run();
        ScrollDepth.PlaceAll();
        Canvas.PlaceAll();
        Mixer.Update(Clock.UnscaledDelta);
    }

    /// <summary>What follows once the frame has been drawn.</summary>
    public void EndFrame()
    {
        Callbacks.AfterRender.Run();
        Routines.Reach(Wait.Kind.EndOfFrame);
        Destruction.Run();
    }

    /// <summary>The window was hidden or left, or is back.</summary>
    public void Pause(bool paused)
    {
        if (paused) Input.LetGo();
        Tell(paused ? Component.Calls.OnApplicationPause : Component.Calls.OnApplicationResume, "OnApplicationPause");
        Mixer.IsPaused = paused;
        if (paused) Preferences.Flush();
    }

    /// <summary>The app wants to end: whoever runs the world closes it after this frame.</summary>
    public bool IsQuitRequested { get; private set; }

    public void RequestQuit() => IsQuitRequested = true;

    public void Quit()
    {
        Tell(Component.Calls.OnApplicationQuit, "OnApplicationQuit");
        Background.Finish();
        SceneManager.FreeAll();
        Background.Finish(); // What the scenes saved in their last moment.
        Space3D.Close();
        Preferences.Close();
    }

    /// <summary>What the active scene changed about time, physics and loudness ends with it.</summary>
    internal void ResetRules()
    {
        Clock.ResetRules();
        Space2D.ResetRules();
        Space3D.ResetRules();
        Mixer.Volume = 1;
    }

    /// <summary>Numbers all objects, parents first, if anything moved in the hierarchy since.</summary>
    internal void CountHierarchy()
    {
        if (countedVersion == HierarchyVersion) return;
        countedVersion = HierarchyVersion;
        int next = 0;
        foreach (GameObject root in SceneManager.Roots()) Count(root);

        void Count(GameObject o)
        {
            o.HierarchyIndex = next++;
            foreach (GameObject child in o.ChildList) Count(child);
        }
    }

    void Tell(Action<Component> call, string what)
    {
        foreach (Component component in SceneManager.FindAll<Component>())
            Lifecycle.Guard(call, component, what);
    }
}
