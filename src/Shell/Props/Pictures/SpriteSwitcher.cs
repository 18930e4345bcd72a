namespace Pao.Shell;

/// <summary>Shows the next picture of its list, or any other, when it is touched, and plays its object's sound if there is one.</summary>
public sealed class SpriteSwitcher : Component, IPointerDown
{
    public required List<Sprite> sprites;
    public int startAt;
    public bool randomizeOrder;

    int count, prevCount;

    public void ChangePic()
    {
        prevCount = count;
        if (randomizeOrder) RandomizePic();
        else count = (count + 1) % sprites.Count;
        Show();
        if (Get<AudioSource>() is { } audio) audio.Play();
    }

    public void RandomizePic() => count = RandomIndex.Other(sprites.Count, prevCount);

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        if (!gesture.Repeats) ChangePic();
    }

    protected override void Awake() => TouchArea.Ensure(GameObject);

    protected override void Start()
    {
        count = startAt;
        Show();
    }

    void Show() => Need<IPictured>().Show(sprites[count]);
}

/// <summary>Shows the pictures of its list in turn, beginning with the first. An empty entry shows nothing.</summary>
public sealed class SpriteSwitcherCanvas : Component
{
    public required List<Sprite?> sprites;

    int _currentSprite;

    public void ChangeSprite()
    {
        Sprite? sprite = sprites[_currentSprite % sprites.Count];
        _currentSprite = _currentSprite % sprites.Count + 1;
        Need<IPictured>().Show(sprite);
        // Without a picture an image would be a white box.
        Need<IColored>().Color = sprite is null ? Color.Transparent : Color.White;
    }
}
