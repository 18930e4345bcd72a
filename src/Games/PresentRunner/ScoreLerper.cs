namespace Pao.Games.PresentRunner;

/// <summary>Points that fly from where they were won to the counter, and count only there.</summary>
[Requires(typeof(Label))]
public sealed class ScoreLerper : Component
{
    static readonly Vector2 _target = new(-297, 172);

    public Ease _lerpCurve = Ease.InOutSine;
    public float _lerpTime = 1;
    public Vector3 _endScale = Vector3.One;

    PresentCounter counter = null!;
    Vector2 _lerpStartPosition;
    Vector3 _startScale;
    float _lerpTimer;
    int _scoreAmount;

    public void SetScore(int score, PresentCounter counter)
    {
        (_scoreAmount, this.counter) = (score, counter);
        Need<Label>().Text = $"{score}";
    }

    /// <param name="place">In the world.</param>
    public void SetStartingPosition(Vector3 place) => _lerpStartPosition = GameObject.GetInParents<Canvas>()!.WorldToCanvas(place);

    protected override void Awake() => (_startScale, _lerpTimer) = (LocalScale, _lerpTime);

    protected override void Update()
    {
        float share = _lerpCurve.At(1 - _lerpTimer / _lerpTime);
        _lerpTimer -= Time.Delta;
        GameObject.Rect!.AnchoredPosition = Vector2.Lerp(_lerpStartPosition, _target, share);
        LocalScale = Vector3.Lerp(_startScale, _endScale, share);
        if (_lerpTimer > 0) return;
        counter.AddPoints(_scoreAmount);
        GameObject.Destroy();
    }
}

/// <summary>The points in the corner.</summary>
[Requires(typeof(Label))]
public sealed class PresentCounter : Component
{
    public int TotalPoints { get; private set; }

    public void AddPoints(int amount)
    {
        TotalPoints += amount;
        Need<Label>().Text = $"{TotalPoints}";
    }
}

public static class CanvasExtensions
{
    /// <summary>Where a camera shows a place of the world, measured from the middle of a canvas that fills the screen.</summary>
    /// <param name="camera">The main one unless given.</param>
    public static Vector2 WorldToCanvas(this Canvas canvas, Vector3 place, Camera? camera = null)
    {
        Vector3 screen = (camera ?? Camera.Main!).WorldToScreen(place);
        return (new Vector2(screen.X, screen.Y) / Screen.Size - new Vector2(0.5f)) * canvas.GameObject.Rect!.Size;
    }
}
