namespace Pao.Games.FindTheDifference;

/// <summary>The theatre's foyer, where small copies of the pictures hang. A tap goes in to the large ones.</summary>
public sealed class FindTheDifferenceScene : GameScene
{
    const float Small = 0.42f;

    protected override string Drawing => "foyer.svg";

    protected override void SetUp(SceneBuilder scene, Artwork foyer, GameKit kit)
    {
        GameObject[] posters = [.. Enumerable.Range(1, Picture.All.Length).Select(i => foyer.Piece($"poster-{i}"))];
        foreach ((int i, GameObject poster) in posters.Index())
        {
            GameObject picture = scene.Draw(Picture.All[i].Drawing, poster).GameObject;
            picture.LocalScale = new Vector3(Small, Small, 1);
            picture.SiblingIndex = 0; // behind its frame
        }
        kit.Levels<FindTheDifferenceGameScene>(posters);
        scene.Friend("tirra", 205, 1020);
        scene.Friend("nuli", 1710, 1020);
    }
}
