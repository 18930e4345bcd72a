/*
 * Turns the calls a component receives into notes such as "chair awake", in one static list that
 * tests read and empty with Take.
 */
namespace Pao.Tests;

/// <summary>Writes down what happens to it.</summary>
sealed class Probe : Component
{
    public static readonly List<string> Notes = [];

    public Action<Probe>? onEnable, onUpdate, onDestroy;

    protected override void Awake() => Note("awake", null);
    protected override void OnEnable() => Note("enable", onEnable);
    protected override void Start() => Note("start", null);
    protected override void Update() => Note("update", onUpdate);
    protected override void OnDisable() => Note("disable", null);
    protected override void OnDestroy() => Note("destroy", onDestroy);

    /// <summary>
    /// Writes the note before it runs the callback, so whatever the callback sets off is noted
    /// after its cause.
    /// </summary>
    void Note(string what, Action<Probe>? then)
    {
        Notes.Add($"{Name} {what}");
        then?.Invoke(this);
    }

    /// <summary>
    /// Empties the list as it reads, so each call returns only what came since the last.
    /// </summary>
    public static string Take()
    {
        string notes = string.Join(", ", Notes);
        Notes.Clear();
        return notes;
    }
}
