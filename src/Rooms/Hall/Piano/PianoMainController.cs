/*
 * Plays piano keys under several fingers at once and moves the key down and up with them. Touch
 * events come in as start, held and up; Press and Release do the work on the PianoController of
 * the key. Two maps and each key's myFingerIndex record who holds what, and they must change
 * together. Sliding from key to key works only once some key has been pressed by a direct touch.
 * When a finger lifts and no other holds a key, everything is reset.
 */
namespace Pao.Rooms.Hall;

/// <summary>A piano for many fingers. Each plays the key that it comes to, and lets go of the one before.</summary>
public sealed class PianoMainController : Component, IHearsTouches
{
    public required List<GameObject> keys;

    /// <summary>
    /// Also serves as the list of what counts as a key: FindKey turns away objects that aren't in
    /// it.
    /// </summary>
    readonly Dictionary<GameObject, bool> keyIsTouched = [];
    /// <summary>
    /// A finger that is missing here or has null holds no key.
    /// </summary>
    readonly Dictionary<int, GameObject?> keysPerFinger = [];

    /// <summary>From the first key that is pressed until the last finger leaves.</summary>
    public bool pianoIsActive { get; private set; }

    protected override void Awake() => BuildDictionary();

    protected override void OnDisable()
    {
        ResetKeys();
        pianoIsActive = false;
    }

    void BuildDictionary()
    {
        foreach (GameObject key in keys) keyIsTouched[key] = false;
    }

    void IHearsTouches.OnTouchStart(Gesture gesture) => OnPianoTouchStart(gesture);

    void IHearsTouches.OnTouchHeld(Gesture gesture) => OnPianoTouchDown(gesture);

    void IHearsTouches.OnTouchUp(Gesture gesture) => OnPianoTouchUp(gesture);

    void OnPianoTouchStart(Gesture gesture)
    {
        if (FindKey(gesture.Picked) is not { } key) return;
        // The finger isn't recorded, so the key stays with its first holder and comes up when that
        // one leaves.
        if (keyIsTouched[key]) key.Need<PianoController>().PlayClip(); // Another finger holds it down.
        else Press(key, gesture.Finger);
    }

    void OnPianoTouchDown(Gesture gesture)
    {
        if (!pianoIsActive) return;
        GameObject? key = FindKey(gesture.UnderFinger);
        // A key held by another finger isn't new: this finger lets go of its old key but doesn't
        // take over the other.
        bool isNew = key is not null && !keyIsTouched[key];
        if (isNew) Press(key!, gesture.Finger);
        foreach (GameObject other in keys)
        {
            // Skips the key under the finger, keys that are up, and keys of other fingers. Sliding
            // from c4 to d4 thus presses d4 first and then releases only c4.
            if (ReferenceEquals(other, key) || !keyIsTouched[other] || other.Need<PianoController>().myFingerIndex != gesture.Finger)
                continue;
            Release(other);
            // After a new press the entry already names the new key, and clearing it would leave
            // that key down when the finger lifts.
            if (!isNew) keysPerFinger[gesture.Finger] = null;
        }
    }

    void OnPianoTouchUp(Gesture gesture)
    {
        if (!pianoIsActive) return;
        if (keysPerFinger.GetValueOrDefault(gesture.Finger) is { } key)
        {
            Release(key);
            keysPerFinger[gesture.Finger] = null;
        }
        if (!CheckTouches()) return;
        ResetKeys();
        pianoIsActive = false;
    }

    GameObject? FindKey(GameObject? touched) => touched is not null && keyIsTouched.ContainsKey(touched) ? touched : null;

    /// <summary>Whether no finger holds a key.</summary>
    bool CheckTouches()
    {
        foreach (GameObject? key in keysPerFinger.Values)
            if (key is not null)
                return false;
        return true;
    }

    void ResetKeys()
    {
        // Releases keys that are up as well, which does no harm: KeyUp only puts them back at
        // their resting place.
        foreach (GameObject key in keys) Release(key);
        keysPerFinger.Clear();
    }

    void Press(GameObject key, int finger)
    {
        PianoController controller = key.Need<PianoController>();
        keysPerFinger[finger] = key;
        controller.myFingerIndex = finger;
        keyIsTouched[key] = true;
        controller.KeyDown();
        controller.PlayClip();
        pianoIsActive = true;
    }

    void Release(GameObject key)
    {
        PianoController controller = key.Need<PianoController>();
        controller.myFingerIndex = -1;
        controller.KeyUp();
        keyIsTouched[key] = false;
    }
}
