namespace Pao.Games.Band;

/// <summary>Plays what was put into their hands. A tap pauses, a drag takes the instrument away.</summary>
public sealed class MusicianManager : Component, IPointerClick, IBeginDrag, IDrag, ITakesEachFinger
{
    public const int Nothing = -1;

    /// <summary>From 1 to 3.</summary>
    public int id;

    public int myInstrumentId = Nothing;

    public required BandGameManager band;
    public required Character character;

    /// <summary>The instrument in their hands, and the bow that goes with one of them.</summary>
    public required SpriteRenderer held;
    public required GameObject bow;

    public required List<Sprite> instruments;

    /// <summary>The fingers that slide on them and haven't gone away yet.</summary>
    readonly HashSet<int> takers = [];

    public Animator Animator => character.Animator;

    /// <param name="time">Of the song, so that they move to its beat.</param>
    public void Hold(int instrument, float time)
    {
        myInstrumentId = instrument;
        held.Sprite = instruments[instrument];
        bow.IsActive = instrument == Playing.Violin;
        Animator.Speed = 1;
        Animator.Play(Playing.States[instrument], 0, time % Playing.Length / Playing.Length);
        character.face.Show(Feeling.Joy);
    }

    public void LayDown()
    {
        myInstrumentId = Nothing;
        held.Sprite = null;
        bow.IsActive = false;
        Animator.Speed = 1;
        Animator.Play(Playing.Idle, 0.2f);
        character.face.Show(Feeling.Calm);
    }

    public void Greet() => character.Say(Line.Hello);

    public void OnPointerClick(Gesture gesture)
    {
        if (!gesture.HasLeft && !gesture.Repeats) band.MusicianTouch(this);
    }

    public void OnBeginDrag(Gesture gesture) => takers.Add(gesture.Finger);

    /// <summary>A tap may slide a little: only a finger that really goes away takes along what there was.</summary>
    public void OnDrag(Gesture gesture)
    {
        if (gesture.HasLeft && takers.Remove(gesture.Finger)) band.MusicianDrag(this, gesture);
    }
}
