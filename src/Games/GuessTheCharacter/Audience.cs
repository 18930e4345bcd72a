/*
 * Seats a small copy of each unveiled guest and holds a party once four are there. The guest is
 * noted when the sheet is pulled away, but seated at ResetSheet, when the machine has taken them
 * back. The fourth one starts Sing, which brings in the others and taps each copy in turn. After
 * that, BeginAnew clears the row at a tap on the machine.
 */
namespace Pao.Games.GuessTheCharacter;

/// <summary>Who has been unveiled looks on from a box above. When it is nearly full, the others come too, and all sing.</summary>
public sealed class Audience : Component
{
    /// <summary>So many different guests make the party.</summary>
    const int Enough = 4;

    const float Size = 0.45f, Pause = 0.3f;

    public required GameKit kit;
    public required GuessTheCharacterController machine;
    public required Pao.Shell.Characters.Character host;
    public required Clip lastWord;

    readonly List<GameObject> seated = [];
    Character? coming;

    public bool IsSinging { get; private set; }

    /// <summary>
    /// Finds the original by the copy's data, which compares by value, since it is a record.
    /// </summary>
    public void NoteRevealed() => coming = machine.characters.Find(c => c.CharacterData == machine.CharacterData);

    /// <summary>After the party, the next one who comes out begins a new evening.</summary>
    public void BeginAnew()
    {
        if (!kit.IsOver || IsSinging) return;
        kit.Choose();
        foreach (GameObject guest in seated) guest.Destroy();
        seated.Clear();
    }

    protected override void OnEnable() => EventManager.StartListening(EventManager.ResetSheet, Seat);

    protected override void OnDisable() => EventManager.StopListening(EventManager.ResetSheet, Seat);

    void Seat(Dictionary<string, object>? message)
    {
        // Nobody is noted if the guest was put away before the sheet came off.
        if (coming is not { } guest) return;
        coming = null;
        if (IsSeated(guest)) return;
        Seat(guest);
        kit.Praise(seated[^1].Position);
        if (seated.Count < Enough) return;
        kit.Celebrate();
        StartRoutine(Sing());
    }

    void Seat(Character guest)
    {
        GameObject copy = guest.GameObject.Copy(GameObject);
        copy.Name = guest.GameObject.Name;
        float middle = (machine.characters.Count - 1) / 2f;
        // A seat belongs to a guest, not to the order of arrival: with six, the middle is 2.5 and
        // the ends are at -3.55 and 3.55.
        copy.LocalPosition = new Vector3((machine.characters.IndexOf(guest) - middle) * 1.42f, -0.33f, 0);
        copy.LocalScale = new Vector3(Size);
        copy.ScaleFrom(0, 0.6f, Ease.OutBack);
        seated.Add(copy);
    }

    IEnumerator<Wait> Sing()
    {
        IsSinging = true;
        yield return Wait.Seconds(1);
        foreach (Character late in machine.characters.FindAll(c => !IsSeated(c)))
        {
            Seat(late);
            yield return Wait.Seconds(Pause);
        }
        // The row mustn't change during these waits; BeginAnew keeps to that by doing nothing
        // while IsSinging.
        foreach (GameObject guest in seated)
        {
            guest.Need<AnimationTrigger>().OnTap();
            yield return Wait.Seconds(Pause);
        }
        yield return Wait.Seconds(1);
        host.Cheer();
        host.Say(lastWord);
        IsSinging = false;
    }

    bool IsSeated(Character guest) => seated.Exists(one => one.Name == guest.GameObject.Name);
}
