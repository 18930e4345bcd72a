using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;

namespace Pao.Tests;

/// <summary>Each tween takes a second, by a straight easing unless the test says otherwise.</summary>
public sealed class TweenKindsTests : IDisposable
{
    readonly Stage stage = Stage.Open(scene => scene.Add<Camera>().LocalPosition = new Vector3(0, 0, -10));

    public void Dispose() => stage.Dispose();

    static T Start<T>(Action<T>? setUp = null, Vector3 at = default, EEasingType easing = EEasingType.Linear)
        where T : TweenerBase, new() =>
        new GameObject(typeof(T).Name) { LocalPosition = at }.Add(new T { _easing = new(easing), _varyingDuration = 1 }, setUp);

    [Fact]
    public void Scaling_overshoots_with_its_easing_and_reset_brings_the_start_back()
    {
        ScalerTween tween = Start<ScalerTween>(t => t._endScale = new Vector3(2), easing: EEasingType.BackOut);
        stage.Wait(0.5f);
        Assert.True(tween.LocalScale.X > 2);
        tween.Reset(0);
        Assert.Equal(1, tween.LocalScale.X, 1e-5f);
    }

    [Fact]
    public void What_was_never_on_can_be_reset_and_stays_as_it_was_made()
    {
        var ball = new GameObject("ball") { IsActive = false, LocalPosition = new Vector3(3, 0, 0) };
        ball.Add<ScalerTween>().Reset(0.5f);
        Assert.Equal((new Vector3(3, 0, 0), Vector3.One), (ball.LocalPosition, ball.LocalScale));
    }

    [Fact]
    public void Turning_starts_from_the_objects_own_angle()
    {
        var wheel = new GameObject("wheel") { LocalAngle = 30 };
        RotateTween tween = wheel.Add(new RotateTween { _easing = new(EEasingType.Linear), _rotationStep = 90 });
        stage.Frame();
        tween.Reset(0.5f);
        Assert.Equal(75, wheel.Angle, 0.01f);
    }

    [Fact]
    public void A_shake_calms_down_around_its_place()
    {
        ShakeTween tween = Start<ShakeTween>(t => t._shakeAmplitude = new Vector3(1, 0, 0), at: new Vector3(5, 3, 0));
        float farthest = 0;
        for (int i = 0; i < 60; i++)
        {
            stage.Frame();
            farthest = Math.Max(farthest, Math.Abs(tween.LocalPosition.X - 5));
            Assert.InRange(Math.Abs(tween.LocalPosition.X - 5), 0, 1.05f - i / 60f);
            Assert.Equal(3, tween.LocalPosition.Y);
        }
        Assert.True(farthest > 0.4f);
    }

    [Fact]
    public void A_move_goes_along_with_a_room_that_is_carried_away()
    {
        var room = new GameObject("room");
        var target = new GameObject("target", room) { LocalPosition = new Vector3(4, 0, 0) };
        var ball = new GameObject("ball", room);
        ball.Add(new MoveToTransformTween { _easing = new(EEasingType.Linear), _varyingDuration = 1, _to = target });
        stage.Frame();
        room.Position = new Vector3(100, 0, 0);
        stage.Wait(0.5f);
        Assert.Equal(102, ball.Position.X, 0.1f);
    }

    [Fact]
    public void Each_round_takes_the_next_line()
    {
        PathLine[] lines = [.. Enumerable.Range(0, 3).Select(i =>
            new GameObject("line") { LocalPosition = new Vector3(0, i, 0) }.Add(new PathLine { IsSmooth = false }))];
        MoveAlongSplineTween tween = Start<MoveAlongSplineTween>(t =>
        {
            (t._along, t._loopingType) = (lines, ELoopingType.Looping);
            (t._scaleWithDepth, t._closeGlobalScale, t._distantScaleReference, t._distantGlobalScale) = (true, 2, 10, 1);
        });
        var visited = new List<float>();
        for (int i = 0; i < 4; i++)
        {
            stage.Wait(0.5f);
            visited.Add(tween.Position.Y);
            Assert.Equal(0.5f, tween.Position.X, 0.1f);
            stage.Wait(0.53f);
        }
        Assert.Equal([0, 1, 2, 0], visited);
        Assert.Equal(2, tween.LocalScale.X);
    }

