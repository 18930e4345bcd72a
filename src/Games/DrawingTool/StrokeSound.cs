using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>Tools sound as they are: a pencil scratches, a brush swishes, and louder the faster they go.</summary>
[Requires(typeof(AudioSource))]
public sealed class StrokeSound : Component
{
    /// <summary>Screen points in a frame at which a tool is at its loudest.</summary>
    const float Fast = 30;

    /// <summary>Pencil, paintbrush, spray and eraser.</summary>
    public required Clip?[] clips;

    public required PiirtoMainLogic tool;

    readonly Dictionary<int, Vector2> places = [];

    AudioSource Audio => field ??= Need<AudioSource>();

    protected override void Awake() => (Audio.Loop, Audio.Volume) = (true, 0);

    protected override void Update()
    {
        float way = 0;
        foreach (Touch touch in Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began && places.TryGetValue(touch.Finger, out Vector2 before))
                way += Vector2.Distance(before, touch.Position);
            places[touch.Finger] = touch.Position;
        }
        bool sounds = tool.drawing && tool.currentBrushIndex < clips.Length;
        float wanted = sounds ? Math.Min(1, MathF.Sqrt(way / Fast)) : 0;
        Audio.Volume += (wanted - Audio.Volume) * 0.25f;
        if (sounds && Audio.Clip != clips[tool.currentBrushIndex])
        {
            Audio.Stop();
            Audio.Clip = clips[tool.currentBrushIndex];
        }
        if (Audio.Volume < 0.01f) Audio.Pause();
        else if (!Audio.IsPlaying) Audio.Play();
    }
}
