namespace Pao.Games.JuiceBar;

/// <summary>A bowl that never gets empty: each touch takes a new thing out of it.</summary>
[Requires(typeof(TouchArea))]
public sealed class JuiceBarSpawner : Component, IPointerDown
{
    public required GameObject toSpawn;

    public void OnPointerDown(Gesture gesture) => Spawn(gesture);

    public void Spawn(Gesture gesture)
    {
        GameObject thing = toSpawn.Copy(at: gesture.WorldPoint(JuiceBarDragable.Depth));
        gesture.Take(thing);
        Get<AudioSource>()?.Play();
        this.PunchScale(new Vector3(0.1f, -0.1f, 0), 0.4f);
    }
}
