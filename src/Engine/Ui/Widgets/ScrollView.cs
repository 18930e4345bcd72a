namespace Pao.Engine;

/// <summary>
/// A window onto something larger, which a finger drags and throws. A drag across its direction goes to what lies around it, so views
/// can hold each other. Switched off, it stands still.
/// </summary>
[Requires(typeof(ClipArea)), Requires(typeof(TouchPane))]
public sealed class ScrollView : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>What is left of its speed after a second, and how quickly it comes back from beyond an edge.</summary>
    const float Glide = 0.135f, Return = 12;

    Vector2 pull, start, velocity;
    bool isHeld, isShowingBars;

    /// <summary>What moves: a child with a rectangle of its own size.</summary>
    public RectTransform Content { get; set; } = null!;

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    /// <summary>Glides on when it is let go.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Can be pulled a little beyond its edges, and comes back.</summary>
    public bool Elastic { get; set; } = true;

    public Scrollbar? HorizontalBar { get; set; }

    public Scrollbar? VerticalBar { get; set; }

    /// <summary>Whenever the content has moved, with its <see cref="ScrollPosition"/>.</summary>
    public SceneEvent<Vector2> OnScrolled { get; } = new();

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => velocity; set => velocity = value; }

    /// <summary>From 0,0, where the lower left corner is in view, to 1,1.</summary>
    public Vector2 ScrollPosition
    {
        get
        {
            RectF content = Place, view = View.Area;
            Vector2 hidden = content.Size - view.Size;
            return new Vector2(
                hidden.X > 0 ? Math.Clamp((view.X - content.X) / hidden.X, 0, 1) : 0,
                hidden.Y > 0 ? Math.Clamp((view.Y - content.Y) / hidden.Y, 0, 1) : 1);
        }
        set
        {
            RectF content = Place, view = View.Area;
            Vector2 hidden = Vector2.Max(content.Size - view.Size, Vector2.Zero);
            velocity = Vector2.Zero;
            Move(view.Min - hidden * value - content.Min);
        }
    }

    RectTransform View => Content.GameObject.Parent!.Rect!;

    /// <summary>The content's rectangle in the view's units.</summary>
    RectF Place
    {
        get
        {
            Vector3 at = Content.LocalPosition, scale = Content.LocalScale;
            RectF area = Content.Area;
            return new RectF(at.X + area.X * scale.X, at.Y + area.Y * scale.Y, area.Width * scale.X, area.Height * scale.Y);
        }
    }

    /// <summary>Brings a part of the content to the middle, as far as the edges allow.</summary>
    public void ScrollTo(RectTransform part)
    {
        Vector3 middle = View.GameObject.ToLocal(part.GameObject.ToWorld(new Vector3(part.Area.Center, 0)));
        velocity = Vector2.Zero;
        Move(View.Area.Center - new Vector2(middle.X, middle.Y));
        Move(Missing(Vector2.Zero));
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        bool isSideways = MathF.Abs(gesture.Swipe.X) > MathF.Abs(gesture.Swipe.Y);
        if ((isSideways ? !Horizontal : !Vertical) && GameObject.Parent?.GetInParents<IDragHandler>() is Component around)
        {
            gesture.Take(around.GameObject);
            return;
        }
        isHeld = true;
        (velocity, pull) = (Vector2.Zero, Vector2.Zero);
        start = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        var before = new Vector2(Content.LocalPosition.X, Content.LocalPosition.Y);
        pull += StepOf(gesture);
        Vector2 way = start + pull - before;
        Vector2 missing = Missing(way);
        way += missing;
        if (Elastic) way -= Stretch(missing);
        Move(way);
        if (Time.UnscaledDelta > 0) velocity = Vector2.Lerp(velocity, way / Time.UnscaledDelta, Math.Min(1, Time.UnscaledDelta * 10));
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        isHeld = false;
        if (!Inertia) velocity = Vector2.Zero;
    }

    protected override void OnEnable()
    {
        HorizontalBar?.OnChanged.AddListener(FollowHorizontalBar);
        VerticalBar?.OnChanged.AddListener(FollowVerticalBar);
    }

    /// <summary>It appears with its content already in place.</summary>
    protected override void Start() => Move(Missing(Vector2.Zero));

    protected override void OnDisable()
    {
        HorizontalBar?.OnChanged.RemoveListener(FollowHorizontalBar);
        VerticalBar?.OnChanged.RemoveListener(FollowVerticalBar);
        isHeld = false;
        velocity = Vector2.Zero;
    }

    private protected override void Animate()
    {
        if (!isHeld)
        {
            float seconds = Time.UnscaledDelta;
            Vector2 missing = Missing(Vector2.Zero);
            velocity = new Vector2(missing.X != 0 ? 0 : velocity.X, missing.Y != 0 ? 0 : velocity.Y) * MathF.Pow(Glide, seconds);
            if (velocity.Length() < 1) velocity = Vector2.Zero;
            Vector2 back = Vector2.Distance(missing, Vector2.Zero) < 0.5f ? missing : missing * (1 - MathF.Exp(-Return * seconds));
            Vector2 way = velocity * seconds;
            Move(back + (Elastic ? way : way + Missing(way)));
        }
        ShowBars();
    }

    /// <summary>How far the content would have to move back after this way, so that no edge shows.</summary>
    Vector2 Missing(Vector2 way)
    {
        RectF content = Place, view = View.Area;
        Vector2 min = content.Min + way - view.Min, max = content.Max + way - view.Max;
        // Content that is too short lies at the left or at the top.
        float x = min.X > 0 || content.Width <= view.Width ? -min.X : max.X < 0 ? -max.X : 0;
        float y = max.Y < 0 || content.Height <= view.Height ? -max.Y : min.Y > 0 ? -min.Y : 0;
        return new Vector2(Horizontal ? x : 0, Vertical ? y : 0);
    }

    /// <summary>The further it is pulled, the less it gives.</summary>
    Vector2 Stretch(Vector2 missing)
    {
        Vector2 size = View.Size;
        return new Vector2(Give(missing.X, size.X), Give(missing.Y, size.Y));

        static float Give(float pull, float length) =>
            length <= 0 ? 0 : (1 - 1 / (MathF.Abs(pull) * 0.55f / length + 1)) * length * MathF.Sign(pull);
    }

    void Move(Vector2 way)
    {
        way *= new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0);
        if (way == Vector2.Zero) return;
        Content.LocalPosition += new Vector3(way, 0);
        OnScrolled.Invoke(ScrollPosition);
    }

    void ShowBars()
    {
        if (HorizontalBar is null && VerticalBar is null) return;
        (Vector2 position, Vector2 share) = (ScrollPosition, View.Size / Vector2.Max(Place.Size, Vector2.One));
        isShowingBars = true;
        Show(HorizontalBar, position.X, share.X);
        Show(VerticalBar, position.Y, share.Y);
        isShowingBars = false;

        static void Show(Scrollbar? bar, float position, float size)
        {
            if (bar is null) return;
            bar.Size = size;
            if (MathF.Abs(bar.Value - position) > 0.0001f) bar.Value = position;
        }
    }

    void FollowHorizontalBar(float value)
    {
        if (!isShowingBars) ScrollPosition = ScrollPosition with { X = value };
    }

    void FollowVerticalBar(float value)
    {
        if (!isShowingBars) ScrollPosition = ScrollPosition with { Y = value };
    }

    Vector2 StepOf(Gesture gesture) => (GameObject.GetInParents<Canvas>()?.SeenBy ?? Camera.Main) is { } camera
        ? View.FromScreen(gesture.Position, camera) - View.FromScreen(gesture.Position - gesture.Delta, camera) : Vector2.Zero;
}
