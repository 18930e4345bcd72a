namespace Pao.Rooms.Bathroom;

/// <summary>A hand on the wall that turns out to be somebody, and somebody else at the next tap.</summary>
[Requires(typeof(SpriteRenderer)), Requires(typeof(AudioSource))]
public sealed class HandPrintSwitcher : Component
{
    public required Sprite[] handSprites;
    public int startHandNum;

    /// <summary>Says that the child chose another one.</summary>
    public SceneEvent onChange = new();

    int? handNum;

    public int GetHandNum() => handNum ?? startHandNum;

    public void OnHandTapped()
    {
        Show((GetHandNum() + 1) % handSprites.Length);
        LocalScale = Vector3.Zero;
        this.ScaleTo(1, 0.3f);
        Need<AudioSource>().Play();
        onChange.Invoke();
    }

    protected override void Start() => Show(startHandNum >= 0 && startHandNum < handSprites.Length ? startHandNum : 0);

    void Show(int number)
    {
        handNum = number;
        Need<SpriteRenderer>().Sprite = handSprites[number];
    }
}
