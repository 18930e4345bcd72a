namespace Pao.Rooms.Sandbox;

/// <summary>Throws drops of mud about.</summary>
[Requires(typeof(ParticleSystem)), Requires(typeof(AudioSource))]
public sealed class ParticleLauncher : Component
{
    const int Drops = 4;

    /// <summary>A splat is drawn white, which the night only dims: brown things turn bluer.</summary>
    static readonly Vector3 moonlight = new(0.68f, 0.85f, 1.36f);

    public Color splatColorLight = new(0.8f, 0.69f, 0.22f), splatColorDark = new(0.7f, 0.6f, 0.196f);

    public required ParticleDecalPool splatDecalPool;

    ParticleSystem Particles => field ??= Need<ParticleSystem>();

    public void FireSplat()
    {
        Need<AudioSource>().Play();
        for (int i = 0; i < Drops; i++)
        {
            Particles.Color = DrawColor();
            LocalPosition = new Vector3(Chance.Float(-3, 3), Chance.Float(-0.5f, 2), 0);
            Particles.Emit(1);
        }
    }

    protected override void Awake() => Particles.OnHit.Add(this, (l, hit) => l.splatDecalPool.ParticleHit(hit, l.DrawColor()));

    Color DrawColor()
    {
        Color mud = Chance.Float() <= 0.5f ? splatColorLight : splatColorDark;
        return DayNightEventManager.IsNight ? new Color(mud.ToVector3() * moonlight) : mud;
    }
}
