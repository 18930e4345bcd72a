namespace Pao.Goos;

/// <summary>A node of a goo's ring.</summary>
public sealed class WallScript : Component
{
    /// <summary>Joint 0 is the spoke to the middle; all others hold on to the node before.</summary>
    public void Tie(Rigidbody2D center, WallScript previous)
    {
        DistanceJoint2D[] joints = GameObject.GetAll<DistanceJoint2D>();
        for (int slot = 0; slot < joints.Length; slot++)
        {
            Rigidbody2D to = slot == 0 ? center : previous.Need<Rigidbody2D>();
            joints[slot].ConnectedBody = to;
            joints[slot].Distance = Vector3.Distance(Position, to.Position) * (slot == 2 ? 1.2f : 1);
        }
    }

    /// <summary>Somebody else is beside it now.</summary>
    public void HoldOnTo(WallScript neighbour)
    {
        if (GameObject.GetAll<DistanceJoint2D>() is [_, var link, ..]) link.ConnectedBody = neighbour.Need<Rigidbody2D>();
    }
}
