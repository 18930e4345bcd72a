namespace Pao.Games.PhotoBooth;

/// <summary>A sticker on the picture: one finger moves it, two turn it and change its size. Beside the picture it falls off.</summary>
[Requires(typeof(TouchArea))]
public sealed class TwistPinchDrag : Component, IPointerDown, IDrag, IEndDrag, IHearsTouches
{
    /// <summary>So many screen points between two fingers make it as much larger as it was drawn.</summary>
    const float PointsPerSize = 300;

    const float Smallest = 0.5f;
    const int LowestOrder = 3;

    /// <summary>How wide the picture's frame is. What lies on it still reaches into the picture.</summary>
    const float Frame = 0.45f;

    public required SpriteRenderer picture;
    public required Clip touch, fall;

    /// <summary>Until somebody touches it, it comes along also when a hand has pulled it out with two fingers.</summary>
    bool isNew;

    /// <summary>It has just been pulled out of the tray.</summary>
    public void ComeTo(Gesture gesture) => (Position, isNew) = (gesture.WorldPoint(-Camera.Main!.Position.Z), true);

    /// <summary>A finger has left it there: on the picture it stays, also when fingers that enlarged it slid off the picture.</summary>
    public void LetGo(Gesture gesture)
    {
        if (IsOnPicture(Position) || IsOnPicture(gesture.WorldPoint(-Camera.Main!.Position.Z))) return;
        Sound.Play(fall);
        Enabled = false;
        GameObject.Tag = "";
        GameObject.RotateBy(160, 0.7f, Ease.Linear);
        GameObject.MoveTo(Axis.Y, -9, 0.7f, Ease.InBack).Then(() => GameObject.Destroy());
    }

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        isNew = false;
        ComeToFront();
        Sound.Play(touch);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (isNew || !gesture.IsPaired) Position += new Vector3(gesture.Delta / Screen.UnitsPerWorldUnit, 0);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (Enabled) LetGo(gesture);
    }

    protected override void Start() => ComeToFront();

    bool IsOnPicture(Vector3 place)
    {
        BoundingBox area = picture.Bounds;
        return place.X > area.Min.X - Frame && place.X < area.Max.X + Frame && place.Y > area.Min.Y - Frame;
    }

    void ComeToFront() => Need<SpriteRenderer>().SortingOrder = World.Scenes.FindAllTagged(GameObject.Tag)
        .Where(other => other != GameObject)
        .Select(other => other.Need<SpriteRenderer>().SortingOrder + 1)
        .Append(LowestOrder).Max();

    void IHearsTouches.OnTwist(Gesture gesture)
    {
        if (gesture.Picked == GameObject) GameObject.LocalAngle += gesture.Twist;
    }

    void IHearsTouches.OnPinch(Gesture gesture)
    {
        if (gesture.Picked != GameObject) return;
        GameObject.StopTweens();
        LocalScale = new Vector3(Math.Max(Smallest, LocalScale.X + gesture.Pinch / PointsPerSize));
    }
}
