namespace Pao.Shell;

/// <summary>Another one each time, as luck will have it.</summary>
public sealed class OpenRandomSceneOnButtonPress : SceneOpener
{
    public required List<SceneReference> _sceneReferences;

    protected override SceneReference ChooseScene() => Chance.Pick(_sceneReferences);
}
