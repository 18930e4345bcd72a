namespace Pao.Rooms.Snowfield;

/// <summary>Becomes something else with each tap.</summary>
public sealed class SnowmanShowHideSprites : Component
{
    public required List<GameObject> sprites;

    AudioSource? audio;
    int currGo;

    public void OnClick()
    {
        currGo = (currGo + 1) % sprites.Count;
        foreach ((int i, GameObject sprite) in sprites.Index()) sprite.IsActive = i == currGo;
        audio?.Play();
    }

    protected override void Start() => audio = Get<AudioSource>();
}
