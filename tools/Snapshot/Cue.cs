using Pao.Shell.Characters;

namespace Pao.Tools;

/// <summary>Tells a character what to do as soon as the scene is awake.</summary>
sealed class Cue : Component
{
    public Action<Character>? act;

    protected override void Start() => act?.Invoke(Need<Character>());
}
