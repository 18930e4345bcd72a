namespace Pao.Racing;

/// <summary>They peep and never speak.</summary>
public sealed record ChickVoices(Clip[] Cheer, Clip[] Laugh, Clip[] Scared)
{
    public static ChickVoices Load(SceneBuilder scene)
    {
        return new ChickVoices(Load("cheer"), Load("laugh"), Load("scared"));

        Clip[] Load(string mood) => [.. Enumerable.Range(1, 3).Select(i => scene.VehicleSound($"chick-{mood}-{i}"))];
    }
}
