namespace Pao.Goos;

/// <summary>
/// What burns lights whatever it touches: everything that can catch fire has a child "IgnitionPoint", whose parent hears of it.
/// </summary>
public class IgniterScript2 : Component
{
    public const string Point = "IgnitionPoint";

    readonly List<GameObject> objectList = [];

    public bool isActive { get; private set; }

    public void EnableIgniter()
    {
        isActive = true;
        TellAll(Messages.EnteredFire);
    }

    public void DisableIgniter()
    {
        isActive = false;
        TellAll(Messages.LeftFire);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        GameObject point = other.GameObject;
        if (point.Name != Point || point.Parent == GameObject.Parent || objectList.Contains(point)) return;
        objectList.Add(point);
        if (isActive) Tell(point, Messages.EnteredFire, required: true);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (objectList.Remove(other.GameObject) && isActive) Tell(other.GameObject, Messages.LeftFire);
    }

    void TellAll(string message)
    {
        foreach (GameObject point in objectList.ToArray()) Tell(point, message);
    }

    void Tell(GameObject point, string message, bool required = false)
    {
        if (point != null) point.Parent.Send(message, InstanceId, required);
    }
}

/// <summary>Lights like any fire, and burns nothing itself: glowing stones, say.</summary>
public sealed class NonIgniter : IgniterScript2;
