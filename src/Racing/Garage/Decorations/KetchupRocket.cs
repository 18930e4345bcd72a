namespace Pao.Racing;

/// <summary>It isn't one bit faster for it.</summary>
public sealed class KetchupRocket : Component
{
    const int Drops = 26;

    public required ParticleSystem sauce;
    public required Clip squirt;

    public void Squirt()
    {
        Sound.Play(squirt);
        sauce.Emit(Drops);
        GameObject.StopTweens();
        LocalScale = Vector3.One;
        GameObject.PunchScale(new Vector3(-0.2f, 0.2f, 0), 0.4f);
    }
}
