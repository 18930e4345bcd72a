namespace Pao.Rooms.Party;

/// <summary>Is eaten bite by bite. When nothing is left, another cake is served.</summary>
[Requires(typeof(StateMachine)), Requires(typeof(AudioSource))]
public sealed class VaravCake : SimpleStateMachineController
{
    /// <summary>One cake: a picture for each of its states.</summary>
    public sealed record SpriteList(List<Sprite> sprites);

    public SpriteList[] spriteLists = [];
    public bool randomizeOrder;

    /// <summary>The cake that it begins with.</summary>
    public int startFrom;

    /// <summary>For a new cake, for each bite, and for the last one.</summary>
    public Clip? firstAC, defaultAC, lastAC;

    AudioSource audioSource = null!;
    int _index, _lastIndex;

    public void ChangeSpritesTo(int index)
    {
        foreach ((int i, GameObject state) in GameObject.Children.Index()) state.Need<IPictured>().Sprite = spriteLists[index].sprites[i];
    }

    public void ChangeSprites()
    {
        _lastIndex = _index;
        _index = randomizeOrder ? RandomIndex.Other(spriteLists.Length, _lastIndex) : (_index + 1) % spriteLists.Length;
        ChangeSpritesTo(_index);
    }

    public void OnFirstState() => audioSource.PlayOneShot(firstAC);

    public void OnLastState() => audioSource.PlayOneShot(lastAC);

    public void OnOtherState(GameObject state)
    {
        if (!Machine.AtFirst && !Machine.AtLast) audioSource.PlayOneShot(defaultAC);
    }

    protected override void OnEnable() => _index = startFrom;

    protected override void Start()
    {
        audioSource = Need<AudioSource>();
        Machine.OnLastStateExited.AddListener(ChangeSprites);
        Machine.OnFirstStateEntered.AddListener(OnFirstState);
        Machine.OnLastStateEntered.AddListener(OnLastState);
        Machine.OnStateEntered.AddListener(OnOtherState);
        ChangeSpritesTo(_index);
    }
}
