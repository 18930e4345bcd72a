namespace Pao.Games.FruitCatch;

/// <summary>Something that flies through the picture: a fruit to bite, or somebody who had better be left alone.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(AudioSource)), Requires(typeof(SpriteRenderer))]
public sealed class ItemController : Component, IHearsTouches
{
    /// <summary>Seconds that each is there: untouched, a wasp after a tap, and somebody special after one.</summary>
    const float Life = 5, LifeOfWasp = 1, LifeOfSpecial = 2;

    /// <summary>Below the picture.</summary>
    const float Depth = -10;

    const float SpecialSize = 0.17f;

    /// <summary>So light that the least push carries it away.</summary>
    const float Lightness = 0.04f, Push = 0.05f;

    const float FeatherSpeed = 10;

    /// <summary>Seconds in which a finger that came down beside a fruit still goes after it.</summary>
    const float Chase = 0.6f;

    public float rotationPower = 200, minXVel = 10, maxXVel = 15, minYVel = 10, maxYVel = 15;

    /// <summary>How many of a hundred enemies are special.</summary>
    public int specialPercent = 25;

    /// <summary>Each fruit has its bitten picture at the same place of the other list.</summary>
    public required List<Sprite> sprites, biteSprites;

    public required List<Sprite> enemySprites;
    public required GameObject specialObject, hoyhen;
    public required Clip pointSound, enemySound, enemySpecialSound;
    public required Worm worm;

    public bool isEnemy, isSpecial, killed;
    public GameObject?[] feathers = new GameObject?[3];
    public int spriteIndex;

    HealthBarController healthBar = null!;

    AudioSource Audio => field ??= Need<AudioSource>();
    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public void Touch()
    {
        if (killed) return;
        killed = true;
        Audio.Play();
        // It must not lie in front of what can still be tapped.
        Need<Collider2D>().Enabled = false;
        if (!isEnemy) BeBitten();
        else
        {
            healthBar.UpdateHealth();
            worm.Disapprove();
            (Body.GravityScale, Body.Velocity, Body.AngularVelocity) = (0, Vector2.Zero, 0);
            if (isSpecial) FloatAway();
            else Wobble();
        }
    }

    public void Kill()
    {
        foreach (GameObject? feather in feathers)
            if (feather != null)
                feather.Destroy();
        GameObject.Destroy();
    }

    void IHearsTouches.OnTouchStart(Gesture gesture) => NoteTouch(gesture);

    void IHearsTouches.OnTouchHeld(Gesture gesture) => NoteTouch(gesture);

    void IHearsTouches.OnTouchUp(Gesture gesture) => NoteTouch(gesture);

    protected override void Start()
    {
        healthBar = World.Scenes.Find("HealthBar")!.Need<HealthBarController>();
        isEnemy = Chance.Float() <= Camera.Main!.Need<PrefabSpawner>().enemyPercent / 100f;
        isSpecial = isEnemy && Chance.Float() <= specialPercent / 100f;
        Dress();
        BeThrown();
        CallLater(nameof(Kill), Life);
    }

    /// <summary>
    /// Whoever misses a fruit goes after it with the finger. Nobody means a wasp that way, and a hand that lies there means nothing. Who
    /// wipes on and on catches no more: without wasps the meal would have no end.
    /// </summary>
    void NoteTouch(Gesture gesture)
    {
        bool isAfterIt = gesture.HasLeft && gesture.Duration < Chase && gesture.Delta != Vector2.Zero;
        if (gesture.Picked == GameObject || isAfterIt && !killed && !isEnemy && gesture.UnderFinger == GameObject) Touch();
    }

    void Dress()
    {
        SpriteRenderer picture = Need<SpriteRenderer>();
        if (isSpecial)
        {
            picture.Sprite = null;
            GameObject special = specialObject.Copy(GameObject);
            special.LocalPosition = Vector3.Zero;
            special.LocalScale = new Vector3(SpecialSize);
            special.IsActive = true;
        }
        else if (isEnemy) picture.Sprite = Chance.Pick(enemySprites);
        else
        {
            spriteIndex = Chance.Next(sprites.Count);
            picture.Sprite = sprites[spriteIndex];
        }
        Audio.Clip = isSpecial ? enemySpecialSound : isEnemy ? enemySound : pointSound;
    }

    void BeThrown()
    {
        int side = Chance.Float() >= 0.5f ? -1 : 1;
        float edge = Camera.Main!.OrthographicSize * Camera.Main.Aspect + Need<SpriteRenderer>().Area.Width / 2;
        Position = new Vector3(side * edge, Depth, 0);
        Body.Velocity = new Vector2(-side * Chance.Float(minXVel, maxXVel), Chance.Float(minYVel, maxYVel));
        Body.AngularVelocity = -side * rotationPower * Chance.Float(0.1f, 1);
    }

    void BeBitten()
    {
        healthBar.UpdateScore();
        Need<SpriteRenderer>().Sprite = biteSprites[spriteIndex];
        worm.Bite(GameObject);
    }

    void Wobble()
    {
        this.RotateTo(GameObject.LocalRotation.Z + 1, 0.1f, Ease.InOutQuad).PingPong();
        CancelCalls(nameof(Kill));
        CallLater(nameof(Kill), LifeOfWasp);
    }

    void FloatAway()
    {
        GameObject.Children[0].Children[0].Need<Animator>().Play("BomLiv_angry");
        GameObject.LocalAngle = 0;
        Body.Mass = Lightness;
        Body.AddImpulse(new Vector2(0, Push));
        for (int i = 0; i < feathers.Length; i++)
        {
            GameObject feather = hoyhen.Copy(hoyhen.Parent, Position with { Z = 0 });
            feather.IsActive = true;
            feather.Need<Rigidbody2D>().Velocity =
                new Vector2(Chance.Float(-FeatherSpeed, FeatherSpeed), Chance.Float(-FeatherSpeed, FeatherSpeed));
            feathers[i] = feather;
        }
        CancelCalls(nameof(Kill));
        CallLater(nameof(Kill), LifeOfSpecial);
    }
}
