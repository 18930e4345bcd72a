namespace Pao.Rooms.Party;

/// <summary>Is eaten bite by bite. When nothing is left, another cake is served.</summary>
[Requires(typeof(StateMachine)), Requires(typeof(AudioSource))]
public sealed class VaravCake : SimpleStateMachineController
{
    /// <summary>One cake: a picture for each of its states.</summary>
    public sealed record SpriteList(List<Sprite> sprites);

    public required SpriteList[] spriteLists;
    public bool randomizeOrder;

    /// <summary>The cake that it begins with.</summary>
    public int startFrom;

    /// <summary>For a new cake, for each bite, and for the last one.</summary>
    public required Clip firstAC, defaultAC, lastAC;

    int _index, _lastIndex;

    AudioSource Audio => field ??= Need<AudioSource>();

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

    public void OnFirstState() => Audio.PlayOneShot(firstAC);

    public void OnLastState() => Audio.PlayOneShot(lastAC);

    public void OnOtherState(GameObject state)
    {
        if (!Machine.AtFirst && !Machine.AtLast) Audio.PlayOneShot(defaultAC);
    }

    protected override void OnEnable() => _index = startFrom;

    protected override void Start()
    {
        Machine.OnLastStateExited.AddListener(ChangeSprites);
        Machine.OnFirstStateEntered.AddListener(OnFirstState);
        Machine.OnLastStateEntered.AddListener(OnLastState);
        Machine.OnStateEntered.AddListener(OnOtherState);
        ChangeSpritesTo(_index);
    }
}
