namespace Pao.Racing;

/// <summary>What is met now and then: spectators, a bush that drops its berries, somebody's washing, a lamp, balloons.</summary>
public static class Wayside
{
    const string Drawing = "wayside";

    static readonly Animation murmur = new Animation("murmur")
        .Rotate("pea-1", (0, -6), (0.9f, 6), (1.8f, -6)).Rotate("pea-2", (0, 5), (0.9f, -5), (1.8f, 5))
        .Rotate("pea-3", (0, -4), (0.9f, 4), (1.8f, -4)).Rotate("pea-4", (0, 6), (0.9f, -6), (1.8f, 6))
        .Rotate("pea-5", (0, -5), (0.9f, 5), (1.8f, -5)).Loop();

    static readonly Animation hooray = new Animation("hooray").Sound(0, "crowd")
        .Hop("pea-1", 0, 0.4f, 0.6f).Hop("pea-2", 0.12f, 0.52f, 0.7f).Hop("pea-3", 0.24f, 0.64f, 0.8f).Hop("pea-4", 0.36f, 0.76f, 0.7f)
        .Hop("pea-5", 0.48f, 0.88f, 0.6f).Squash("pod", 0.9f, 0.1f).Lasts(1.5f);

    static readonly Animation rustle = new Animation("rustle").Scale("leaves", Axis.Y, (0, 1), (1.1f, 1.03f), (2.2f, 1)).Loop();

    static readonly Animation shed = new Animation("shed").Sound(0, "wool").Squash("leaves", 0, 0.2f).Squash("cup", 0.15f, 0.08f);

    static readonly Animation nibble = new Animation("nibble").Sound(0, "munch").Squash("", 0, 0.3f);

    static readonly Animation burst = new Animation("burst").Sound(0, "squeak").Squash("", 0, 0.3f);

    static readonly Animation wakeUp = new Animation("wake up").Sound(0, "lamp").Swap("bulb-on", "bulb-off").Show("cone", (0, true))
        .Squash("shade", 0, 0.25f);

    static readonly Animation doze = new Animation("doze").Sound(0, "lamp").Swap("bulb-off", "bulb-on").Show("cone", (0, false))
        .Squash("shade", 0, 0.15f);

    static readonly Color[] balloons = [new(0xF5, 0x8E, 0x6C), new(0xFF, 0xE0, 0x8F), new(0xA9, 0xD6, 0xC4), new(0xA6, 0xD3, 0xDC)];

    /// <summary>As they ripen.</summary>
    static readonly Material[] paleness =
        [.. new[] { 0, 0.16f, 0.3f }.Select(amount => new Material(Shader.Whiten) { ["Amount"] = new(amount) })];

    /// <summary>Peas in a pod, who came to see the race.</summary>
    public static GameObject MakeStand(ThingBuilder things)
    {
        var stand = things.Make(new TouchableObjectBehaviour(), Drawing, "stand", murmur, hooray);
        GameObject thing = stand.GameObject;
        thing.Add(new AnimationDelayedPlay { randomizeDelay = true });
        stand.AddFeeler(new Vector2(1, 8), 3);
        thing.Add(new CollidableItemBehaviour { recoverDelay = 3 });
        thing.Add<CheerAreaBehaviour>();
        for (int i = 1; i <= 5; i++)
        {
            GameObject pea = thing.FindAnywhere($"pea-{i}")!;
            pea.Add(new RandomizeSize
            {
                scaleAxisIndependently = true,
                randomFlipX = true,
                xSizeMinMax = new Vector2(0.88f, 1.12f),
                ySizeMinMax = new Vector2(0.88f, 1.12f),
            });
            pea.Add(new RandomizePosition { offsetX = new Vector2(-0.04f, 0.04f), offsetY = new Vector2(-0.06f, 0.05f) });
            pea.Add(new RandomColorBehaviour { isVector = true, myMaterials = paleness });
        }
        return thing;
    }

    /// <summary>It drops a berry now and then, and three at a tap.</summary>
    public static GameObject MakeBush(ThingBuilder things)
    {
        GameObject berry = MakeBerry(things);
        var bush = things.Make(new TouchableObjectBehaviour { isSpawner = true, spawnAmount = 3, spawnPrefab = berry },
            Drawing, "bush", rustle, shed);
        GameObject crown = things.Scene.Add("crown", bush.GameObject);
        crown.LocalPosition = new Vector3(0, 2.2f, 0);
        crown.Add(new BerryEmitterBehaviour { mySpawnPrefab = berry });
        bush.AnswersVehicles();
        return bush.GameObject;
    }

    /// <summary>Lies about for a while, and can be eaten in three bites.</summary>
    public static GameObject MakeBread(ThingBuilder things)
    {
        GameObject bread = things.Make(new DepletableObjectBehaviour
        {
            timedDepletion = true,
            depletionInterval = 1.6f,
            depletionEffectPrefab = CommonThings.Burst(things, "crumb", 6, "air", size: 0.25f),
        }, Drawing, "bread", null, nibble).GameObject;
        LetTumble(bread, mass: 1);
        bread.Add(new BoxCollider2D { Size = new Vector2(0.76f, 0.9f) });
        return bread;
    }

