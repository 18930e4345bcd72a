using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>
/// Somebody who looks over the edge of the paper and follows the line with nose and eyes. Never in the way, and never a word.
/// </summary>
public sealed class Onlooker : Component
{
    /// <summary>World units: how far it ducks, and how near a finger may draw.</summary>
    const float Down = 2.6f, Room = 3;

    /// <summary>Seconds of drawing that deserve a smile.</summary>
    const float Worth = 0.7f;

    public required Character friend;

    /// <summary>What a finger touches to pat it.</summary>
    public required GameObject pane;

    public required PiirtoMainLogic tool;

    float drawn, height;
    bool isDown;

    internal static void Invite(SceneBuilder scene, DeskParts parts, PiirtoMainLogic tool, Clip? heartSound)
    {
        GameObject place = scene.Add("onlooker"), seat = scene.Add("seat", place), hearts = scene.Add("hearts", place);
        place.LocalPosition = new Vector3(5.6f, -6.95f, -2);
        place.LocalScale = new Vector3(0.8f);
        Character nuli = scene.Character("nuli", seat);
        hearts.LocalPosition = new Vector3(0, 3.9f, 0);
        GameObject heart = scene.Add("heart", hearts);
        heart.IsActive = false;
        heart.Add(new SpriteRenderer { Sprite = scene.Sprite("menus.svg", "heart") });

        var mascot = seat.Add(new DrawingToolVimpeAnim { heartAnimation = hearts });
        DrawingToolVimpeAnim.Teach(seat.Need<Animator>(), hearts.Add<Animator>());
        seat.Need<AudioSource>().Clip = heartSound;
        GameObject pane = parts.Add("pat", new(1520, 80));
        pane.Rect!.Size = new Vector2(200, 180);
        pane.Add<TouchPane>();
        pane.OnPress(mascot, m => m.OnTouchStart());
        place.Add(new Onlooker { friend = nuli, pane = pane, tool = tool });
    }

    protected override void Start() => height = LocalPosition.Y;

    protected override void Update()
    {
        bool mustDuck = !tool.drawingCanvas.Need<Canvas>().Enabled || tool.drawing && IsFingerNear();
        if (mustDuck != isDown)
        {
            isDown = mustDuck;
            pane.IsActive = !isDown;
            this.MoveTo(Axis.Y, isDown ? height - Down : height, isDown ? 0.25f : 0.6f, isDown ? Ease.OutQuad : Ease.OutBack);
        }
        if (tool.drawing) drawn += Time.Delta;
        else
        {
            if (drawn > Worth) friend.Show(Feeling.Joy, 1.2f);
            drawn = 0;
        }
    }

    bool IsFingerNear()
    {
        var here = new Vector2(Position.X, -Screen.Height / Screen.UnitsPerWorldUnit / 2);
        foreach (Touch touch in Input.Touches)
            if (Vector2.Distance((touch.Position - Screen.Size / 2) / Screen.UnitsPerWorldUnit, here) < Room)
                return true;
        return false;
    }
}
