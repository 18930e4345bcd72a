namespace Pao.Games.Moles;

/// <summary>Plays below the moles' notes for as long as a game lasts.</summary>
[Requires(typeof(AudioSource))]
public sealed class Band : Component
{
    public required WhackAMoleController game;

    protected override void Update()
    {
        AudioSource source = Need<AudioSource>();
        if (source.IsPlaying == game.GameplayRunning) return;
        if (game.GameplayRunning) source.Play();
        else source.Stop();
    }
}
