namespace Pao.Goos;

/// <summary>In a finale's bath the first goo is met with a fanfare.</summary>
public sealed class BossGoalScript : Component
{
    public required ParticleSystem foam;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        GameObject.Parent!.Need<AudioSource>().Play();
        foam.Emit(40);
        Camera.Main!.GameObject.Send(Messages.ShowMenu);
        GameObject.Destroy();
    }
}
