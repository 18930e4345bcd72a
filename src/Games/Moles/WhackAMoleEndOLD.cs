/*
 * Counts the hits of every second game in the hat shop. The controller runs CountHits, which
 * raises the curtain, drops one thing onto a random row for each hit and shows the button when all
 * have fallen. ClearRows, called before the next game, destroys them and lowers the curtain again.
 * What has fallen stays a child of its row, which is how ClearRows finds it. Listeners hear of the
 * opening, the end of the count and each touch.
 */
namespace Pao.Games.Moles;

/// <summary>
/// Another way to count what was hit: a curtain goes up, and for each hit something falls onto one of the rows behind it.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class WhackAMoleEndOLD : Component
{
    const float CurtainTime = 4, FirstPause = 0.5f, ShortestPause = 0.1f, Faster = 0.9f, Drop = 6, FallTime = 0.5f, Size = 0.7f;

    public required WhackAMoleController contr;
    public required GameObject curtain, playAgainButton;
    public float curtainOffset = 10;

    /// <summary>Each is drawn, and its edge is where things may land.</summary>
    public List<EdgeCollider2D> rows = [];

    public required Sprite[] sprites;
    public required Clip[] spawnSounds;
    public required Clip goodScoreSound, zeroScoreSound;
    public required Label scoreText;

    /// <summary>
    /// The curtain's height at the start, measured once. Opening and closing both go by it, so
    /// repeated games can't make the curtain drift.
    /// </summary>
    float closed;

    AudioSource Audio => field ??= Need<AudioSource>();

    public SceneEvent OnOpened { get; } = new();
    public SceneEvent OnCounted { get; } = new();

    /// <summary>Hands over what fell and was touched.</summary>
    public SceneEvent<GameObject> OnTouched { get; } = new();

    public IEnumerator<Wait> CountHits(float delay)
    {
        curtain.MoveTo(Axis.Y, closed + curtainOffset, CurtainTime, Ease.InOutSine, Space.Local);
        OnOpened.Invoke();
        // The controller passes 3 seconds and the curtain takes 4, so the first thing falls while
        // it is still rising.
        yield return Wait.Seconds(delay);
        scoreText.Text = "0";
        float pause = FirstPause;
        for (int hit = 1; hit <= contr.Hits; hit++)
        {
            Spawn(Chance.Pick(rows));
            Audio.PlayOneShot(Chance.Pick(spawnSounds));
            scoreText.Text = $"{hit}";
            // The pauses shrink by a tenth each time, from 0.45 s after the first hit, but never
            // below 0.1 s.
            pause = Math.Max(ShortestPause, pause * Faster);
            Log.Info($"The next one falls in {pause:0.00} s");
            yield return Wait.Seconds(pause);
        }
        // Praise takes more than one hit a second: with 45 seconds, 46 hits. Between 1 and 45
        // there is no sound.
        if (contr.Hits > contr.gameTime) Audio.PlayOneShot(goodScoreSound);
        else if (contr.Hits == 0) Audio.PlayOneShot(zeroScoreSound);
        playAgainButton.IsActive = true;
        OnCounted.Invoke();
    }

    public void ClearRows()
    {
        // The children are copied to an array first, because destroying them may change the list
        // that is being walked.
        foreach (EdgeCollider2D row in rows)
            foreach (GameObject thing in row.GameObject.Children.ToArray())
                thing.Destroy();
        curtain.MoveTo(Axis.Y, closed, CurtainTime, space: Space.Local);
        scoreText.Text = "";
        playAgainButton.IsActive = false;
    }

    protected override void Start() => closed = curtain.LocalPosition.Y;

    void Spawn(EdgeCollider2D row)
    {
        // Picks a stretch of the edge by its number, not its length. Four points make three
        // stretches, 0 to 2, so that part + 1 is still a point; a row needs at least two points.
        int part = Chance.Next(row.Points.Length - 1);
        Vector2 place = Vector2.Lerp(row.Points[part], row.Points[part + 1], Chance.Float());
        // Begins 6 units above the chosen point, in the row's own space, and then falls straight
        // down to it.
        var sock = new GameObject("Sock", row.GameObject) { LocalPosition = new Vector3(place.X, place.Y + Drop, 0) };
        sock.LocalScale = new Vector3(Size, Size, 1);
        // One below the order of its row, so the picture of the row is drawn over it.
        sock.Add(new SpriteRenderer { Sprite = Chance.Pick(sprites), SortingOrder = row.Need<SpriteRenderer>().SortingOrder - 1 });
        sock.MoveTo(Axis.Y, place.Y, FallTime, Ease.OutBounce, Space.Local);
        sock.OnTap(this, (end, touched) => end.Touch(touched), sock);
    }

    void Touch(GameObject thing)
    {
        Audio.PlayOneShot(Chance.Pick(spawnSounds));
        OnTouched.Invoke(thing);
    }
}
