namespace Pao.Games.Letters;

/// <summary>The picture of what a letter begins with. It is grey until the letter has been traced, and then comes to life.</summary>
public sealed class Reward : Component
{
    const float ColouringTime = 0.2f;

    static readonly Vector4 grey = Vector4.Zero;

    public bool isLocked = true;
    public required Material ink;
    public required Animation act;

    Routine? playing;

    AnimationPlayer Player => field ??= Need<AnimationPlayer>();

    public SceneEvent OnRewardPlaybackEnd { get; } = new();

    public bool IsPlaying => playing is { IsDone: false };

    /// <param name="container">Also holds what all pictures share: their sounds, and stars.</param>
    public static Reward Build(Scene scene, Letter letter, GameObject container, bool isLocked)
    {
        (string drawing, Animation act) = Rewards.Of(letter);
        GameObject picture = new SceneBuilder(scene).Draw(drawing, container).GameObject;
        var ink = new Material(Shader.Colourful) { ["Amount"] = isLocked ? grey : Vector4.One };
        foreach (SpriteRenderer part in picture.PutAt(30).GetAllInChildren<SpriteRenderer>(includeInactive: true)) part.Material = ink;
        picture.Add(new AnimationPlayer { PlaysByItself = false }).Add(act);
        SoundShelf sounds = container.Need<SoundShelf>();
        picture.Add(new PlayMeSound { Clips = [.. sounds.clips.Values] });
        picture.Add(new PlayMeRandomSound { ClipsSet1 = [sounds.Find("giggle-1")!, sounds.Find("giggle-2")!, sounds.Find("giggle-3")!] });
        picture.Add(new PlayMeParticle { Particles = [container.GetInChildren<ParticleSystem>()!] });
        picture.Add<TickleController>();
        return picture.Add(new Reward
        {
            isLocked = isLocked,
            ink = ink,
            act = act,
        });
    }

    /// <summary>Paints its picture beside play, so that turning to its page doesn't stop a frame.</summary>
    public static void Prepare(Scene scene, Letter letter)
    {
        string file = System.IO.Path.Combine(scene.Folder, Rewards.Of(letter).Drawing);
        if (Graphics.IsAvailable) Task.Run(() => Drawing.Load(file, Artwork.DefaultPalette).Prepare());
    }

    /// <summary>Acts again and again for that long, and at least once.</summary>
    public void Play(float seconds)
    {
        if (IsPlaying) return;
        if (isLocked) GameObject.TweenValue(0, 1, ColouringTime, ChangeColor, Ease.Linear);
        isLocked = false;
        playing = StartRoutine(Act(seconds));
    }

    /// <summary>Stands still, as it was drawn.</summary>
    public void ResetToTracing()
    {
        playing?.Stop();
        Player.Play(fade: 0.2f);
        Player.SetSpeed(act.Name, 0);
    }

    /// <summary>0 is grey, 1 full colour.</summary>
    public void ChangeColor(float value) => ink["Amount"] = new Vector4(value);

    IEnumerator<Wait> Act(float seconds)
    {
        Player.SetSpeed(act.Name, 1);
        for (float played = 0; played == 0 || played < seconds; played += act.Length)
        {
            Player.Play(act.Name);
            yield return Wait.Seconds(act.Length);
        }
        OnRewardPlaybackEnd.Invoke();
    }
}
