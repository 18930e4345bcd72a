namespace Pao.Rooms.Garden;

/// <summary>She likes to be taken up the ladder, and hums higher the higher she is.</summary>
static class Ladybird
{
    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject ladybird = room.Piece("flowers-ladybird"), foot = scene.Add("foot of the ladder", room.Piece("ladder"));
        foot.Position = room.Place(1254, 790);
        AudioSource hum = ladybird.AddSound(room.Sound("ladybird"));
        ladybird.AddOnTap<PlayAttachedAudio>(l => l.PlayAudio());
        var pitch = ladybird.Add(new ChangePitchOnDrag
        {
            audioSource = hum,
            baseTransform = foot,
            movingTransform = ladybird,
            pitchDampFactor = 3,
        });
        ladybird.Add(new DragAlong
        {
            _splineContainer = room.Line(foot, (1254, 790), (1184, 500)),
            _limitMaxStep = true,
            _maxStep = 0.12f,
        }, drag =>
        {
            drag.DragProgressReached.Add(pitch, p => p.StretchAudio());
            drag.OnDragStart.Add(hum, h => h.Play());
            drag.OnDragEnd.Add(hum, h => h.Play());
        });
    }
}
