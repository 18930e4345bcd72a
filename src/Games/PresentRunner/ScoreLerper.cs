namespace Pao.Games.PresentRunner;

/// <summary>Points that fly from where they were won to the counter, and count only there.</summary>
[Requires(typeof(Label))]
public sealed class ScoreLerper : Component
{
    static readonly Vector2 target = new(-297, 172);

    public Ease lerpCurve = Ease.InOutSine;
    public float lerpTime = 1;
    public Vector3 endScale = Vector3.One;

    PresentCounter counter = null!;
    Vector2 lerpStartPosition;
    Vector3 startScale;
    float lerpTimer;
    int scoreAmount;

    public void SetScore(int score, PresentCounter counter)
    {
        (scoreAmount, this.counter) = (score, counter);
        Need<Label>().Text = $"{score}";
    }

    /// <param name="place">In the world.</param>
    public void SetStartingPosition(Vector3 place) => lerpStartPosition = GameObject.GetInParents<Canvas>()!.WorldToCanvas(place);

    protected override void Awake() => (startScale, lerpTimer) = (LocalScale, lerpTime);

    protected override void Update()
    {
        float share = lerpCurve.At(1 - lerpTimer / lerpTime);
        lerpTimer -= Time.Delta;
        GameObject.Rect!.AnchoredPosition = Vector2.Lerp(lerpStartPosition, target, share);
        LocalScale = Vector3.Lerp(startScale, endScale, share);
        if (lerpTimer > 0) return;
        counter.AddPoints(scoreAmount);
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
