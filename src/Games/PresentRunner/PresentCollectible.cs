namespace Pao.Games.PresentRunner;

/// <summary>What can be seen of a present. The runner sucks it in when he touches it.</summary>
public sealed class PresentCollectible : Component
{
    const int FastestTurn = 300;

    public Ease _lerpCurve = Ease.Linear;

    /// <summary>Seconds that it takes.</summary>
    public float _lerpTime;

    /// <summary>The points that it is worth.</summary>
    public int _scoreAmont;

    Present _present = null!;
    ParticleSystem _collectionParticle = null!;
    GameObject _collectorTarget = null!;
    Vector3 _lerpStartPosition, _startScale;
    float _lerpTimer, _rotationSpeed;
    bool _hasStarted, _collected;

    protected override void Start()
    {
        _present = GameObject.GetInParents<Present>()!;
        _collectionParticle = GameObject.GetInParents<ParticleSystem>()!;
        _hasStarted = true;
    }

    protected override void OnEnable()
    {
        if (!_hasStarted) return;
        _collected = false;
        LocalScale = Vector3.One;
        LocalPosition = Vector3.Zero;
        GameObject.LocalAngle = 0;
    }

    protected override void Update()
    {
        bool isMissed = Position.X < _present.Player.Position.X - _present.PresentManager.DespawnRange;
        if (_collected) FlyToCollector();
        if (isMissed || _collected && _lerpTimer <= 0) _present.ReturnToPool();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (_collected || other.GameObject.Tag != "Player") return;
        _present.PlayCollectionSound();
        _collectionParticle.Clear();
        _collectionParticle.Play();
        _rotationSpeed = Chance.Next(-FastestTurn, FastestTurn);
        (_collected, _lerpTimer, _collectorTarget) = (true, _lerpTime, other.GameObject);
        (_lerpStartPosition, _startScale) = (Position, LocalScale);

        PresentManager manager = _present.PresentManager;
        var popup = manager.ScoreLerper.GameObject.Copy(manager.Canvas.GameObject).Need<ScoreLerper>();
        popup.SetScore(_scoreAmont, manager.PresentCounter);
        popup.SetStartingPosition(Position);
        popup.GameObject.IsActive = true;
        manager.IncreasePresentAmount(_present.Color);
    }

    void FlyToCollector()
    {
        float share = _lerpCurve.At(1 - _lerpTimer / _lerpTime);
        _lerpTimer -= Time.Delta;
        Position = Vector3.Lerp(_lerpStartPosition, _collectorTarget.Position with { Z = Position.Z }, share);
        LocalScale = _startScale * (1 - share);
        GameObject.LocalAngle += _rotationSpeed * Time.Delta;
    }
}
