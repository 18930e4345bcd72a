namespace Pao.Games.MatchThree;

/// <summary>Leads to another scene, from its beginning.</summary>
public sealed class LoadSceneButton : Component
{
    public string sceneName = "";

    public void LoadScene() => GameFlow.GoTo(new SceneReference(SceneUtility.GetScenePathWithName(sceneName)));
}
