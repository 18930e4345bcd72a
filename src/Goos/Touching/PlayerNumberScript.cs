namespace Pao.Goos;

/// <summary>
/// An arrow over the goo that a finger holds, in that finger's colour. It comes when several play together, so that everybody sees who
/// holds whom.
/// </summary>
public sealed class PlayerNumberScript : Component
{
    const float arrowSpeed = 1.5f, Over = 1.95f;

    /// <summary>Nearer to the picture's upper edge it points up from below.</summary>
    const float Room = 1.2f;

    static readonly Color[] colors = [new(0xDE, 0x5B, 0x47), new(0x41, 0x70, 0x9B), new(0xF6, 0xB8, 0x4B), new(0x74, 0xA2, 0x58)];

    public required SimpleTouchManager manager;
    public required TouchGrabberScript grabber;
    public required GameObject tag, arrow;

    float step;

    internal static void Build(SceneBuilder scene, SimpleTouchManager manager)
    {
        string drawing = AppFiles.PathOf("Goos", "Touching", "player.svg");
        foreach (TouchGrabberScript grabber in manager.grabbers)
        {
            GameObject tag = scene.Draw(drawing).GameObject, arrow = tag.Find("arrow")!;
            arrow.Need<SpriteRenderer>().Color = colors[grabber.number % colors.Length];
            Label name = scene.Number(tag, Vector3.Zero, 52);
            (name.Text, name.Outline) = ($"P{grabber.number + 1}", 6);
            tag.IsActive = false;
            grabber.GameObject.Add(new PlayerNumberScript
            {
                manager = manager,
                grabber = grabber,
                tag = tag,
                arrow = arrow,
            });
        }
    }

    protected override void LateUpdate()
    {
        bool isSeen = grabber.targetObject != null && manager.grabbers.Count(other => other.targetObject != null) > 1;
        if (isSeen) Follow(grabber.targetObject!.Position);
        if (isSeen == tag.IsActive) return;
        tag.IsActive = isSeen;
        step = 0;
        if (isSeen) tag.Position = grabber.Position;
    }

    void Follow(Vector3 goo)
    {
        Camera view = Camera.Main!;
        bool isBelow = goo.Y + Over + Room > view.Position.Y + view.OrthographicSize;
        step += Time.Delta;
        tag.Position = Vector3.Lerp(tag.Position, goo + new Vector3(0, isBelow ? -Over : Over, 0), Math.Min(1, step * arrowSpeed));
        arrow.LocalScale = new Vector3(1, isBelow ? -1 : 1, 1);
    }
}
