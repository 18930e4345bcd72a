namespace Pao.Games.PresentRunner;

/// <summary>Pictures that stand side by side for ever: what the camera has passed is put up again ahead.</summary>
public sealed class BackgroundManager : Component
{
    public GameObject Camera = null!;
    public List<GameObject> BackgroundList = [];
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

/// <summary>Goes along with the camera for a part of its way, and so seems to lie far off.</summary>
public sealed class BackgroundParallax : Component
{
    public float parallaxSpeed;
    public CameraMove cameraMover = null!;

    protected override void Update() => Position += new Vector3(cameraMover.CameraXDeltaMovement * parallaxSpeed, 0, 0);
}
