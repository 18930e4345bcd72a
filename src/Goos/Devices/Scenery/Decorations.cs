namespace Pao.Goos;

/// <summary>
/// What only answers a touch. A mark's name is enough: "flower-1" and "bush-1" are whatever chimes and rustles in that world, and each
/// world has sleepers of its own, such as "hedgehog-1".
/// </summary>
static class Decorations
{
    /// <summary>Flowers chime one note after the other, as they are numbered.</summary>
    static readonly float[] scale = [1, 1.125f, 1.25f, 1.5f, 1.667f, 2, 2.25f, 2.5f];

    public static void Build(LevelBuilder level, string mark)
    {
        string[] words = mark.Split('-');
        if (words.Length < 2 || !int.TryParse(words[^1], out int number)) return;
        switch (words[0])
        {
            case "flower":
                FlowerScript flower = Place(new FlowerScript());
                flower.blossoms = Blossoms(flower.GameObject);
                var chime = flower.GameObject.Add<AudioSource>();
                chime.GameObject.Add(new ShowEmotionOnEnter { emotionName = "selection" }); // it smells good
                (chime.Clip, chime.Pitch) = (level.Sound("flower"), scale[(number - 1) % scale.Length]);
                break;
            case "bush":
                bushScript bush = Place(new bushScript());
                bush.leaves = level.Crumbs(bush.GameObject, level.HasThing("leaf") ? "leaf" : "crumb");
                bush.GameObject.Add<AudioSource>().Clip = level.Sound("bush");
                break;
            case "eyes":
                GameObject peeping = Place(new ForestEyes { rustle = level.Sound("bush") }).GameObject;
                peeping.Children[0].Need<SpriteRenderer>().SortingOrder = Darkness.PaintOrder + 1;
                break;
            case "rope": Place(new BushShakeScript { rustle = level.Sound("rope") }); break;
            case var who when level.HasThing(who + "-asleep"):
                Sleeper sleeper = Place(new Sleeper { yawn = level.Sound(who) });
                // Eyes that are open in the dark shine through it.
                if (sleeper.GameObject.FindAnywhere(who + "-eyes") is { } eyes)
                    eyes.Need<SpriteRenderer>().SortingOrder = Darkness.PaintOrder + 1;
                if (sleeper.GameObject.FindAnywhere(who + "-lamp") is { } lamp) level.Light(lamp, 6);
                break;
        }

        T Place<T>(T answer) where T : Component
        {
            GameObject thing = level.Thing(words[0], mark);
            level.Area(thing);
            thing.Add(answer);
            thing.Children[0].OnTap(answer, a => a.GameObject.SendMessage("Touch"));
            return answer;
        }

        // Tiny flowers of the same kind.
        ParticleSystem Blossoms(GameObject flower)
        {
            ParticleSystem blossoms = level.Crumbs(flower, "flower");
            (blossoms.Speed, blossoms.Size) = ((6, 10), (0.4f, 0.6f));
            return blossoms;
        }
    }
}

/// <summary>Answers goos that come over it, and taps.</summary>
public abstract class Touchy : Component
{
    protected abstract void Touch();

    protected GameObject Look => GameObject.Children[0];

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Goo") Touch();
    }
}

/// <summary>Chimes, turns and scatters tiny ones of its kind.</summary>
public sealed class FlowerScript : Touchy
{
    public ParticleSystem blossoms = null!;

    protected override void Touch()
    {
        Need<AudioSource>().Play();
        blossoms.Emit(5);
        Look.RotateBy(360, 0.6f, Ease.OutBack);
        Look.PunchScale(0.25f, 0.6f);
    }
}

/// <summary>Rustles, and now and then it loses a leaf or two.</summary>
public sealed class bushScript : Touchy
{
    public ParticleSystem leaves = null!;

    protected override void Touch()
    {
        var rustle = Need<AudioSource>();
        if (!rustle.IsPlaying)
        {
            rustle.Pitch = Chance.Float(0.8f, 1);
            rustle.Play();
        }
        Look.ShakeRotation(12, 0.7f);
        leaves.Emit(Chance.Next(100) switch { <= 40 => 0, <= 70 => 1, <= 90 => 2, _ => 3 });
    }
}

public sealed class BushShakeScript : Touchy
{
    public required Clip rustle;

    protected override void Touch()
    {
        Sound.Play(rustle);
        Look.ShakeRotation(12, 0.7f);
    }
}

/// <summary>You take it for a thing, but it is somebody asleep.</summary>
public sealed class Sleeper : Touchy
{
    const float Patience = 2.2f;

    public required Clip yawn;

    bool isAwake;

    protected override void Touch()
    {
        if (isAwake) return;
        Sound.Play(yawn);
        Look.PunchScale(0.16f, 0.8f);
        WakeUp(true);
        CallLater(nameof(FallAsleep), Patience);
    }

    void FallAsleep()
    {
        Look.RotateTo(Chance.Float(-12, 12), 0.8f, Ease.InOutSine);
        WakeUp(false);
    }

    void WakeUp(bool isAwake)
    {
        this.isAwake = isAwake;
        (Look.Children[0].IsActive, Look.Children[1].IsActive) = (!isAwake, isAwake);
    }
}
