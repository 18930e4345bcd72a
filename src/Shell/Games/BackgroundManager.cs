namespace Pao.Shell.Games;

/// <summary>Pictures that stand side by side for ever: what the camera has passed is put up again ahead.</summary>
public sealed class BackgroundManager : Component
{
    public required GameObject Camera;
    public required List<GameObject> BackgroundList;
    public float DespawnRange, ItemWidth;
    public int ItemCountHorizontally;

    protected override void Update()
    {
        float despawnPoint = Camera.Position.X - DespawnRange;
        foreach (GameObject item in BackgroundList)
            if (item.Position.X < despawnPoint)
                item.Position += new Vector3(ItemWidth * ItemCountHorizontally, 0, 0);
    }
}
