namespace Pao.Games.Gears;

/// <summary>A loose wheel. It goes onto a free peg or, where a machine has none, anywhere beside another wheel.</summary>
[Requires(typeof(Wheel))]
public sealed class GP_Dragable : Physics2dDrag
{
    /// <summary>How near a peg has to be, and how much nearer or farther than exactly beside another wheel it may be let go.</summary>
    const float Reach = 1, Slack = 0.55f;

    /// <summary>Two wheels that stand closer than this to meshing would crush their teeth.</summary>
    const float Crush = 0.05f;

    /// <summary>The depth of what lies loose, in front of the wheels that turn.</summary>
    const float Above = -0.1f;

    public Color active = Color.White, inactive = new(228, 220, 234), illegalDrop = new(255, 170, 160), allowedDrop = new(200, 255, 190);
    public bool useAttachPoints = true;

    public required GearTrain train;

    /// <summary>Where it lies at first.</summary>
    public required GameObject tray;

    public required SpriteRenderer spriteRenderer, shadowRenderer;
    public required Clip legalDropClip, illegalDropClip;
    public required AudioSource audioSource;

    GP_AttachPoint? point;
    Vector3 place;

    public Wheel Wheel => field ??= Need<Wheel>();

    /// <summary>The wheel is on an axle.</summary>
    public bool isActive { get; private set; }

    /// <summary>Let go now, it would stay.</summary>
    public bool canBeDropped { get; private set; }

    /// <summary>The area around a wheel where no other may stand.</summary>
    public static float IllegalZone(Wheel wheel) => wheel.Radius - Crush;

    public void SetActive(bool state)
    {
        isActive = state;
        Wheel.Place(state);
        SetColor(state ? active : inactive);
        Position = Position with { Z = state ? 0 : Above };
    }

    public void SetColor(Color color) => spriteRenderer.Color = color;

    public override void On_DragStart(Gesture gesture)
    {
        base.On_DragStart(gesture);
        this.StopTweens();
        if (point is not null) point.gearAttached = null;
        point = null;
        SetActive(false);
        canBeDropped = false;
        GameObject.LocalAngle = 0;
        shadowRenderer.Enabled = true;
    }

    public override void On_Drag(Gesture gesture)
    {
        base.On_Drag(gesture);
        Position = Position with { Z = 2 * Above };
        canBeDropped = FindPlace();
        SetColor(canBeDropped ? allowedDrop : illegalDrop);
    }

    public override void On_DragEnd(Gesture gesture)
    {
        base.On_DragEnd(gesture);
        shadowRenderer.Enabled = false;
        if (!canBeDropped && FindRoom() is { } aside)
        {
            // It would slide off its neighbour to the very place, and only look as if it were on its axle.
            Vector3 here = Position;
            Position = aside;
            canBeDropped = FindPlace();
            if (!canBeDropped) Position = here;
        }
        if (!canBeDropped) point = null;
        else Position = place;
        if (point is not null) point.gearAttached = this;
        SetActive(canBeDropped);
        audioSource.PlayOneShot(canBeDropped ? legalDropClip : illegalDropClip);
        if (canBeDropped) train.Mesh();
        else if (this.IsCovered() || FindRoom() is not { } room) this.MoveTo(tray.Position, 0.5f, Ease.OutQuad);
        else if (room != Position) this.MoveTo(room, 0.4f, Ease.OutBounce);
        canBeDropped = false;
    }

    /// <summary>Where it hides no other wheel, as near as can be; null when that is out of reach.</summary>
    Vector3? FindRoom()
    {
        Vector3 room = Position;
        for (int round = 0; round < 20; round++)
        {
            Wheel? hidden = train.All.FirstOrDefault(other => other != Wheel && Distance(other) < Wheel.Radius + other.Radius - Slack);
            if (hidden is null) return room;
            Vector3 away = (room - hidden.Position) with { Z = 0 };
            if (away == Vector3.Zero) away = Vector3.Down;
            room = (hidden.Position + Vector3.Normalize(away) * (Wheel.Radius + hidden.Radius)) with { Z = Position.Z };
            if (MathF.Abs(room.X) > 8 || MathF.Abs(room.Y) > 4.4f) return null;
        }
        return null;

        float Distance(Wheel other) => Vector3.Distance(room with { Z = 0 }, other.Position with { Z = 0 });
    }

    bool FindPlace() => useAttachPoints ? FindPeg() : FindNeighbour();

    bool FindPeg()
    {
        // Also one that it hides: nobody could tell that it isn't on it.
        float reach = MathF.Max(Reach, Wheel.Radius);
        point = train.points.Where(peg => peg.gearAttached is null && Vector3.Distance(peg.Position, Position) < reach)
            .Where(peg => peg.CheckSurroundingCollisions(IllegalZone(Wheel), this))
            .MinBy(peg => Vector3.Distance(peg.Position, Position));
        if (point is null) return false;
        place = point.Position;
        return true;
    }

    /// <summary>Slides up to the nearest wheel, or between the nearest two, so that the teeth meet.</summary>
    bool FindNeighbour()
    {
        Wheel[] near = [.. train.Placed.Where(other => MathF.Abs(Wheel.Gap(other)) < Slack).OrderBy(other => MathF.Abs(Wheel.Gap(other)))];
        if (near.Length == 0) return false;
        place = Position with { Z = 0 };
        for (int round = 0; round < 40; round++)
            foreach (Wheel other in near.Take(2))
            {
                Vector3 away = place - other.Position;
                place = other.Position + away / away.Length() * (Wheel.Radius + other.Radius);
            }
        return train.Placed.All(other => Vector3.Distance(place, other.Position) >= IllegalZone(Wheel) + IllegalZone(other));
    }

    protected override void Start() => SetActive(false);
}
