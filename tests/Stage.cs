namespace Pao.Tests;

/// <summary>
/// Plays a scene without a window, in simulated time. It is 1 December, unless <see cref="Calendar.TravelTo"/> has led elsewhere.
/// </summary>
public sealed class Stage : IDisposable
{
    public const float FrameTime = 1 / 60f;

    static Stage? playing;

    readonly List<string> errors = [];
    readonly List<ScriptedFinger> fingers = [];

    /// <param name="loadsInBackground">As in the app: play goes on while scenes are built and pictures painted.</param>
    public Stage(SceneList? scenes = null, bool loadsInBackground = false)
    {
        // A test that fails while it opens its scene can't close it.
        playing?.Close();
        playing = this;
        Chance.Seed(1);
        // Some things tell by it in which order and in which phase they act.
        EngineObject.lastId = 0;
        World = new World(scenes ?? new SceneList(), loadsInBackground);
        Log.Written += Note;
    }

    public World World { get; }

    /// <summary>A frame is over.</summary>
    public event Action? Played;

    /// <summary>What was logged as an error. A test that expects one takes it with <see cref="TakeErrors"/>.</summary>
    public IReadOnlyList<string> Errors => errors;

    /// <summary>Opens a scene that <paramref name="build"/> puts together, and wakes it.</summary>
    public static Stage Open(Action<SceneBuilder> build)
    {
        var stage = new Stage();
        stage.Load(build);
        return stage;
    }

    public static Stage Open<T>() where T : Scene, new()
    {
        var stage = new Stage(new SceneList().Add<T>());
        World.Scenes.Load(new T());
        stage.Frame();
        return stage;
    }

    public SceneLoad Load(Action<SceneBuilder> build, string path = "Assets/Test.scena", bool additive = false)
    {
        SceneLoad load = World.Scenes.Load(new TestScene(path, build), additive);
        Frame();
        return load;
    }

    public void Frame(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            World.Frame(FrameTime);
            World.EndFrame();
            Played?.Invoke();
        }
    }

    public void Wait(float seconds) => Frame((int)MathF.Ceiling(seconds / FrameTime - 0.001f));

    /// <summary>Fingers work in <see cref="Screen"/> points and play the frames that they take.</summary>
    public ScriptedFinger Finger(int number = 0)
    {
        while (fingers.Count <= number) fingers.Add(new ScriptedFinger(() => Frame(), fingers.Count));
        return fingers[number];
    }

    public void Tap(float x, float y) => Finger().Tap(new Vector2(x, y));

    public void Tap(GameObject piece) => Finger().Tap(piece);

    public void Press(float x, float y) => Finger().Press(new Vector2(x, y));

    public void MoveTo(float x, float y, float seconds = 0) => Finger().MoveTo(new Vector2(x, y), seconds);

    public void Release() => Finger().Release();

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.5f) => Finger().Drag(from, to, seconds);

    public void PressEscape()
    {
        Input.Push(Microsoft.Xna.Framework.Input.Keys.Escape, isDown: true);
        Frame();
        Input.Push(Microsoft.Xna.Framework.Input.Keys.Escape, isDown: false);
        Frame();
    }

    public string[] TakeErrors()
    {
        string[] taken = [.. errors];
        errors.Clear();
        return taken;
    }

    /// <summary>A test fails when its scene logged an error that it didn't take.</summary>
    public void Dispose()
    {
        if (playing == this) Close();
        Assert.Empty(errors);
    }

    void Close()
    {
        playing = null;
        World.Quit();
        Log.Written -= Note;
        Log.Reset();
    }

    void Note(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error) errors.Add(entry.Text);
    }

    sealed class TestScene(string path, Action<SceneBuilder> build) : Scene
    {
        public override string Path => path;

        protected override void Build(SceneBuilder scene) => build(scene);
    }
}
