namespace Pao.Games.MakeAFace;

/// <summary>Comes through the snow with candles and sings with a snowman who has become somebody.</summary>
public sealed class Procession : Component
{
    const int Guests = 6;

    const float OffStage = 11.5f, WalkSeconds = 3.2f, MusicVolume = 0.5f;

    public required GameKit kit;
    public List<GameObject> guests = [];
    public required AudioSource voice, bells;
    public required GameObject lights;
    public required Clip song;

    readonly List<float> homes = [];
    AudioSource music = null!;

    public bool IsHere { get; private set; }

    public bool IsSinging { get; private set; }

    public static Procession Build(SceneBuilder scene, Artwork glade, GameKit kit, AudioSource voice)
    {
        Artwork sheet = scene.Draw("procession.svg", glade.GameObject);
        return sheet.GameObject.Add(new Procession
        {
            kit = kit,
            voice = voice,
            lights = glade.Piece("tree-lights"),
            song = scene.Sound("snowman-song"),
            bells = scene.Add("bells", sheet.GameObject).AddSound(scene.Sound("song-bells")),
        }, p =>
        {
            for (int i = 1; i <= Guests; i++)
            {
                p.guests.Add(sheet.Prop($"walker-{i}", Acts.Bob, Acts.Jump).GameObject);
                p.guests[^1].IsActive = false;
            }
        });
    }

    public void Come()
    {
        IsHere = true;
        StartRoutine(SingTogether());
    }

    public void Leave()
    {
        if (!IsHere) return;
        StopAllRoutines();
        if (IsSinging) voice.Stop();
        bells.Stop();
        (IsHere, IsSinging) = (false, false);
        lights.FadeTo(0, 1);
        music.FadeVolume(music.Volume, MusicVolume, 0.5f);
        foreach ((int i, GameObject guest) in guests.Index())
            if (guest.IsActive)
                guest.MoveTo(Axis.X, SideOf(i) * OffStage, 1.6f, Ease.InQuad, Space.Local).Then(() => guest.IsActive = false);
    }

    protected override void Awake()
    {
        foreach (GameObject guest in guests) homes.Add(guest.LocalPosition.X);
        music = World.Scenes.Find("snow-waltz")!.Need<AudioSource>();
        lights.FadeTo(0, 0);
    }

    /// <summary>Another face is another voice, and the bells go with it.</summary>
    protected override void Update() => bells.Pitch = voice.Pitch;

    IEnumerator<Wait> SingTogether()
    {
        music.FadeVolume(music.Volume, 0, 0.5f);
        lights.FadeTo(1, 2);
        foreach ((int i, GameObject guest) in guests.Index())
        {
            guest.StopTweens();
            guest.IsActive = true;
            guest.LocalPosition = guest.LocalPosition with { X = SideOf(i) * OffStage };
            guest.MoveTo(Axis.X, homes[i], WalkSeconds, Ease.OutQuad, Space.Local);
        }
        yield return Wait.Seconds(WalkSeconds);

        IsSinging = true;
        voice.Clip = song;
        voice.Play();
        bells.PlayInStepWith(voice);
        while (voice.IsPlaying) yield return Wait.Frame;
        IsSinging = false;
        kit.Celebrate();
        music.FadeVolume(0, MusicVolume, 0.5f);
    }

    int SideOf(int guest) => Math.Sign(homes[guest]);
}
