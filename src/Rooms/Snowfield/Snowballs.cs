using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;

namespace Pao.Rooms.Snowfield;

/// <summary>A heap of snowballs below a present that can't fly straight.</summary>
static class Snowballs
{
    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject ball = room.Piece("top-ball"), heap = room.Piece("snowballs"), present = room.Piece("flying-present");
        ParticleSystem burst = SnowDust.Add(scene, room, room.Piece("layer-mid"), present.Position);
        burst.SortingOrder = 1;
        burst.GameObject.Add(new FollowTarget { target = ball });

        var grow = ball.Add(new ScalerTween
        {
            _overrideStartScale = true,
            _endScale = Vector3.One,
            _varyingDelay = 0.5f,
            _varyingDuration = 0.6f,
            _easing = new EasingDefinition(EEasingType.BackOut),
        });
        var toss = ball.Add(new MoveToTransformTween
        {
            _to = present,
            _startWhenActivated = false,
            _varyingDuration = 0.45f,
            _easing = new EasingDefinition(EEasingType.SineOut),
        }, t =>
        {
            t.CompletedCallback.Add(burst, b => b.Emit(24));
            t.CompletedCallback.Add(present, p => p.PunchScale(0.25f, 0.6f));
        });
        toss.CompletedCallback.Add(toss, t => t.Reset(0));
        toss.CompletedCallback.Add(grow, g => g.Run(false, 0));
        AudioSource hit = scene.Add("hit", heap).AddSound(scene.Sound("flump")),
            whoosh = scene.Add("toss", heap).AddSound(scene.Sound("toss"));
        toss.CompletedCallback.Add(hit, h => h.Play());

        foreach (GameObject thing in (GameObject[])[ball, heap]) thing.OnTap(toss, t => t.Run()).OnTap(whoosh, w => w.Play());
    }
}
