namespace Pao.Goos;

/// <summary>In a finale's bath the first goo wins for all: there is a fanfare, and the others come running.</summary>
public sealed class BossGoalScript : Component
{
    /// <summary>Who splashes in together with the first.</summary>
    public GameObject[] goos = [];

    public ParticleSystem foam = null!;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        GameObject.Parent!.Need<AudioSource>().Play();
        foam.Emit(40);
        foreach (GameObject goo in goos)
            if (goo != other.GameObject) goo.Need<MoveToScript>().MoveTo(Position);
        Camera.Main!.GameObject.Send(Messages.ShowMenu);
        GameObject.Destroy();
    }
}
