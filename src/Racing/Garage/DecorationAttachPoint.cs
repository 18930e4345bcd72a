namespace Pao.Racing;

/// <summary>A place on a vehicle where a decoration can sit: 0 nose, 1 roof, 2 tail, 3 on the last slice of a loaf.</summary>
public sealed class DecorationAttachPoint : Component
{
    public int attachPointIndex;
    public bool isInUse;

    const float Reach = 1.8f;

    /// <summary>In the order of the vehicles, measured from their middles.</summary>
    static readonly Vector2[][] places =
    [
        [new(1.25f, 1.15f), new(0.05f, 2.25f), new(-1.5f, 1.1f)],
        [new(1.5f, 0.95f), new(0.3f, 0.95f), new(-1.6f, 0.55f)],
        [new(1.6f, 1.75f), new(-1.35f, 0.95f), new(-1.85f, 2.1f)],
        [new(0.95f, 1.05f), new(-0.6f, 1.15f), new(-2.2f, 1), new(-4.2f, 1)],
        [new(1.5f, 0.75f), new(-0.95f, 0.85f), new(-1.85f, 0.8f)],
        [new(1.1f, 1.15f), new(-0.55f, 2.3f), new(-1, 1)],
        [new(1.1f, 1.95f), new(-0.45f, 2.1f), new(-1.1f, 1.95f)],
    ];

    /// <summary>The nearest one that a hand may have meant.</summary>
    public static DecorationAttachPoint? Near(Vector3 place) => World.Scenes.FindAll<DecorationAttachPoint>()
        .Where(point => Vector3.Distance(point.Position, place) < Reach).MinBy(point => Vector3.Distance(point.Position, place));

    /// <summary>On what wobbles, so that the decorations wobble too.</summary>
    public static void AddTo(GameObject[] vehicles)
    {
        foreach ((int vehicle, GameObject body) in vehicles.Index())
            foreach ((int index, Vector2 place) in places[vehicle].Index())
            {
                Wobble soft = body.GetAllInChildren<Wobble>(includeInactive: true)
                    .MinBy(part => MathF.Abs(body.ToLocal(part.Position).X - place.X) + (part.squash > 0 && part.hop == 0 ? 0 : 100))!;
                var point = new GameObject($"attach-{index}", soft.GameObject) { Position = body.ToWorld(new Vector3(place, 0)) };
                point.Add<DecorationAttachPoint>(p => p.attachPointIndex = index);
            }
    }
}
