namespace Pao.Games.MakeAFace;

/// <summary>Lets snow fly wherever somebody asks for it.</summary>
public sealed class EffectsManager : Component
{
    /// <summary>By then the last flake has melted.</summary>
    const float Longest = 3;

    public void OnEmitParticles(Dictionary<string, object>? obj)
    {
        // Flakes need no finer place than hundredths.
        Vector3 position = Vector3.Round((Vector3)obj!["position"] * 100) / 100;
        GameObject flakes = ((ParticleSystem)obj["particles"]).GameObject.Copy(at: position);
        flakes.LocalRotation = Quaternion.Identity;
        flakes.Need<ParticleSystem>().Play();
        flakes.Destroy(Longest);
    }

    protected override void OnEnable() => EventManager.StartListening(EventManager.EmitParticles, OnEmitParticles);

    protected override void OnDisable() => EventManager.StopListening(EventManager.EmitParticles, OnEmitParticles);
}
