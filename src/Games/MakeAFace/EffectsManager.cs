using System.Globalization;

namespace Pao.Games.MakeAFace;

/// <summary>Lets snow fly wherever somebody asks for it.</summary>
public sealed class EffectsManager : Component
{
    /// <summary>By then the last flake has melted.</summary>
    const float Longest = 3;

    public void OnEmitParticles(Dictionary<string, object>? obj)
    {
        var place = (Vector3)obj!["position"];
        // Flakes need no finer place than hundredths.
        Vector3 position = StringToVector3(string.Create(CultureInfo.InvariantCulture, $"({place.X:F2}, {place.Y:F2}, {place.Z:F2})"));
        GameObject flakes = ((ParticleSystem)obj["particles"]).GameObject.Copy(at: position);
        flakes.LocalRotation = Quaternion.Identity;
        flakes.Need<ParticleSystem>().Play();
        flakes.Destroy(Longest);
    }

    /// <summary>Reads "(1.25, -2.50, 0.00)", with or without the brackets.</summary>
    public static Vector3 StringToVector3(string sVector)
    {
        if (sVector.StartsWith('(') && sVector.EndsWith(')')) sVector = sVector[1..^1];
        string[] parts = sVector.Split(',');
        return new Vector3(Read(parts[0]), Read(parts[1]), Read(parts[2]));

        static float Read(string number) => float.Parse(number, CultureInfo.InvariantCulture);
    }

    protected override void OnEnable() => EventManager.StartListening(EventManager.EmitParticles, OnEmitParticles);

    protected override void OnDisable() => EventManager.StopListening(EventManager.EmitParticles, OnEmitParticles);
}
