namespace Pao.Games.MatchThree;

public sealed class LoadSceneButton : Component
{
    public string sceneName = "";

    public void LoadScene() => GameFlow.GoTo(new SceneReference(SceneUtility.GetScenePathWithName(sceneName)));
}
