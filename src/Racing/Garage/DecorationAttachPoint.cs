namespace Pao.Racing;

/// <summary>A place on a vehicle where a decoration can sit: 0 nose, 1 roof, 2 tail, 3 on the last slice of a loaf.</summary>
public sealed class DecorationAttachPoint : Component
{
    public int attachPointIndex;
    public bool isInUse;

    /// <summary>On what wobbles, so that the decorations wobble too.</summary>
    public static void AddTo(GameObject vehicle, Vector2[] places)
    {
        foreach ((int index, Vector2 place) in places.Index())
        {
            Wobble soft = vehicle.GetAllInChildren<Wobble>(includeInactive: true)
                .MinBy(part => MathF.Abs(vehicle.ToLocal(part.Position).X - place.X) + (part.squash > 0 && part.hop == 0 ? 0 : 100))!;
            var point = new GameObject($"attach-{index}", soft.GameObject) { Position = vehicle.ToWorld(new Vector3(place, 0)) };
            point.Add(new DecorationAttachPoint { attachPointIndex = index });
        }
    }
}
