namespace Pao.Games.TrickyCups;

/// <summary>Two arms that roll the drum as long as its roll is heard.</summary>
public sealed class Drummer : Component
{
    public required TrickyCupsController game;
    public required Animator drum;

    bool isRolling;

    protected override void Update()
    {
        AudioSource sound = game.audioSource;
        bool isHeard = sound.IsPlaying && sound.Clip == game.shuffleAudio;
        if (isHeard == isRolling) return;
        isRolling = isHeard;
        drum.Play(isRolling ? Acts.Roll.Name : Prop.Rest, 0.1f);
    }
}
