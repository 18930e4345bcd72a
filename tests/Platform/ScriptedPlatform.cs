namespace Pao.Tests;

/// <summary>A device whose answers the test decides. A question waits until <see cref="Answer"/>.</summary>
sealed class ScriptedPlatform : IPlatform
{
    readonly HashSet<Permission> allowed = [];
    readonly List<(Permission Permission, Action<bool> Answered)> questions = [];
    bool isMuted;

    public HashSet<string> InstalledApps { get; } = [];
    public List<string> LaunchedApps { get; } = [];
    public int Vibrations { get; private set; }

    public HashSet<Permission> Missing { get; } = [];

    public bool Has(Permission permission) => !Missing.Contains(permission);

    public bool IsAllowed(Permission permission) => allowed.Contains(permission);

    public void Ask(Permission permission, Action<bool> answered) => questions.Add((permission, answered));

    public void Answer(Permission permission, bool yes)
    {
        if (yes) allowed.Add(permission);
        else allowed.Remove(permission);
        var answered = questions.FindAll(question => question.Permission == permission);
        questions.RemoveAll(answered.Contains);
        foreach (var question in answered) question.Answered(yes);
    }

    public ICameras Cameras { get; set; } = new FakeCameras();

    /// <summary>What is said to the microphone, over and over; null while there is none.</summary>
    public Clip? Speech { get; set; }

    public string MicrophoneName { get; set; } = "";

    /// <summary>The one that was opened last.</summary>
    public FakeMicrophone? Ear { get; private set; }

    public IMicrophone? OpenMicrophone(string name) =>
        Ear = Speech is null || name != "" && name != MicrophoneName ? null : new FakeMicrophone(Speech);

    public bool PlaysFilms { get; set; } = true;

    public bool IsInstalled(string app) => InstalledApps.Contains(app);

    public bool Launch(string app)
    {
        if (!IsInstalled(app)) return false;
        LaunchedApps.Add(app);
        return true;
    }

    public void Vibrate() => Vibrations++;

    public bool IsOnline { get; set; } = true;

    public bool IsMuted
    {
        get => isMuted;
        set
        {
            isMuted = value;
            MutedChanged?.Invoke(value);
        }
    }

    public event Action<bool>? MutedChanged;

    public bool KeepAwake { get; set; }
    public bool IsOrientationLocked { get; set; }
    public float DotsPerInch { get; set; } = 96;
}
