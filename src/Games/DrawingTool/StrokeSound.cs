using Mox.Kaprio.Piirto;

namespace Pao.Games.DrawingTool;

/// <summary>Tools sound as they are: a pencil scratches, a brush swishes, and louder the faster they go.</summary>
[Requires(typeof(AudioSource))]
public sealed class StrokeSound : Component, IHearsTouches
{
    /// <summary>Screen points in a frame at which a tool is at its loudest.</summary>
    const float Fast = 30;

    /// <summary>Pencil, paintbrush, spray and eraser.</summary>
    public required Clip?[] clips;

    public required PiirtoMainLogic tool;

    /// <summary>Of all fingers since the last frame.</summary>
    float way;

    AudioSource Audio => field ??= Need<AudioSource>();

    protected override void Awake() => (Audio.Loop, Audio.Volume) = (true, 0);

    void IHearsTouches.OnTouchHeld(Gesture gesture) => way += gesture.Delta.Length();

    protected override void Update()
    {
        bool sounds = tool.drawing && tool.currentBrushIndex < clips.Length;
        float wanted = sounds ? Math.Min(1, MathF.Sqrt(way / Fast)) : 0;
        Audio.Volume += (wanted - Audio.Volume) * 0.25f;
        way = 0;
        if (sounds && Audio.Clip != clips[tool.currentBrushIndex])
        {
            Audio.Stop();
            Audio.Clip = clips[tool.currentBrushIndex];
        }
        if (Audio.Volume < 0.01f) Audio.Pause();
        else if (!Audio.IsPlaying) Audio.Play();
    }
}
