namespace Pao.Games.MusicTiles;

/// <summary>A candle as long as the piece of music that it sings once it is lit.</summary>
[Requires(typeof(AudioSource))]
public sealed class MusicTile : Component
{
    const int Blinks = 4;

    /// <summary>Small fingers tap twice or more where they mean once.</summary>
    const float Forgiven = 0.5f;

    /// <summary>Whoever lights a candle reaches for its wick, and may touch its foot.</summary>
    const float Wick = 1, Foot = 0.3f;

    static readonly Vector3 small = new(0.8f, 0.8f, 1), unlit = new(1, 0, 1);

    public string tileName = "";
    public Color origColor, changeColor;
    public bool wasHit, isActive, wrongHitIsAnimating;
    public int beats;
    public float startYPos;
    public required GameObject tileGraphic, playingGraphic, wrongHitGraphic, pointingHand;

    /// <summary>The molten end with its wick, and the flame on it.</summary>
    public required GameObject top, flame;

    GameController gameController = null!;
    ParticleSystem perfectParticles = null!, perfectFillParticles = null!;
    double litAt = double.MinValue;

    public AudioSource audioSource => field ??= Need<AudioSource>();
    public BoxCollider2D boxCollider => field ??= tileGraphic.Need<BoxCollider2D>();
    SpriteRenderer TileSprite => field ??= tileGraphic.Need<SpriteRenderer>();
    SpriteRenderer PlayingSprite => field ??= playingGraphic.Need<SpriteRenderer>();

    float Beat => 60f / gameController.GetBeatsPerMinute();

    string HandTween => "handTween_" + tileName;

    string PlayingTween => "playingTween_" + tileName;

    public void OnTouchStart()
    {
        if (wasHit && Time.Now - litAt < Forgiven)
        {
            litAt = Time.Now;
            flame.PunchScale(0.4f, 0.5f);
            return;
        }
        int hit = gameController == null ? -1 : gameController.RegisterTileHit(this);
        if (hit < 0)
        {
            if (!wrongHitIsAnimating) StartRoutine(nameof(AnimateWrongHit));
            return;
        }
        (wasHit, litAt) = (true, Time.Now);
        SetUnMarked();
        gameController!.StopAllSounds();
        PlayAudio();
        flame.IsActive = true;
        flame.PunchScale(0.4f, 0.5f);
        AnimatePlaying();
        if (hit > 0) ShowPerfectHit();
    }

    public void SetMarked()
    {
        if (wasHit) return;
        isActive = true;
        pointingHand.IsActive = true;
        AnimateHand();
        TileSprite.Color = changeColor;
    }

    public void SetUnMarked()
    {
        isActive = false;
        TileSprite.Color = Color.White with { A = 128 };
        wrongHitGraphic.StopTweens();
        pointingHand.StopTweens(HandTween);
        pointingHand.IsActive = false;
    }

    public void SetAudio(Clip clip) => audioSource.Clip = clip;

    public void PlayAudio() => audioSource.Play();

    public void StopAudio()
    {
        audioSource.Stop();
        playingGraphic.StopTweens(PlayingTween);
    }

    public void SetHeight(int multiplier)
    {
        tileGraphic.LocalScale = wrongHitGraphic.LocalScale = new Vector3(1, multiplier, 1);
        boxCollider.Size = boxCollider.Size with { Y = 1 + (Wick + Foot) / multiplier };
        boxCollider.Offset = new Vector2(0, (1 + (Wick - Foot) / multiplier) / 2);
        float height = GetHeight();
        perfectFillParticles.LocalPosition = new Vector3(0, height - 1, 0);
        top.LocalPosition = flame.LocalPosition = new Vector3(0, height, 0);
    }

    public float GetHeight() => TileSprite.Bounds.Max.Y - TileSprite.Bounds.Min.Y;

    public void AnimateHand()
    {
        pointingHand.LocalScale = Vector3.One;
        pointingHand.ScaleTo(small, Beat, Ease.Linear).PingPong().Named(HandTween);
    }

    public void AnimatePlaying() =>
        playingGraphic.ScaleTo(new Vector3(1, beats, 1), (beats - gameController.GetHitMargin()) * Beat, Ease.Linear)
            .Named(PlayingTween).Then(this, nameof(ShowPerfectFill));

    public void ShowPerfectHit() => perfectParticles.Play();

    public void ShowPerfectFill() => perfectFillParticles.Play();

    public void HidePlayingGraphic() => PlayingSprite.Color = Color.White with { A = 0 };

    public void ShowPlayingGraphic() => PlayingSprite.Color = Color.White;

    public void HideWrongHit() => wrongHitGraphic.IsActive = false;

    /// <summary>Ready to come down once more.</summary>
    public void ResetTile()
    {
        playingGraphic.StopTweens(PlayingTween);
        StopRoutine(nameof(AnimateWrongHit));
        LocalPosition = new Vector3(LocalPosition.X, startYPos, 0);
        TileSprite.Color = origColor;
        playingGraphic.LocalScale = unlit;
        ShowPlayingGraphic();
        HideWrongHit();
        flame.IsActive = pointingHand.IsActive = false;
        wrongHitIsAnimating = wasHit = false;
        isActive = true;
    }

    public void SetController(GameController controller) => gameController = controller;

    public string GetName() => tileName;

    public void SetName(string name) => tileName = name;

    public void SetBeats(int count) => beats = count;

    public int GetBeats() => beats;

    public void SetStartPos(float y) => startYPos = y;

    public bool GetActiveStatus() => isActive;

    public bool GetHitStatus() => wasHit;

    protected override void Awake()
    {
        List<ParticleSystem> particles = GameObject.GetAllInChildren<ParticleSystem>();
        (perfectParticles, perfectFillParticles) = (particles[0], particles[1]);
        origColor = TileSprite.Color;
        isActive = true;
    }

    IEnumerator<Wait> AnimateWrongHit()
    {
        wrongHitIsAnimating = true;
        HidePlayingGraphic();
        for (int i = 0; i < Blinks; i++)
        {
            wrongHitGraphic.IsActive = !wrongHitGraphic.IsActive;
            yield return Wait.Seconds(Beat / 4);
        }
        HideWrongHit();
        ShowPlayingGraphic();
        wrongHitIsAnimating = false;
    }
}
