namespace Pao.Games.Moles;

/// <summary>Somebody has to wear them all.</summary>
public sealed class HatTower : Component
{
    /// <summary>Each is set so far above the last one, as long as the tower fits under the roof.</summary>
    const float Step = 0.42f, Highest = 5.2f;

    const float Lean = 0.16f;

    public Sprite[] hats = [];

    readonly List<GameObject> tower = [];

    public void Add()
    {
        var hat = new GameObject("hat", GameObject);
        hat.Add<SpriteRenderer>(r => (r.Sprite, r.SortingOrder) = (Chance.Pick(hats), MolesScene.InFront));
        tower.Add(hat);
        float step = Math.Min(Step, Highest / tower.Count);
        foreach ((int i, GameObject worn) in tower.Index())
        {
            worn.LocalPosition = new Vector3(Lean * MathF.Sin(i * 0.9f), i * step, 0);
            worn.LocalAngle = 7 * MathF.Sin(i * 1.7f);
        }
        hat.MoveFrom(Axis.Y, hat.LocalPosition.Y + 1.5f, 0.3f, Ease.InQuad, Space.Local);
    }

    public void Clear()
    {
        foreach (GameObject hat in tower) hat.Destroy();
        tower.Clear();
    }
}
