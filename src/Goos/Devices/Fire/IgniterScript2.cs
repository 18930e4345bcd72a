namespace Pao.Goos;

/// <summary>
/// What burns lights whatever it touches: everything that can catch fire has a child "IgnitionPoint", whose parent hears of it.
/// </summary>
public sealed class IgniterScript2 : Component
{
    public const string Point = "IgnitionPoint";

    readonly List<GameObject> objectList = [];

    public bool isActive { get; private set; }

    public void EnableIgniter()
    {
        isActive = true;
        foreach (GameObject point in objectList.ToArray()) Tell(point, Messages.EnteredFire);
    }

    public void DisableIgniter()
    {
        isActive = false;
        foreach (GameObject point in objectList.ToArray()) Tell(point, Messages.LeftFire);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject point = other.GameObject;
        if (point.Name != Point || point.Parent == GameObject.Parent || objectList.Contains(point)) return;
        objectList.Add(point);
        if (isActive) Tell(point, Messages.EnteredFire);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (objectList.Remove(other.GameObject) && isActive) Tell(other.GameObject, Messages.LeftFire);
    }

    static void Tell(GameObject point, string message)
    {
        if (point != null) point.Parent.Send(message, required: false);
    }
}
