namespace Pao.Games.Climbing;

/// <summary>Blows around a place: fully within some distance of the camera, and fainter farther away.</summary>
[Requires(typeof(AudioSource))]
public sealed class Wind : Component
{
    public float minDistance = 2, strength = 0.5f;

    protected override void Update()
    {
        float distance = MathF.Abs(Camera.Main!.Position.Y - Position.Y);
        Need<AudioSource>().Volume = strength * Math.Min(1, minDistance / MathF.Max(distance, 0.01f));
    }
}
