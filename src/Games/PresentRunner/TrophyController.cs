using Mox.Kaprio.Analytics;

namespace Pao.Games.PresentRunner;

/// <summary>Appears after the run and counts what was caught, colour by colour.</summary>
[Requires(typeof(CanvasGroup)), Requires(typeof(Animator))]
public sealed class TrophyController : Component
{
    public enum FadeState { ToVisible, Visible, ToInvisible, Invisible }

    const float Beat = 0.5f, Fireworks = 2, BeforeWords = 0.2f;

    /// <summary>On the canvas, until the sum has left the screen.</summary>
    const float SumHeight = 160;

    public Ease _lerpCurve = Ease.InOutSine;
    public float _lerpTime;
    public required AudioSource _fireworkSound, _trophySound, _subTrophySound, _voiceOver;
    public required Clip _tryagainVO, _outroVO;
    public required LenghtCounter _lenghtCounter;
    public PresentManager _presentManager = null!;
    public required Label _greenPresentText, _redPresentText, _yellowPresentText;
    public required ParticleSystem _greenParticleSystem, _redParticleSystem, _yellowParticleSystem;
    public required ParticleSystem _totalParticleSystem, _fireworksParticleSystem;
    public required GameKit kit;

    /// <summary>Makes room: these nests say the same, and more.</summary>
    public required GameObject _sum;

    FadeState _fadeState = FadeState.Invisible;
    float _lerpTimer;
    bool _playerAtEnd;

    CanvasGroup CanvasGroup => field ??= Need<CanvasGroup>();
    Animator Animator => field ??= Need<Animator>();

    /// <param name="ending">The runner reached the goal.</param>
    public void ToVisible(bool ending)
    {
        if (_fadeState != FadeState.Invisible) return;
        _playerAtEnd = ending;
        GameObject.IsActive = true;
        (_fadeState, _lerpTimer) = (FadeState.ToVisible, _lerpTime);
        _sum.MoveBy(SumHeight * Vector3.UnitY, _lerpTime, Ease.InBack, Space.Local);
    }

    protected override void Start()
    {
        CanvasGroup.Alpha = 0;
        foreach (Label text in (ReadOnlySpan<Label>)[_greenPresentText, _redPresentText, _yellowPresentText])
            text.GameObject.IsActive = false;
        GameObject.IsActive = false;
    }

    protected override void Update()
    {
        if (_fadeState != FadeState.ToVisible) return;
        CanvasGroup.Alpha = _lerpCurve.At(1 - _lerpTimer / _lerpTime);
        _lerpTimer -= Time.Delta;
        if (_lerpTimer >= 0) return;
        _fadeState = FadeState.Visible;
        StartRoutine(Display());
    }

    IEnumerator<Wait> Display()
    {
        Analytics.Event($"{World.Scenes.Active.Name}_Completed",
            ("distance", _lenghtCounter.TravelLength),
            ("completedToTheEnd", _playerAtEnd),
            ("presentsCollected", _presentManager.RedAmount + _presentManager.YellowAmount + _presentManager.GreenAmount));
        yield return Wait.Seconds(Beat);
        _fireworkSound.Play();
        Count(_greenPresentText, _presentManager.GreenAmount, _greenParticleSystem);
        yield return Wait.Seconds(Beat);
        Count(_redPresentText, _presentManager.RedAmount, _redParticleSystem);
        yield return Wait.Seconds(Beat);
        Count(_yellowPresentText, _presentManager.YellowAmount, _yellowParticleSystem);
        yield return Wait.Seconds(Beat);
        _trophySound.Play();
        Burst(_totalParticleSystem);
        Burst(_fireworksParticleSystem);
        yield return Wait.Seconds(Fireworks);
        _fireworksParticleSystem.Stop();
        _fireworkSound.Stop();
        yield return Wait.Seconds(BeforeWords);
        Animator.Set(_playerAtEnd ? "ToSide" : "ToMiddle", true);
        _voiceOver.Clip = _playerAtEnd ? _outroVO : _tryagainVO;
        _voiceOver.Play();
        World.Scenes.Find<PlayerController>()!.Speak(_voiceOver);
        if (!_playerAtEnd)
        {
            kit.Offer(kit.again);
            yield break;
        }
        GameFlow.NoteFinished();
        kit.Finish(kit.again);
    }

    void Count(Label text, int amount, ParticleSystem particles)
    {
        text.GameObject.IsActive = true;
        text.Text = $"{amount}";
        Burst(particles);
        _subTrophySound.Play();
    }

    static void Burst(ParticleSystem particles)
    {
        particles.Clear();
        particles.Play();
    }
}
