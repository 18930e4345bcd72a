namespace Pao.Shell;

public sealed class OpenSceneOnButtonPress : SceneOpener
{
    public SceneReference _sceneReference = new();

    protected override SceneReference ChooseScene() => _sceneReference;
}
