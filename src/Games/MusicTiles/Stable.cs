namespace Pao.Games.MusicTiles;

/// <summary>
/// Somebody is asleep in there. Each candle wakes her a little, and each lights a window; after the song she wants to be the Lucia.
/// </summary>
public sealed class Stable : Component
{
    const float Sleepy = 0.25f, WideAwake = 0.6f;

    /// <summary>How far she leans out, and how fast she sways then.</summary>
    const float Out = 0.5f, SwayAngle = 7, SwayTime = 0.5f, MooTime = 1.3f;

    public required GameController game;
    public required GameObject cow, head, crown, mouth, openMouth, bell;

    /// <summary>Shut, sleepy and open.</summary>
    public required GameObject[] eyes;

    public required GameObject[] windows;
    public required Clip snore, moo, ring;

    bool isLucia;
    float home;

    bool IsAwake => isLucia || game.LitShare >= WideAwake;

    /// <summary>The cow, who has waited for this, comes out.</summary>
    public void ComeOut()
    {
        isLucia = true;
        cow.MoveTo(Axis.Y, home + Out, 0.8f, Ease.OutBack, Space.Local);
        head.LocalAngle = -SwayAngle;
        head.RotateTo(SwayAngle, SwayTime, Ease.InOutSine).PingPong();
        crown.IsActive = true;
        crown.ScaleFrom(0.2f, 0.8f, Ease.OutBack);
        Moo();
    }

    public void Tap()
    {
        if (IsAwake) Moo();
        else Sound.Play(snore);
        bell.PunchRotation(30, 1.2f);
        cow.PunchScale(new Vector3(0.03f, -0.05f, 0), 0.6f);
    }

    protected override void Awake() => home = cow.LocalPosition.Y;

    protected override void Update()
    {
        if (isLucia && game.songIsPlaying) GoIn();
        int mood = IsAwake ? 2 : game.LitShare >= Sleepy ? 1 : 0;
        for (int i = 0; i < eyes.Length; i++) eyes[i].IsActive = i == mood;
        for (int i = 0; i < windows.Length; i++) windows[i].IsActive = isLucia || game.LitShare * (windows.Length + 1) >= i + 1;
    }

    void GoIn()
    {
        isLucia = false;
        cow.MoveTo(Axis.Y, home, 0.6f, Ease.InOutSine, Space.Local);
        head.RotateTo(0, 0.6f);
        crown.IsActive = false;
    }

    void Moo()
    {
        Sound.Play(moo);
        Sound.Play(ring, 0.5f);
        OpenMouth(true);
        CancelCalls(nameof(ShutMouth));
        CallLater(nameof(ShutMouth), MooTime);
    }

    void ShutMouth() => OpenMouth(false);

    void OpenMouth(bool open) => (openMouth.IsActive, mouth.IsActive) = (open, !open);
}
