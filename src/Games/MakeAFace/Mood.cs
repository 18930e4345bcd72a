using Pao.Shell.Snowman;

namespace Pao.Games.MakeAFace;

/// <summary>What the snowman thinks of it all. He says it aloud.</summary>
public sealed class Mood : Component
{
    /// <summary>Seconds without anything new before he thinks that he is done, and before he does something by himself.</summary>
    const float UntilDone = 4.5f, UntilBored = 11;

    public required GameKit kit;
    public required GameObject body, places;
    public required AudioSource voice;
    public required Procession procession;

    SoundShelf sounds = null!;
    int tickles;
    float quiet;
    bool hasSung;

    Animator Moves => field ??= body.Need<Animator>();

    /// <summary>A place where he wears nothing. He would like a face first of all.</summary>
    public string? FindBare() =>
        places.Children.Where(place => place.Children.Count == 0).OrderBy(place => place.Name != SnowmanFigure.Face).FirstOrDefault()?.Name;

    public void Greet() => Do(SnowmanMoves.Giggle, "snowman-who");

    public void Tickle()
    {
        if (++tickles % 4 == 0) Sneeze();
        else Do(SnowmanMoves.Giggle, "giggle");
    }

    protected override void Awake() => sounds = body.GetInParents<SoundShelf>()!;

    protected override void OnEnable()
    {
        EventManager.StartListening(EventManager.OnAttach, React);
        EventManager.StartListening(EventManager.ResetAllAttachments, Shiver);
    }

    protected override void OnDisable()
    {
        EventManager.StopListening(EventManager.OnAttach, React);
        EventManager.StopListening(EventManager.ResetAllAttachments, Shiver);
    }

    protected override void Update()
    {
        if (procession.IsHere || voice.IsPlaying) return;
        quiet += Time.Delta;
        if (!hasSung && quiet > UntilDone && FindBare() is null)
        {
            hasSung = true;
            procession.Come();
        }
        else if (quiet > UntilBored) Sneeze();
    }

    void React(Dictionary<string, object>? message)
    {
        string thing = ((GameObject)message!["Attachment"]).Name, role = RoleOf(thing);
        if (places.Children.All(place => place.Children.Count > 0 && RoleOf(place.Children[0].Name) == role))
        {
            kit.Praise(body.Position + new Vector3(0, 5, 0));
            Do(SnowmanMoves.Dance, $"all-{role}");
        }
        else Do(SnowmanMoves.Hop, thing);
    }

    void Shiver(Dictionary<string, object>? message)
    {
        procession.Leave();
        if (kit.IsOver) kit.Choose();
        hasSung = false;
        Do(SnowmanMoves.Giggle, "snowman-bare");
    }

    void Sneeze() => Do(SnowmanMoves.Sneeze, "sneeze");

    void Do(Animation move, string line)
    {
        quiet = 0;
        Moves.Play(move.Name, 0.08f);
        if (procession.IsSinging) return;
        voice.Clip = sounds.Find(line);
        voice.Play();
    }

    static string RoleOf(string thing) => thing[..thing.IndexOf('-')];
}
