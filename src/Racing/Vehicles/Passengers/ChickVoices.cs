namespace Pao.Racing;

/// <summary>They peep and never speak.</summary>
/// <param name="idleAudio">Back in its seat, and content.</param>
public sealed record ChickVoices(Clip[] cheerAudio, Clip[] laughAudio, Clip[] scaredAudio, Clip idleAudio)
{
    public static ChickVoices Load(SceneBuilder scene)
    {
        return new ChickVoices(Load("cheer"), Load("laugh"), Load("scared"), scene.VehicleSound("chick-idle"));

        Clip[] Load(string mood) => [.. Enumerable.Range(1, 3).Select(i => scene.VehicleSound($"chick-{mood}-{i}"))];
    }
}
