namespace Pao.Rooms.Snowfield;

/// <summary>Its biscuits are eaten one after another. The animator's states "0" to "2" eat one each, and two more bake new ones.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class GingerbreadTreeEating : Component
{
    public const int Biscuits = 3;

    int index;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void EatGingerBread()
    {
        if (index == Biscuits) index = 0;
        Animator.Play($"{index}");
        index++;
    }

    /// <summary>Called by the animation of the last biscuit.</summary>
    public void PlayRandomTreeSpawn() => Animator.Play((int)Chance.Float(0, 2) == 0 ? "Tree_Spawn_0" : "Tree_Spawn_1");

    /// <summary>Called by the animations.</summary>
    public void PlayAudioClip(Clip clip) => Audio.PlayOneShot(clip);

    protected override void OnDisable() => index = 0;
}
