namespace Pao.Rooms.Playground;

/// <summary>Spits the parcel out, and what was in it.</summary>
[Requires(typeof(AudioSource))]
public sealed class PipeEndHole : Component
{
    public required PipeSplineDrag pipeItemScript;
    public required ItemsFromBox boxItemsScript;

    public void PlaySound(Clip? audioClip) => Need<AudioSource>().PlayOneShot(audioClip);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name != "PipeItem" || pipeItemScript.fading) return;
        pipeItemScript.LockButtons(true);
        pipeItemScript.StopPipeItem();
        pipeItemScript.fading = true;
        GameObject.GetInParents<Animator>()!.Play("Pipe_spit_item");
        boxItemsScript.ThrowItemFromPipe();
        StartRoutine(SendNext());
    }

    IEnumerator<Wait> SendNext()
    {
        yield return Wait.Seconds(2);
        pipeItemScript.fading = false;
        pipeItemScript.StartPipeSpawn();
    }
}
