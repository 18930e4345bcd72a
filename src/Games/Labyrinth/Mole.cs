namespace Pao.Games.Labyrinth;

/// <summary>Lives in a hole, has bitten into what fell in, and comes up to say what he thinks of cold tummies.</summary>
public sealed class Mole : Component
{
    const float Hidden = -1.5f;

    public required GameObject body;

    protected override void OnTriggerEnter3D(Collider3D other)
    {
        if (other.GameObject.Tag == "Player") StartRoutine(Complain());
    }

    protected override void OnDisable() => body.IsActive = false;

    IEnumerator<Wait> Complain()
    {
        body.IsActive = true;
        body.LocalPosition = new Vector3(0, Hidden, 0);
        yield return Wait.For(body.MoveTo(Axis.Y, 0, 0.3f, Ease.OutBack, Space.Local));
        yield return Wait.For(body.ShakeRotation(12, 0.9f));
        yield return Wait.For(body.MoveTo(Axis.Y, Hidden, 0.3f, Ease.InCubic, Space.Local));
        body.IsActive = false;
    }
}
