namespace Pao.Games.TalkBack;

/// <summary>Another hairdo with each tap, and now and then none.</summary>
[Requires(typeof(AudioSource))]
public sealed class hairController : Component
{
    public required List<Sprite> hairSprites;

    SpriteRenderer Renderer => field ??= Need<SpriteRenderer>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void ChangeHair()
    {
        Audio.Play();
        Sprite next;
        do
        {
            if (Chance.Next(4) == 1 && Renderer.Enabled)
            {
                RemoveHair();
                return;
            }
            Renderer.Enabled = true;
            next = Chance.Pick(hairSprites);
        }
        while (next == Renderer.Sprite);
        Renderer.Sprite = next;
        GameObject.LocalScale = new Vector3(0, 0, 1);
        GameObject.ScaleTo(Vector3.One, 0.5f, Ease.OutElastic).Named("hairTween");
    }

    public void RemoveHair() => Renderer.Enabled = false;
}
