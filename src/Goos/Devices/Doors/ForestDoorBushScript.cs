namespace Pao.Goos;

/// <summary>Swallows the pieces of its vine that slide into it, and rustles when it is asked to.</summary>
public sealed class ForestDoorBushScript : Component
{
    const string Piece = "TentaclePiece";
    const float Rustling = 1;

    public required GameObject bush;
    public required ParticleSystem pSystem;
    public required Clip rustle;

    public void StartShaking()
    {
        Sound.Play(rustle);
        bush.ShakeRotation(12, Rustling);
        pSystem.Play();
        CancelCalls();
        CallLater(nameof(StopShaking), Rustling);
    }

    public void StopShaking() => pSystem.Stop();

    protected override void OnTriggerEnter2D(Collider2D other) => Show(other, false);

    protected override void OnTriggerExit2D(Collider2D other) => Show(other, true);

    void Show(Collider2D piece, bool isOutside)
    {
        if (!piece.GameObject.Name.StartsWith(Piece, StringComparison.Ordinal) || !piece.GameObject.IsWithin(GameObject)) return;
        foreach (SpriteRenderer picture in piece.GameObject.GetAllInChildren<SpriteRenderer>()) picture.Enabled = isOutside;
        piece.IsTrigger = !isOutside;
    }
}
