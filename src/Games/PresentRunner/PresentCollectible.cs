namespace Pao.Games.PresentRunner;

/// <summary>What can be seen of a present. The runner sucks it in when he touches it.</summary>
public sealed class PresentCollectible : Component
{
    const int FastestTurn = 300;

    public Ease lerpCurve = Ease.Linear;

    /// <summary>Seconds that it takes.</summary>
    public float lerpTime;

    /// <summary>The points that it is worth.</summary>
    public int scoreAmont;

    Present present = null!;
    ParticleSystem collectionParticle = null!;
    GameObject collectorTarget = null!;
    Vector3 lerpStartPosition, startScale;
    float lerpTimer, rotationSpeed;
    bool hasStarted, collected;

    protected override void Start()
    {
        present = GameObject.GetInParents<Present>()!;
        collectionParticle = GameObject.GetInParents<ParticleSystem>()!;
        hasStarted = true;
    }

    protected override void OnEnable()
    {
        if (!hasStarted) return;
        collected = false;
        LocalScale = Vector3.One;
        LocalPosition = Vector3.Zero;
        GameObject.LocalAngle = 0;
    }

    protected override void Update()
    {
        bool isMissed = Position.X < present.Player.Position.X - present.PresentManager.DespawnRange;
        if (collected) FlyToCollector();
        if (isMissed || collected && lerpTimer <= 0) present.ReturnToPool();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (collected || other.GameObject.Tag != "Player") return;
        present.PlayCollectionSound();
        collectionParticle.Clear();
        collectionParticle.Play();
        rotationSpeed = Chance.Next(-FastestTurn, FastestTurn);
        (collected, lerpTimer, collectorTarget) = (true, lerpTime, other.GameObject);
        (lerpStartPosition, startScale) = (Position, LocalScale);

        PresentManager manager = present.PresentManager;
        var popup = manager.ScoreLerper.GameObject.Copy(manager.Canvas.GameObject).Need<ScoreLerper>();
        popup.SetScore(scoreAmont, manager.PresentCounter);
        popup.SetStartingPosition(Position);
        popup.GameObject.IsActive = true;
        manager.IncreasePresentAmount(present.Color);
    }

    void FlyToCollector()
    {
        float share = lerpCurve.At(1 - lerpTimer / lerpTime);
        lerpTimer -= Time.Delta;
        Position = Vector3.Lerp(lerpStartPosition, collectorTarget.Position with { Z = Position.Z }, share);
        LocalScale = startScale * (1 - share);
        GameObject.LocalAngle += rotationSpeed * Time.Delta;
    }
}
