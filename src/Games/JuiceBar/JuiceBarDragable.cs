namespace Pao.Games.JuiceBar;

/// <summary>Something that lies about in the bar. Where there are too many, the oldest goes that nobody carries.</summary>
[Requires(typeof(PolygonCollider2D))]
public abstract class JuiceBarDragable : Physics2dDrag
{
    /// <summary>From the camera: in front of the bar and its guests.</summary>
    public const int Depth = 3;

    const float Hop = 3.5f;

    public Clip? tap;

    protected JuiceBarController jbc = null!;

    protected override int touchToWorldPointOffset => Depth;

    public void Jump()
    {
        Sound.Play(tap);
        Body.Velocity = new Vector2(0, Hop);
    }

    /// <summary>From within the floor or a wall it could fall for ever.</summary>
    public override void On_DragEnd(Gesture gesture)
    {
        base.On_DragEnd(gesture);
        RectF self = Collider.Bounds, inside = JuiceBarGameScene.Inside;
        Position += new Vector3(Vector2.Clamp(self.Min, inside.Min, inside.Max - self.Size) - self.Min, 0);
    }

    protected override void Awake()
    {
        jbc = JuiceBarController.instance!;
        List<GameObject?> things = jbc.dragablesInScene;
        things.RemoveAll(thing => thing == null);
        things.Add(GameObject);
        if (things.Count <= jbc.maxDragableObjects) return;
        int first = things.FindIndex(thing => !thing!.Need<JuiceBarDragable>().dragging);
        GameObject oldest = things[first]!;
        things[first] = null;
        oldest.Need<JuiceBarDragable>().DestroyMe();
        Log.Info("Too many dragables, removing first in list");
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (dragging || !other.Name.Contains("Trash")) return;
        other.Get<AudioSource>()?.Play();
        other.GameObject.GetInParents<Prop>()?.Tap();
        DestroyMe();
    }
}
