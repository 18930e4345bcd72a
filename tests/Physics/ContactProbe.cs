/*
 * Logs each 2D trigger and collision callback as short text, with + for entering, = for staying in
 * and - for leaving a trigger, until Take hands the log over.
 */
namespace Pao.Tests;

/// <summary>Writes down what physics tells it.</summary>
sealed class ContactProbe : Component
{
    /// <summary>
    /// Shared by all probes, so the order of events across objects shows; untaken notes turn up in
    /// the next Take.
    /// </summary>
    public static readonly List<string> Notes = [];

    public Collision2D? LastHit { get; private set; }

    protected override void OnTriggerEnter2D(Collider2D other) => Notes.Add($"{Name}+{other.GameObject.Name}");

    protected override void OnTriggerStay2D(Collider2D other) => Notes.Add($"{Name}={other.GameObject.Name}");

    protected override void OnTriggerExit2D(Collider2D other) => Notes.Add($"{Name}-{other.GameObject.Name}");

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        LastHit = collision;
        Notes.Add($"{Name} hits {collision.Other.GameObject.Name}");
    }

    protected override void OnCollisionExit2D(Collision2D collision) => Notes.Add($"{Name} leaves {collision.Other.GameObject.Name}");

    public static string Take()
    {
        string notes = string.Join(", ", Notes);
        Notes.Clear();
        return notes;
    }
}
