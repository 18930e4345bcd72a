namespace Pao.Games.TalkBack;

/// <summary>Another hairdo with each tap, and now and then none.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(TouchArea))]
public sealed class hairController : Component
{
    public required List<Sprite> hairSprites;

    SpriteRenderer Renderer => field ??= Need<SpriteRenderer>();
    TouchArea Touch => field ??= Need<TouchArea>();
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
            Touch.Area = null;
            next = Chance.Pick(hairSprites);
        }
        while (next == Renderer.Sprite);
        Renderer.Sprite = next;
        GameObject.LocalScale = new Vector3(0, 0, 1);
        GameObject.ScaleTo(Vector3.One, 0.5f, Ease.OutElastic).Named("hairTween");
    }

    /// <summary>A bald head can be combed, too.</summary>
    public void RemoveHair()
    {
        Touch.Area = Renderer.Area;
        Renderer.Enabled = false;
    }
}