    [Fact]
    public void Round_after_round_it_looks_the_way_it_goes()
    {
        PathLine line = new GameObject("line").Add(new PathLine { Points = [Vector3.Zero, new Vector3(10, 0, 0)] });
        GameObject bee = new GameObject("bee", new GameObject("meadow") { LocalPosition = new Vector3(0.1f, 0.7f, 0) });
        bee.Add(new MoveAlongSplineTween
        {
            Along = [line],
            _alignToHeading = true,
            _varyingDuration = 0.2f,
            _loopingType = ELoopingType.Looping,
        });
        for (int i = 0; i < 60; i++)
        {
            stage.Frame();
            Assert.Equal(1, Vector3.Transform(Vector3.UnitZ, bee.Rotation).X, 0.001f);
        }
    }

    [Fact]
    public void A_piece_comes_into_the_corner_of_its_canvas_turns_on_the_way_and_goes_back()
    {
        Canvas canvas = new GameObject("canvas").Add<Canvas>();
        var piece = new GameObject("piece", canvas.GameObject);
        piece.Add<RectTransform>(r => r.SizeDelta = new Vector2(200, 100));
        MoveInScreenTween tween = piece.Add(new MoveInScreenTween
        {
            _easing = new(EEasingType.QuadOut),
            _varyingDuration = 1,
            _startWhenActivated = false,
            _destionationPivot = Vector2.One,
            _destionationAnchor = Vector2.One,
        });
        stage.Frame();
        tween.Show();
        stage.Wait(1.1f);
        RectF place = piece.Rect!.WorldRect;
        Assert.Equal((9.6, 5.4), (place.Right, place.Far), (a, b) => Math.Abs(a.Item1 - b.Item1) + Math.Abs(a.Item2 - b.Item2) < 0.02);

        tween.Hide();
        stage.Wait(0.3f);
        float before = piece.Position.X;
        tween.Show();
        stage.Frame(2);
        Assert.Equal(before, piece.Position.X, 0.5f);
        tween.Hide();
        stage.Wait(1.1f);
        Assert.Equal(0, piece.Position.X, 0.5f);
    }

    [Fact]
    public void A_group_is_seen_until_it_fades_and_again_after_a_reset()
    {
        CanvasGroupFadeOutTween tween = Start<CanvasGroupFadeOutTween>();
        CanvasGroup group = tween.Need<CanvasGroup>();
        stage.Frame();
        Assert.Equal(1, group.Alpha);
        stage.Wait(1);
        Assert.Equal(0, group.Alpha, 0.01f);
        tween.Reset(0);
        Assert.Equal(1, group.Alpha);
    }

    [Fact]
    public void A_sprite_takes_on_one_of_its_colours()
    {
        SpriteColorTween tween = Start<SpriteColorTween>(t => t._targetColors = [Color.Red, Color.Blue]);
        SpriteRenderer sprite = tween.Need<SpriteRenderer>();
        var seen = new HashSet<Color>();
        stage.Frame();
        for (int i = 0; i < 30; i++)
        {
            tween.Reset(0);
            Assert.Equal(Color.White, sprite.Color);
            tween.Reset(1);
            seen.Add(sprite.Color);
        }
        Assert.Equal([Color.Red, Color.Blue], seen.OrderByDescending(color => color.R));
    }

    [Fact]
    public void A_path_is_walked_again_and_what_faded_is_seen_again()
    {
        PathLine line = new GameObject("line").Add(new PathLine { Points = [Vector3.Zero, new Vector3(10, 0, 0)] });
        var duck = new GameObject("duck") { LocalPosition = new Vector3(-3, 0, 0) };
        SpriteRenderer sprite = duck.Add<SpriteRenderer>();
        duck.Add(new PathTweener { path = line, delay = 0.5f, loop = true });
        stage.Wait(0.4f);
        Assert.Equal(-3, duck.Position.X);
        stage.Wait(0.6f);
        Assert.Equal(5, duck.Position.X, 0.4f);
        sprite.Color = Color.White with { A = 0 };
        stage.Wait(0.7f);
        Assert.Equal((-3, Color.White), (duck.Position.X, sprite.Color));
        stage.Wait(0.8f);
        Assert.Equal(5, duck.Position.X, 0.6f);
    }
}
