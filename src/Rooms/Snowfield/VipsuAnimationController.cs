namespace Pao.Rooms.Snowfield;

/// <summary>Waves arms and legs in the snow until the next tap. Slowly an angel shows there, and fades when nobody works on it.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class VipsuAnimationController : Component
{
    const float Appearing = 0.02f, Fading = 0.01f;

    public required AudioSource audiosource;

    public required SpriteRenderer snowAngel;

    public required Clip vipsuSound, snowSound;

    /// <summary>Seconds between two steps of the angel's fading.</summary>
    public float fadeSpeed = 0.1f;

    float timer;

    public bool isMoving { get; private set; }

    public void OnVipsuClick()
    {
        if (!isMoving) audiosource.PlayOneShot(vipsuSound);
        Need<Animator>().Trigger("OnVipsuClick");
        isMoving = !isMoving;
    }

    /// <summary>Called by the animations as they begin.</summary>
    public void OnFirstFrame()
    {
        if (isMoving) audiosource.PlayOneShot(snowSound);
        else audiosource.Stop();
    }

    protected override void Update()
    {
        timer += Time.Delta;
        if (timer <= fadeSpeed) return;
        timer = 0;
        float alpha = snowAngel.Color.A / 255f;
        snowAngel.Color = snowAngel.Color with { A = (byte)MathF.Round(Math.Clamp(alpha + (isMoving ? Appearing : -Fading), 0, 1) * 255) };
    }

    protected override void OnDisable() => isMoving = false;
}
