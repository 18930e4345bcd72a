namespace Pao.Rooms.Bathroom;

/// <summary>A spark that runs along a line and is only seen on its way.</summary>
[Requires(typeof(SpriteRenderer)), Requires(typeof(AudioSource))]
public sealed class ElectricZap : Component
{
    const float animTime = 1.8f;

    public required PathLine myPath;

    Vector3 originalPos;

    public void AnimateZap()
    {
        Need<SpriteRenderer>().Enabled = true;
        GameObject.MoveAlong(myPath, animTime, Ease.Linear, fromHere: true, turns: true).Then(OnZapTweenComplete);
        AudioSource sound = Need<AudioSource>();
        if (!sound.IsPlaying) sound.Play();
    }

    protected override void Start()
    {
        originalPos = LocalPosition;
        Need<SpriteRenderer>().Enabled = false;
    }

    void OnZapTweenComplete()
    {
        Need<SpriteRenderer>().Enabled = false;
        LocalPosition = originalPos;
    }
}
