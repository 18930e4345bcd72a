using Mox.Kaprio.Analytics;

namespace Pao.Games.Labyrinth;

/// <summary>A head without a tummy. The ball whirls around it, jumps underneath, and is one.</summary>
public sealed class GoalController : Component
{
    const float PlayingSize = 2, ArrivedSize = 0.85f;

    /// <summary>Until the bells have rung.</summary>
    const float BellTime = 1.7f;

    /// <summary>Turns around the goal, with an arm that carries the ball.</summary>
    public required GameObject rotator, playerPivot;

    /// <summary>All of the snowman, and what there is of him before.</summary>
    public required GameObject snowmanHead, lonelyHead;

    public required ParticleSystem particles, snowSwirl;
    public required MeshRenderer ballRenderer;

    /// <summary>Those of the ball, which would wear a hole into the snow where it stays.</summary>
    public required DrawTracks tracks;

    ParticleSystem? _particlesCopy;
    bool _isInGoal;

    public IEnumerator<Wait> GoalReachedAudio()
    {
        EventManager.PlayAudio("HeadAttach");
        yield return Wait.Seconds(2);
        EventManager.PlayAudio("Fanfar");
        yield return Wait.Seconds(BellTime);
        EventManager.PlayAudio("BraJobbat");
    }

    public void FinishAnimation()
    {
        ShowWhole(true);
        rotator.StopTweens(withChildren: true);
        _particlesCopy = particles.GameObject.Copy(null, particles.Position).Need<ParticleSystem>();
        _particlesCopy.Play();
        snowmanHead.ScaleFrom(0.3f, 0.9f, Ease.OutElastic);
    }

    public void OnResetPlayer(Dictionary<string, object>? message)
    {
        if (!_isInGoal) return;
        StopRoutine(nameof(GoalReachedAudio));
        rotator.StopTweens(withChildren: true);
        if (_particlesCopy is { } copy && copy != null) copy.GameObject.Destroy();
        _particlesCopy = null;
        ShowWhole(false);
        ballRenderer.GameObject.SetParent(null);
        ballRenderer.GameObject.LocalScale = new Vector3(PlayingSize);
        playerPivot.LocalPosition = Vector3.Zero;
        tracks.Enabled = true;
        _isInGoal = false;
    }

    protected override void OnEnable() => EventManager.StartListening("ResetPlayer", OnResetPlayer);

    protected override void OnDisable() => EventManager.StopListening("ResetPlayer", OnResetPlayer);

    protected override void OnTriggerEnter3D(Collider3D other)
    {
        if (_isInGoal || other.GameObject.Tag != "Player") return;
        _isInGoal = true;
        tracks.Enabled = false;
        Analytics.Event("minigameCompleted", ("contentName", "mg_TiltingLabyrinth"));
        EventManager.TriggerEvent("LevelFinished");
        StartRoutine(nameof(GoalReachedAudio));

        GameObject ball = other.GameObject;
        Vector3 place = Position with { Y = ball.Position.Y };
        rotator.Position = place;
        ball.SetParent(playerPivot);
        ball.ScaleTo(ArrivedSize, 0.25f);
        ball.MoveTo(place, 0.05f);
        playerPivot.MoveTo(new Vector3(2, 0, 0), 0.25f, space: Space.Local);
        rotator.RotateBy(Axis.Y, 270, 0.75f);
        ball.MoveTo(new Vector3(0, 2, 0), 0.25f, space: Space.Local).Delay(0.25f);
        ball.MoveTo(Vector3.Zero, 0.25f, space: Space.Local).Delay(0.55f).Then(this, nameof(FinishAnimation));
        snowSwirl.Play();
    }

    void ShowWhole(bool isWhole)
    {
        snowmanHead.IsActive = isWhole;
        lonelyHead.IsActive = ballRenderer.Enabled = !isWhole;
    }
}
