namespace Pao.Platformer.Forest;

/// <summary>Has a cold, until somebody brings her a scarf.</summary>
sealed class SneezingFlower : Component
{
    public GameObject wind = null!, dawn = null!, calm = null!, sneezing = null!, asleep = null!;
    public ParticleSystem breath = null!;
    public Clip? sneeze, snore;
    public TimerScript timer = null!;

    bool isAsleep;

    public void Activate()
    {
        if (isAsleep) return;
        Blow(true);
        Sound.Play(sneeze);
        breath.Emit(26);
    }

    public void Deactivate()
    {
        if (!isAsleep) Blow(false);
    }

    public void TuckIn()
    {
        isAsleep = true;
        timer.Deactivate();
        Blow(false);
        (calm.IsActive, asleep.IsActive, dawn.IsActive) = (false, true, true);
        dawn.FadeTo(0, 0);
        dawn.FadeTo(1, 3, Ease.InOutSine);
        Sound.Play(snore);
    }

    protected override void Awake() => wind.IsActive = false;

    void Blow(bool isBlowing) => (wind.IsActive, sneezing.IsActive, calm.IsActive) = (isBlowing, isBlowing, !isBlowing);
}
