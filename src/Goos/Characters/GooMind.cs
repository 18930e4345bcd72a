namespace Pao.Goos;

/// <summary>
/// What a goo does of its own accord: looks after fingers and friends, greets them, giggles when it is poked, can't stop laughing when it
/// is tickled, and falls asleep when nobody cares.
/// </summary>
public sealed class GooMind : Component
{
    /// <summary>Seconds without news before it yawns, and then sleeps.</summary>
    const float Tired = 13, Asleep = 18;

    const float LaughTime = 0.8f, YawnTime = 2, PokesRemembered = 2.5f, Near = 2.7f, GreetingsApart = 14;

    /// <summary>Whoever strokes it stays so near its middle, and is back for the next stroke after so many seconds.</summary>
    const float Reach = 2, Pause = 0.3f;

    /// <summary>A finger that turns back so often within a second tickles.</summary>
    const int Tickling = 4;

    public required GooAudioScript audioScript;
    public required EmotionController emotions;
    public required GooSkin skin;
    public required AnimationPlayer player;
    public required ParticleSystem snores, bubbles;
    public GameObject[] friends = [];

    GooMind[] others = [];
    Vector2 lastFinger, fingerWay, takenAt;
    double quietSince, laughsUntil, yawnsUntil, greetsAfter, lastPoke, lastFelt;
    float turns;
    int pokes;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    GooScript Goo => field ??= Need<GooScript>();

    public bool IsAsleep { get; private set; }

    public bool IsLaughing => Time.Now < laughsUntil;

    public bool IsYawning => Time.Now < yawnsUntil;

    /// <summary>What it looks at; null when nothing is worth it.</summary>
    public Vector2? Interest { get; private set; }

    Vector2 Place => Position.ToVector2();

    /// <summary>Something happens: it is awake.</summary>
    public void Notice()
    {
        quietSince = Time.Now;
        emotions.Notice();
        if (!IsAsleep) return;
        IsAsleep = false;
        snores.Stop();
        player.Stop();
        skin.Squash = 0;
        audioScript.PlaySound("Surprise");
    }

    /// <summary>Once it giggles, twice it laughs, then it has the hiccups, and in the end it turns head over heels.</summary>
    public void Poke(Vector2 from)
    {
        pokes = Time.Now - lastPoke < PokesRemembered ? pokes + 1 : 1;
        lastPoke = Time.Now;
        skin.Dough.Poke(from);
        if (pokes % 4 == 0)
        {
            audioScript.PlaySound("Surprise");
            bubbles.Emit(7);
            if (pokes % 8 == 0) Need<GooReactionScript>().Roll();
            else player.Play("happy_jump");
        }
        else Laugh(pokes == 1 ? "Giggle" : "Laugh");
    }

    /// <summary>A finger takes it there. That tickles only whom it has just stroked, and not pulled along.</summary>
    public void Take(Vector2 finger)
    {
        Notice();
        if (Time.Now > lastFelt + Pause || Vector2.Distance(lastFinger, takenAt) > Reach) (lastFinger, turns) = (finger, 0);
        takenAt = Place;
    }

    /// <summary>Where the finger that holds it is in this frame.</summary>
    public void Feel(Vector2 finger)
    {
        Vector2 way = finger - lastFinger;
        (lastFinger, lastFelt) = (finger, Time.Now);
        turns = MathF.Max(0, turns - 3 * Time.Delta);
        if (way.Length() < 0.05f || Vector2.Distance(finger, Place) > Reach) return;
        if (Vector2.Dot(way, fingerWay) < 0) turns++;
        fingerWay = way;
        if (turns < Tickling || IsLaughing) return;
        Laugh("Laugh");
        foreach (GooMind other in others)
            if (!other.IsAsleep && Vector2.Distance(other.Place, Place) < 2 * Near) other.Laugh("Giggle"); // it is catching
    }

    void Laugh(string sound)
    {
        laughsUntil = Time.Now + LaughTime;
        audioScript.PlaySound(sound);
        player.Play("laugh");
    }

    protected override void Start()
    {
        others = [.. friends.Select(friend => friend.Need<GooMind>())];
        quietSince = Time.Now + Chance.Float(0, 6); // not all at once
        greetsAfter = Time.Now + Chance.Float(2, 8);
    }

    protected override void Update()
    {
        Interest = FindInterest();
        if (Body.Velocity.Length() > 1 || emotions.IsJumping) Notice();
        double quiet = Time.Now - quietSince;
        if (!Goo.isIdle || quiet < Tired || IsAsleep) return;
        if (quiet > Asleep) FallAsleep();
        else if (quiet < Tired + 0.1f && !IsYawning) Yawn();
    }

    Vector2? FindInterest()
    {
        if (Input.Leading is { } finger) return Camera.Main!.ScreenToWorld(finger.Position, 20).ToVector2();
        foreach (GooMind other in others)
        {
            float distance = Vector2.Distance(other.Place, Place);
            if (distance < Near && !IsAsleep && !other.IsAsleep && Time.Now > greetsAfter) Greet(other);
            if (other.Body.Velocity.Length() > 1.5f || other.IsLaughing || distance < Near) return other.Place;
        }
        return null;
    }

    void Greet(GooMind other)
    {
        greetsAfter = Time.Now + GreetingsApart;
        other.greetsAfter = Math.Max(other.greetsAfter, Time.Now + 0.7f); // it answers
        emotions.PlayAnimation("selection");
        audioScript.PlaySound("Hello");
    }

    void Yawn()
    {
        yawnsUntil = Time.Now + YawnTime;
        audioScript.PlaySound("Yawn");
        player.Play("yawn");
    }

    void FallAsleep()
    {
        IsAsleep = true;
        snores.Play();
        player.Play("sleep");
        StartRoutine(Snore());
    }

    IEnumerator<Wait> Snore()
    {
        for (int breath = 0; IsAsleep && breath < 6; breath++) // then it sleeps soundly
        {
            audioScript.PlaySound("Snore");
            yield return Wait.Seconds(3.2f);
        }
    }
}
