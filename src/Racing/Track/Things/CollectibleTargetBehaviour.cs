namespace Pao.Racing;

/// <summary>What gathered candies fly to. It may be seen by another camera than they are.</summary>
public sealed class CollectibleTargetBehaviour : Component
{
    public required Camera view;

    /// <summary>Where it seems to be in the world of the race.</summary>
    public Vector3 PlaceInRace
    {
        get
        {
            Vector3 screen = view.WorldToScreen(Position);
            Camera race = Camera.Main!;
            return race.ScreenToWorld(new Vector2(screen.X, screen.Y), race.DistanceTo(Vector3.Zero));
        }
    }
}
