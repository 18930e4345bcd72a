namespace Pao.Games.ISpy;

/// <summary>Knows where the searched thing is, but shows a child only that the picture can be pulled along.</summary>
public sealed class NextMove : Component
{
    /// <summary>From the middle of the view: further away a thing is hardly seen.</summary>
    const float Seen = 8.7f;

    public required GameKit kit;
    public required ISpyUIController ui;
    public required ISpyCameraScrolling view;

    GameObject left = null!, right = null!;

    protected override void Start()
    {
        left = AddGrip(-5);
        right = AddGrip(5);
        kit.hand.Shows(Find);
    }

    GameObject AddGrip(float x) => new("grip", view.GameObject) { LocalPosition = new Vector3(x, -1, -view.Position.Z) };

    Hint? Find()
    {
        if (World.Scenes.Find<ISpyHiddenItems>() is not { IsOver: false } room || !ui.shelf.IsUp) return null;
        if (room.Searched is not { } item) return new Hint(right, left);
        float way = item.Position.X - view.Position.X;
        return MathF.Abs(way) < Seen ? new Hint(item.GameObject) { IsAnswer = true }
            : way > 0 ? new Hint(right, left) : new Hint(left, right);
    }
}
