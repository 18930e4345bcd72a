namespace Pao.Shell.Splash;

/// <summary>Answers the child during the intro, and tells when it is over.</summary>
public sealed class MorningPlay : Component
{
    /// <summary>Steps of a happy scale, as playing speeds.</summary>
    static readonly float[] scale = [1, 9 / 8f, 5 / 4f, 3 / 2f, 5 / 3f, 2];

    public SceneEvent OnEnd = new();
    public required GameObject musician, sun;
    public required AudioSource nose;

    int toots;

    /// <summary>Each tap toots a little higher. Once the hub is ready, nobody who is in a hurry has to wait for the sun.</summary>
    public void Toot()
    {
        nose.Pitch = scale[toots++ % scale.Length];
        nose.Play();
        musician.PunchScale(new Vector3(-0.06f, 0.12f, 0), 0.4f);
        if (!World.Scenes.HasPrepared) return;
        Need<Animator>().Play("Run off", fade: 0.2f);
        End();
    }

    public void TurnSun() => sun.RotateBy(360, 0.8f, Ease.OutBack);

    public void End() => OnEnd.Invoke();
}
