namespace Pao.Rooms.Snowfield;

/// <summary>Any rider on anything that slides, and each time another pair.</summary>
public sealed class RideController : Component
{
    /// <summary>Its animation takes the ride down the hill.</summary>
    public required GameObject holder;

    /// <summary>To be copied.</summary>
    public required List<GameObject> rides, riders;

    GameObject? selectedRide, selectedRider;

    public void RunRide()
    {
        holder.Need<Animator>().Trigger("OnRideActivation");
        selectedRider!.Need<PlayRandomSound>().PlayClip();
        selectedRide!.Need<PlayRandomSound>().PlayClip();
    }

    /// <summary>Called by the animation when the ride is over.</summary>
    public void ResetRide()
    {
        selectedRide!.Destroy();
        Build();
    }

    protected override void Start() => Build();

    void Build()
    {
        Log.Info("spawned!");
        selectedRide = Place(rides.GetRandomElement(), holder);
        selectedRider = Place(riders.GetRandomElement(), selectedRide);
    }

    static GameObject Place(GameObject template, GameObject under)
    {
        GameObject copy = template.Copy(under);
        (copy.LocalScale, copy.LocalPosition) = (Vector3.One, Vector3.Zero);
        return copy;
    }
}
