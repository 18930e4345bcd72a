namespace Pao.Shell;

public sealed class OpenSceneOnButtonPress : SceneOpener
{
    public required SceneReference _sceneReference;

    protected override SceneReference ChooseScene() => _sceneReference;
}
