namespace Pao.Shell.Menu;

/// <summary>Smiles in front of the games, so it is what everybody taps first.</summary>
[Requires(typeof(AudioSource))]
public sealed class Locomotive : Component
{
    public void Toot()
    {
        Need<AudioSource>().Play();
        GameObject.PunchScale(new Vector3(0.06f, -0.08f, 0), 0.6f);
    }
}
