namespace Pao.Shell.Games;

/// <summary>
/// Counts a game's seconds down: a mouse eats its way round a pie, and the empty plate turns red towards the end.
/// <code>
/// FillingClock clock = FillingClock.Build(scene, c => c.gameTime = 60);
/// clock.Position = new Vector3(7.5f, 3.5f, 0);
/// kit.OnSeen.Add(clock, c => c.StartClock());       // and the game is over once clock.CurrentGameTime &lt;= 0
/// </code>
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class FillingClock : Component
{
    public required GameObject fillingFstHalf, fillingSndHalf, hand;

    /// <summary>From how many seconds on the running-out sound may play; 0 is always.</summary>
    public int audioAtTimeLeft;

    public required Clip timeRunningOutSound, timeoutSound;

    /// <summary>In seconds.</summary>
    public float gameTime = 60;

    /// <summary>The colours of what has been eaten, from the end of the time to its beginning.</summary>
    public required Color[] filling;

    public bool startClockAtStart, resetAtEnd;

    float degToTurnArea, currentGameTime;
    Routine? countdown;

    AudioSource Audio => field ??= Need<AudioSource>();

    public float GameTime { get => gameTime; set => gameTime = value; }

    /// <summary>The seconds left; -1 once the time is out.</summary>
    public float CurrentGameTime { get => currentGameTime; set => currentGameTime = value; }

    /// <summary>The drawn clock, 6 units high, with its sounds.</summary>
    public static FillingClock Build(SceneBuilder scene, Action<FillingClock>? setUp = null)
    {
        string folder = AppFiles.PathOf("Shell", "Games", "Clock");
        Artwork sheet = scene.Draw(Path.Combine(folder, "clock.svg"), scene.Add("clock"));
        FillingClock clock = sheet.Piece("clock").Add(new FillingClock
        {
            fillingFstHalf = sheet.Piece("first-half"),
            fillingSndHalf = sheet.Piece("second-half"),
            hand = sheet.Piece("hand"),
            timeRunningOutSound = Load("nibble"),
            timeoutSound = Load("burp"),
            audioAtTimeLeft = 10,
            filling = [new(222, 91, 71), new(238, 157, 152), Color.White, Color.White],
        }, setUp);
        clock.fillingSndHalf.IsActive = false;
        var mouse = sheet.GameObject.Add(new PieMouse
        {
            clock = clock,
            eating = sheet.Piece("mouse"),
            full = sheet.Piece("mouse-full"),
            squeak = Load("nibble"),
        });
        sheet.GameObject.OnTap(mouse, m => m.Tap());
        return clock;

        Clip Load(string sound) => Clip.Load(Path.Combine(folder, "sounds", sound + ".ogg"));
    }

    /// <summary>Begins anew, also in the middle of a game.</summary>
    public void StartClock()
    {
        Reset();
        (degToTurnArea, currentGameTime) = (360 / gameTime, gameTime);
        countdown?.Stop();
        countdown = StartRoutine(CountDown());
    }

    public void Reset()
    {
        fillingFstHalf.LocalRotation = Quaternion.Identity;
        fillingSndHalf.LocalRotation = Angles.Euler(-0.005f, 0, -180);
        fillingSndHalf.IsActive = false;
    }

    protected override void Start()
    {
        if (startClockAtStart) StartClock();
    }

    IEnumerator<Wait> CountDown()
    {
        for (bool isRunning = true; isRunning; currentGameTime--)
        {
            Draw();
            yield return Wait.Seconds(1);
            if (currentGameTime > 0) continue;
            isRunning = false;
            Audio.Stop();
            Audio.PlayOneShot(timeoutSound);
            if (resetAtEnd) Reset();
        }
    }

    void Draw()
    {
        Color color = filling.At(currentGameTime / gameTime);
        foreach (GameObject half in (GameObject[])[fillingFstHalf, fillingSndHalf])
            if (half.Get<IColored>() is { } picture) picture.Color = color;

        float degrees = currentGameTime * degToTurnArea;
        hand.LocalRotation = Angles.AroundZ(degrees);
        fillingFstHalf.LocalRotation = Angles.AroundZ(Math.Max(180, degrees));
        fillingSndHalf.IsActive = degrees < 180;
        if (fillingSndHalf.IsActive) fillingSndHalf.LocalRotation = hand.LocalRotation;

        bool isRunningOut = currentGameTime >= 0 && (audioAtTimeLeft == 0 || currentGameTime <= audioAtTimeLeft);
        if (isRunningOut && !Audio.IsPlaying) Audio.PlayOneShot(timeRunningOutSound);
    }
}
