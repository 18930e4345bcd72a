namespace Pao.Rooms.Snowfield;

/// <summary>Its biscuits are eaten one after another. The animator's states "0" to "2" eat one each, and two more bake new ones.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class GingerbreadTreeEating : Component
{
    public const int Biscuits = 3;

    Animator _animator = null!;
    AudioSource _audioSource = null!;
    int index;

    public void EatGingerBread()
    {
        if (index == Biscuits) index = 0;
        _animator.Play($"{index}");
        index++;
    }

    /// <summary>Called by the animation of the last biscuit.</summary>
    public void PlayRandomTreeSpawn() => _animator.Play((int)Chance.Float(0, 2) == 0 ? "Tree_Spawn_0" : "Tree_Spawn_1");

    /// <summary>Called by the animations.</summary>
    public void PlayAudioClip(Clip clip) => _audioSource.PlayOneShot(clip);

    protected override void Awake() => (_animator, _audioSource) = (Need<Animator>(), Need<AudioSource>());

    protected override void OnDisable() => index = 0;
}
