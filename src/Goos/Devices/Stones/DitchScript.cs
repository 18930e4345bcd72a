namespace Pao.Goos;

/// <summary>Too deep for goos, until a stone lies in it and they can step on its head. Only the bouncy one flies over.</summary>
public sealed class DitchScript : Component
{
    /// <summary>Where the stone will lie. Null can't be filled.</summary>
    public Collider2D? solid;

    public GameObject? fillSprites;

    public required ParticleSystem fillEffect;
    public required Clip fillSound;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag == "Boulder" && solid is { IsTrigger: false }) StartRoutine(FillTheDitch(other.GameObject));
        if (other.GameObject.Tag != "Goo" || other.GameObject.Name == GooKind.Bouncy) return;
        other.GameObject.Send(Messages.PlaySound, "Web", required: false);
        other.GameObject.Send(Messages.PlayAnimation, "spider", required: false);
    }

    IEnumerator<Wait> FillTheDitch(GameObject boulder)
    {
        solid!.IsTrigger = true;
        foreach (GameObject? track in (GameObject?[])[jumptrack1, jumptrack2])
            if (track != null) track.IsActive = false;
        fillEffect.Emit(14);
        Sound.Play(fillSound);
        yield return Wait.For(BoulderFall.Sink(boulder));
        fillSprites!.IsActive = true;
        fillSprites.ScaleFrom(0.6f, 0.7f, Ease.OutElastic);
    }

    // No scene sets these.

    /// <summary>Nobody needs them any more once it is full.</summary>
    public GameObject? jumptrack1, jumptrack2;
}

static class BoulderFall
{
    const float Seconds = 0.5f;

    /// <summary>It vanishes in the depth, and is in nobody's way meanwhile.</summary>
    public static IEnumerator<Wait> Sink(GameObject boulder)
    {
        foreach (Collider2D collider in boulder.GetAllInChildren<Collider2D>()) collider.Enabled = false;
        foreach (SpriteRenderer part in boulder.GetAllInChildren<SpriteRenderer>()) part.GameObject.FadeTo(0, Seconds);
        boulder.ScaleTo(0.7f, Seconds, Ease.InQuad);
        yield return Wait.Seconds(Seconds);
        boulder.IsActive = false;
    }
}
