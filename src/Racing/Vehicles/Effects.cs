namespace Pao.Racing;

/// <summary>Short-lived things such as dust and stars. Each is a template, switched off.</summary>
static class Effects
{
    /// <summary>Copies it to a place of the present screen, unless there is none.</summary>
    public static void ShowEffect(this GameObject? template, Vector3 at, GameObject? under = null)
    {
        if (template == null) return;
        under ??= World.Scenes.Find<SceneBehaviour>()?.GameObject;
        GameObject effect = template.Copy(under, at);
        if (effect.Get<AudioSource>() is { } sound) sound.Group = TunnelAudioController.Atmosphere;
        effect.IsActive = true;
    }
}

/// <summary>Goes by itself.</summary>
public sealed class SuicidalBehaviour : Component
{
    public float lifeTime = 2;

    protected override void Start() => GameObject.Destroy(lifeTime);
}

/// <summary>On ground that splashes or crunches in its own way.</summary>
public sealed class EffectOnCollisionOverrideEffect : Component
{
    public GameObject? collisionEffect;
}
