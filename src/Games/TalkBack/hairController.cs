namespace Pao.Games.TalkBack;

/// <summary>Another hairdo with each tap, and now and then none.</summary>
[Requires(typeof(AudioSource))]
public sealed class hairController : Component
{
    public List<Sprite> hairSprites = [];

    SpriteRenderer renderer = null!;
    AudioSource audio = null!;

    public void ChangeHair()
    {
        audio.Play();
        Sprite next;
        do
        {
            if (Chance.Next(4) == 1 && renderer.Enabled)
            {
                RemoveHair();
                return;
            }
            renderer.Enabled = true;
            next = Chance.Pick(hairSprites);
        }
        while (next == renderer.Sprite);
        renderer.Sprite = next;
        GameObject.LocalScale = new Vector3(0, 0, 1);
        GameObject.ScaleTo(Vector3.One, 0.5f, Ease.OutElastic).Named("hairTween");
    }

    public void RemoveHair() => renderer.Enabled = false;

    protected override void Awake()
    {
        renderer = Need<SpriteRenderer>();
        audio = Need<AudioSource>();
    }
}