    public static GameObject MakeLine(ThingBuilder things)
    {
        GameObject line = things.Make(Drawing, "line");
        line.Add(new Rigidbody2D { Kind = BodyKind.Static });
        Peg("sock", new Vector2(-1.04f, 2.46f), 5);
        Peg("drawers", new Vector2(0.62f, 2.4f), -5);
        return line;

        void Peg(string piece, Vector2 at, float push)
        {
            GameObject wet = things.Hang(line, Drawing, piece, at);
            HangUp(line, wet, at, new Vector2(0, -0.8f));
            wet.AddOnTap(new TouchableDecorationBehaviour
            {
                tapAudio = things.Sound("peg"),
                useForce = true,
                forceAmount = push,
            }, t => t.Tap()).Learn(null, null);
        }
    }

    /// <summary>On a reel that holds them. One hangs on when it is popped.</summary>
    public static GameObject MakeBalloons(ThingBuilder things)
    {
        GameObject reel = things.Make(Drawing, "reel");
        reel.Add(new Rigidbody2D { Kind = BodyKind.Static });
        Sprite rag = things.Scene.Sprite("Track/wayside.svg", "popped");
        for (int i = -1; i <= 1; i++)
        {
            var at = new Vector2(i * 0.42f, 0.6f);
            GameObject balloon = things.Hang(reel, Drawing, "balloon", at + new Vector2(0, 0.95f), PaintOrders.Things + i);
            HangUp(reel, balloon, at, new Vector2(0, 0.95f), anchor: new Vector2(0, -0.95f));
            balloon.LocalAngle = i * -14;
            balloon.LocalScale = new Vector3(i == 0 ? 1.1f : 0.9f);
            balloon.Add(new RandomColorBehaviour { myColors = balloons });
            balloon.AddOnTap(new TouchableBalloonBehaviour
            {
                myPoppedSprite = rag,
                tapAudio = things.Scene.Sound("balloon-pops"),
                dropDecorationOnTap = i != 0,
            }, b => b.Tap()).Learn(null, null);
        }
        return reel;
    }

    /// <summary>Wakes up when somebody comes by, and goes back to sleep at the next.</summary>
    public static GameObject MakeLamp(ThingBuilder things)
    {
        var lamp = things.Make(new ToggleableObjectBehaviour { toggleOnCollision = true }, Drawing, "lamp", null, null);
        lamp.LearnBoth(wakeUp, doze);
        lamp.AddFeeler(new Vector2(0.6f, 3), 1.5f);
        lamp.GameObject.FindAnywhere("cone")!.Add(new Lamplight { glow = things.Scene.Sprite("Track/common.svg", "glow") });
        return lamp.GameObject;
    }

    /// <summary>What was in a pillow. It holds up whoever drives into it, and flies all over the place.</summary>
    public static GameObject MakeHeap(ThingBuilder things)
    {
        GameObject heap = things.Make(Drawing, "heap", PaintOrders.Candy);
        GameObject cloud = CommonThings.Burst(things, "feather", 26, "air", size: 0.6f);
        cloud.Add(new AudioSource { Clip = things.Sound("puff"), PlayOnAwake = true });
        heap.Add(new BoxCollider2D { Size = new Vector2(1, 1.4f), Offset = new Vector2(0, 0.7f), IsTrigger = true });
        heap.Add(new CollidableItemBehaviour { isDestroyable = true, myDestroyEffect = cloud });
        GameObject down = things.Scene.Add("down", heap);
        down.Add(new BoxCollider2D { Size = new Vector2(4, 3), Offset = new Vector2(-1, 1), IsTrigger = true });
        down.Add(new WindForceAreaBehaviour { force = new Vector2(-6, 0), SlowOnly = true, slowest = 2 });
        return heap;
    }

    static GameObject MakeBerry(ThingBuilder things)
    {
        const float radius = 0.3f;
        GameObject berry = things.Make(new TouchableBerryBehaviour
        {
            myDestroyEffect = CommonThings.Burst(things, "splat", 6, "toast-things"),
            burst = things.Sound("splat"),
        }, Drawing, "berry", null, burst).GameObject;
        LetTumble(berry, mass: 0.4f);
        berry.Add(new CircleCollider2D { Radius = radius });
        berry.Add(new SuicidalBehaviour { lifeTime = 9 });
        return berry;
    }

    static void LetTumble(GameObject thing, float mass)
    {
        thing.Add(new Rigidbody2D { Mass = mass, AngularDrag = 1.5f, IsSmooth = true });
        thing.Add<MeetsRoadOnly>();
    }

    /// <param name="at">Where it hangs on its holder.</param>
    /// <param name="middle">Of its body, from its own pivot.</param>
    static void HangUp(GameObject holder, GameObject thing, Vector2 at, Vector2 middle, Vector2 anchor = default)
    {
        thing.Add(new Rigidbody2D
        {
            Mass = 1,
            AngularDrag = 0.8f,
            Drag = 0.4f,
            IsSmooth = true,
        });
        thing.Add(new CircleCollider2D { Radius = 0.4f, Offset = middle });
        thing.Add(new HingeJoint2D { ConnectedBody = holder.Need<Rigidbody2D>(), Anchor = anchor, ConnectedAnchor = at });
        thing.Add<Hanging>();
    }
}

/// <summary>Shines also into the dark of tunnels, as long as its object is on.</summary>
public sealed class Lamplight : ScreenPart
{
    const float Size = 9;

    public required Sprite glow;

    GameObject? light;

    protected override void OnEnable()
    {
        if (light is null) light = Race?.Need<TunnelLightingController>().Dark?.Light(GameObject, glow, Size, Color.White);
    }
}
