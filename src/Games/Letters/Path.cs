namespace Pao.Games.Letters;

/// <summary>A stroke that fills with paint under a finger. Paint never flows back while the finger stays.</summary>
public sealed class Path : Component
{
    /// <summary>Seconds from one stroke that runs dry to the one before it.</summary>
    public const float CancelStep = 0.5f;

    /// <summary>Seconds for a whole stroke to run full, or dry.</summary>
    const float AutoFillTime = 0.5f;

    /// <summary>
    /// How far ahead of the paint a finger may be, in world units: enough for a quick one, too little to leap across a letter.
    /// </summary>
    const float Reach = 1.3f;

    /// <summary>The filled part at which the stroke counts as done.</summary>
    public float completeOffset = 0.85f;

    /// <summary>When the stroke after it fails, this one runs dry as well.</summary>
    public bool failCancelPrevious;

    public required Shape shape;
    public required Stroke stroke;
    public required LineRenderer[] image, shine;
    public bool completed;

    /// <summary>Where the finger comes down.</summary>
    public required GameObject starter;

    Tween? pouring;

    /// <summary>How full it was when it began to run dry.</summary>
    float lost;

    public float FillAmount { get; private set; }

    /// <summary>Where the paint has come to.</summary>
    public Vector3 Head => GameObject.ToWorld(stroke.Line.PositionAt(FillAmount));

    /// <summary>Where the paint had come to, as long as it runs dry.</summary>
    public Vector3? LostHead => !completed && pouring is { IsDone: false } ? GameObject.ToWorld(stroke.Line.PositionAt(lost)) : null;

    public Vector3 Beginning => GameObject.ToWorld(stroke.Line.PositionAt(0));

    public Vector3 End => GameObject.ToWorld(stroke.Line.PositionAt(1));

    /// <summary>Points of the rest of the way, for the hand that shows it.</summary>
    public IReadOnlyList<Vector3> Way => stroke.IsDot ? []
        : [.. Enumerable.Range(0, 25).Select(i => GameObject.ToWorld(stroke.Line.PositionAt(i / 24f)))];

    public void UpdateFillAmount(float value)
    {
        FillAmount = value;
        stroke.Cut(image, value);
        stroke.Cut(shine, value);
    }

    /// <summary>Lets the paint run after the finger.</summary>
    public void Follow(Vector3 finger)
    {
        if (stroke.IsDot)
        {
            UpdateFillAmount(1);
            return;
        }
        float reach = Reach / (stroke.Line.Length * GameObject.LossyScale.X) / 2;
        float ahead = stroke.Line.Nearest(GameObject.ToLocal(finger), FillAmount + reach, reach);
        UpdateFillAmount(Math.Clamp(ahead, FillAmount, 1));
    }

    public void AutoFill()
    {
        completed = true;
        pouring = GameObject.TweenValue(FillAmount, 1, AutoFillTime * (1 - FillAmount), UpdateFillAmount, Ease.Linear);
    }

    public void Reset(float delay = 0)
    {
        completed = false;
        lost = FillAmount;
        pouring?.Stop();
        pouring = GameObject.TweenValue(FillAmount, 0, AutoFillTime, UpdateFillAmount, Ease.Linear).Delay(delay);
    }

    /// <summary>The finger takes over from whatever the paint was doing.</summary>
    /// <param name="goesOn">Where it was before it ran dry.</param>
    public void Begin(bool goesOn)
    {
        pouring?.Stop();
        UpdateFillAmount(goesOn ? lost : 0);
    }

    /// <summary>Sparks come from all of it.</summary>
    public void Sparkle(ParticleSystem sparks)
    {
        foreach (Vector3 place in stroke.Pieces.SelectMany(piece => piece))
        {
            sparks.Position = GameObject.ToWorld(place);
            sparks.Emit(1);
        }
    }

    public float DistanceTo(Vector3 place)
    {
        Vector3 local = GameObject.ToLocal(place);
        return Vector3.Distance(stroke.Line.PositionAt(stroke.Line.Nearest(local)), local) * GameObject.LossyScale.X;
    }
}
