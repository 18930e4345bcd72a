namespace Pao.Games.MatchThree;

/// <summary>A cell of the board. This half says how it is touched; the other finds and clears lines.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(BoxCollider2D))]
public sealed partial class Match3Tile : Component
{
    const float SwapTime = 0.25f, TimeToSee = 0.5f;

    /// <summary>How far a finger must have gone before the neighbour lights up, and how straight.</summary>
    const float FarEnough = 1, Slant = 0.5f;

    /// <summary>How far a picture leans after a finger.</summary>
    const float Reach = 0.45f;

    /// <summary>The pitch at which a ware is put back.</summary>
    const float Back = 0.75f;

    public static readonly Color selectedColor = new(0.5f, 0.5f, 0.5f, 1f);

    /// <summary>Only one is selected at a time.</summary>
    public static Match3Tile? previousSelected;

    public required Clip pickSound, swapSound, matchSound, wrongMoveSound;

    /// <summary>Shows the picture, in front of the cell.</summary>
    public required SpriteRenderer render;

    public required Animator anim;
    public bool isSelected;

    SpriteRenderer Cell => field ??= Need<SpriteRenderer>();
    AudioSource Audio => field ??= Need<AudioSource>();

    static Match3Manager Board => Match3Manager.instance;

    public Sprite? Picture { get => render.Sprite; set => render.Sprite = value; }

    public bool IsEmpty => Picture is null;

    /// <summary>In the top row, new pictures wait out of sight.</summary>
    public bool IsSeen => place.Y < Board.tiles.Height - 1;

    /// <summary>Once the last move is made, nothing may delay the end.</summary>
    bool IsReady => !IsEmpty && !Board.IsShifting && Board.gameMode.value > 0;

    /// <summary>None when it has no such one.</summary>
    public Animation? GetAnimationClip(string name) => anim.FindAnimation(name);

    public void Select()
    {
        isSelected = true;
        Cell.Color = selectedColor;
        previousSelected = this;
    }

    public void Deselect()
    {
        isSelected = false;
        Cell.Color = Color.White;
        previousSelected = null;
    }

    public void OnTouchStart()
    {
        if (!IsReady) return;
        if (isSelected)
        {
            Sound(pickSound, Back);
            Deselect();
            return;
        }
        if (previousSelected != null)
        {
            Match3Tile first = previousSelected!;
            bool isNeighbour = place.IsBeside(first.place);
            if (isNeighbour && MatchesWith(first))
            {
                Swap(first);
                return;
            }
            first.Deselect();
            Sound(wrongMoveSound);
            if (isNeighbour) Refuse(first);
        }
        else Sound(pickSound);
        Select();
        render.PunchScale(0.14f, 0.4f);
    }

    public void OnSwipeStart(Gesture gesture)
    {
        if (!IsReady) return;
        Sound(pickSound);
        Select();
    }

    /// <summary>Leans after the finger, and lights up the neighbour that it points at.</summary>
    public void OnSwipe(Gesture gesture)
    {
        if (!IsReady) return;
        Vector3 point = gesture.WorldPoint(Camera.Main!.DistanceTo(Position)) - Position;
        Vector2 way = new(point.X, point.Y);
        render.LocalPosition = point * (Reach / MathF.Max(point.Length(), 2 * Reach));
        if (GetAdjacent(way) is not { } neighbour) return;
        foreach (Match3Tile? other in GetAllAdjacentTiles())
            if (other is not null)
                other.Cell.Color = Color.White;
        if (way.Length() > FarEnough && MathF.Min(MathF.Abs(way.X), MathF.Abs(way.Y)) <= Slant * way.Length())
            neighbour.Cell.Color = selectedColor;
    }

    public void LetGo() => Rest(Vector3.Zero);

    public void OnSwipeEnd(Gesture gesture)
    {
        // Another child may have taken a tile meanwhile.
        Board.DeselectAll();
        if (GetAdjacent(gesture.Swipe) is { } neighbour)
        {
            Select();
            neighbour.OnTouchStart();
        }
        Board.DeselectAll();
    }

    /// <summary>Lets a child see the swap, then clears its lines and lets the board come to rest.</summary>
    public IEnumerator<Wait> CompleteMatch(Match3Tile other)
    {
        Board.IsShifting = true;
        Board.DeselectAll();
        yield return Wait.Seconds(TimeToSee);
        other.ClearAllMatches();
        ClearAllMatches();
        Board.StartRoutine(Board.FindNullTiles());
    }

    /// <summary>Its new picture comes from the cell above.</summary>
    public void Fall(float seconds) => Glide(new Vector3(0, Cell.Sprite!.Size.Y, 0), seconds, Ease.Linear);

    public void Land() => render.PunchScale(new Vector3(0.08f, -0.14f, 0), 0.35f);

    public void PopUp(float delay)
    {
        render.LocalScale = Vector3.Zero;
        render.ScaleTo(1, 0.3f, Ease.OutBack).Delay(delay);
    }

    /// <summary>Loses its picture for good.</summary>
    public void Empty()
    {
        if (IsEmpty) return;
        Board.OnCleared.Invoke(this);
        Picture = null;
    }

    void Swap(Match3Tile first)
    {
        Sound(swapSound);
        SwapSprite(first);
        Vector3 way = first.Position - Position;
        Glide(way, SwapTime, Ease.InOutSine);
        first.Glide(-way, SwapTime, Ease.InOutSine);
        StartRoutine(CompleteMatch(first));
        Board.timeToTipCurrent = Board.timeToTip;
        Board.gameMode.CountTurn();
    }

    void Sound(Clip? clip, float pitch = 1)
    {
        Audio.Pitch = pitch;
        Audio.PlayOneShot(clip);
    }

    /// <summary>Two tiles that would make no line try to change places, and bounce off each other.</summary>
    void Refuse(Match3Tile first)
    {
        Vector3 way = (first.Position - Position) * 0.18f;
        render.PunchPosition(way, 0.45f);
        first.render.PunchPosition(-way, 0.45f);
    }

    void Glide(Vector3 from, float seconds, Ease ease)
    {
        Rest(from);
        render.MoveTo(Vector3.Zero, seconds, ease, Space.Local);
    }

    void Rest(Vector3 at)
    {
        render.StopTweens();
        (render.LocalPosition, render.LocalScale) = (at, Vector3.One);
    }
}
